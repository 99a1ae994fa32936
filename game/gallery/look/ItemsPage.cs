/*
 * Gathers the icon names of five tables and shows each name once, in rows of a fixed length.
 */
namespace Gallery;

public class ItemsPage : GalleryPage
{
    public override string Hint => "Everything that one can own, with its letters and boxes.";

    /// <summary>
    /// 16 * 64 + 15 * 8 = 1144 units, just within the 1152 inside the padding.
    /// </summary>
    const int PerRow = 16;

    public override void Open(SceneObject stage, SceneObject canvas)
    {
        var panel = new SceneObject("Items", Place.Center(1200, 610).Offset(0, -40)) { Look.Panel(), new ColumnLayout { Padding = 24, Spacing = 10 } };
        // Tables share icons, and Distinct at the very end drops repeats across all five, not just
        // within one.
        var names = Table.Currency.Values.Select(currency => currency.icon)
            .Concat(Table.ItemGroup.Values.Select(group => group.icon)).Concat(Table.BoostItem.Values.Select(boost => boost.icon))
            .Concat(Table.CurrencyLack.Values.Select(lack => lack.icon)).Concat(Table.Mail.Values.Select(mail => mail.icon)).Distinct();
        // The last row may be shorter.
        foreach (var some in names.Chunk(PerRow)) panel.Add(Row(some));
        canvas.Add(panel);
    }

    static SceneObject Row(string[] names)
    {
        var row = new SceneObject("Row", Place.TopStrip(72)) { new RowLayout { Spacing = 8, Align = Align.Left } };
        foreach (var name in names) row.Add(new SceneObject(name, Place.Left(64, 64)) { new Image { Sprite = Look.Art(name), KeepsShape = true } });
        return row;
    }
}
