/*
 * Lays out the art of stones in one panel: a row of all parts for each rarity, then a last row
 * with set signs and boxes. The names come from the tables, and Row turns them into images.
 */
namespace Gallery;

public class StonesPage : GalleryPage
{
    public override string Hint => "The stones that creatures wear, in all rarities, with their sets and boxes.";

    public override void Open(SceneObject stage, SceneObject canvas)
    {
        var panel = new SceneObject("Stones", Place.Center(1200, 610).Offset(0, -40)) { Look.Panel(), new ColumnLayout { Padding = 24, Spacing = 8 } };
        foreach (var rarity in Enum.GetValues<Rarity>()) panel.Add(Row(Table.ArtifactParts.Values.Select(part => part.GetIconName(rarity))));
        // The set type NONE is left out. Distinct belongs to the boxes alone, since several can
        // share an icon; the signs of the sets are not reduced.
        panel.Add(Row(Table.ArtifactCategory.Values.Where(category => category.setType != ArtifactSetType.NONE).Select(category => category.shortImage)
            .Concat(Table.ArtifactBox.Values.Select(box => box.icon).Where(icon => icon.Contains("Box")).Distinct())));
        canvas.Add(panel);
    }

    static SceneObject Row(IEnumerable<string> names)
    {
        var row = new SceneObject("Row", Place.TopStrip(72)) { new RowLayout { Spacing = 10, Align = Align.Left } };
        foreach (var name in names) row.Add(new SceneObject(name, Place.Left(64, 64)) { new Image { Sprite = Look.Art(name), KeepsShape = true } });
        return row;
    }
}
