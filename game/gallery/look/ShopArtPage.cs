/*
 * Lays out four rows of pictures in one panel, with the names taken from the shop, quest and
 * unlock tables. Open filters the names and Row turns them into images, so new table entries show
 * up without a change here.
 */
namespace Gallery;

public class ShopArtPage : GalleryPage
{
    public override string Hint => "What the shop sells, what quests are about, and what tells of something new.";

    public override void Open(SceneObject stage, SceneObject canvas)
    {
        var offers = Table.ShopOffer.Values;
        var panel = new SceneObject("Shop", Place.Center(1200, 610).Offset(0, -40)) { Look.Panel(), new ColumnLayout { Padding = 24, Spacing = 12 } };
        // Offers can share a thumbnail, hence Distinct; names without the prefix "Shop" are left
        // out.
        var thumbnails = offers.Select(offer => offer.thumbnail).Where(name => name.StartsWith("Shop", StringComparison.Ordinal)).Distinct().ToList();
        panel.Add(Row(92, 92, thumbnails));
        panel.Add(Row(72, 72, Table.Quest.Values.Select(quest => quest.missionIcon).Distinct()));
        panel.Add(Row(260, 88, offers.Select(offer => offer.tabImage).Where(name => name.Length > 0).Distinct()));
        // Rows of 92, 72, 88 and 214, three gaps of 12 and 24 of padding at top and bottom take
        // 550 of the panel's 610.
        panel.Add(Row(460, 214, Table.Unlock.Values.Select(content => content.illust).Where(name => name.Length > 0)));
        canvas.Add(panel);
    }

    static SceneObject Row(float width, float height, IEnumerable<string> names)
    {
        var row = new SceneObject("Row", Place.TopStrip(height)) { new RowLayout { Spacing = 12, Align = Align.Left } };
        foreach (var name in names) row.Add(new SceneObject(name, Place.Left(width, height)) { new Image { Sprite = Look.Art(name), KeepsShape = true } });
        return row;
    }
}
