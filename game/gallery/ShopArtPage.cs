/*
 * Lays out the art of the shop and the quests in four rows on one panel: two of thumbnails, one of
 * mission icons and one of tab images. Names come from the tables, and Distinct shows a picture
 * once even if many rows use it.
 */
using KOL.Vantor.Table;

namespace Gallery;

public class ShopArtPage : GalleryPage
{
    public override string Hint => "What the shop sells, what quests are about, and the signs that one turns over.";

    public override void Open(SceneObject stage, SceneObject canvas)
    {
        var offers = Table.ShopOffer.Values;
        var panel = new SceneObject("Shop", Place.Center(1200, 610).Offset(0, -40)) { Look.Panel(), new ColumnLayout { Padding = 24, Spacing = 12 } };
        var thumbnails = offers.Select(offer => offer.thumbnail).Where(name => name.StartsWith("Shop", StringComparison.Ordinal)).Distinct().ToList();
        // Eight thumbnails take 8 * 128 + 7 * 12 = 1108, which fits the 1152 inside the padding;
        // the rest go to the next row.
        panel.Add(Row(128, 128, thumbnails.Take(8)));
        panel.Add(Row(128, 128, thumbnails.Skip(8)));
        panel.Add(Row(72, 72, Table.Quest.Values.Select(quest => quest.missionIcon).Distinct()));
        // Offers without a tab image have an empty name and are left out.
        panel.Add(Row(260, 100, offers.Select(offer => offer.tabImage).Where(name => name.Length > 0).Distinct()));
        canvas.Add(panel);
    }

    static SceneObject Row(float width, float height, IEnumerable<string> names)
    {
        var row = new SceneObject("Row", Place.TopStrip(height)) { new RowLayout { Spacing = 12, Align = Align.Left } };
        foreach (var name in names) row.Add(new SceneObject(name, Place.Left(width, height)) { new Image { Sprite = Look.Art(name), KeepsShape = true } });
        return row;
    }
}
