/// <summary>A row of the book.</summary>
public class UICreatureIndexFrame : ListCell, IWidget
{
    /// <summary>
    /// The collection view takes its rowCellCount from here, so that both agree on which page
    /// begins a row.
    /// </summary>
    public const int Columns = 7;
    const float Spacing = 14;

    public UICreatureIndexElement[] elements;

    /// <summary>
    /// The row is 7 * (150 + 14) - 14 = 1134 wide, as no gap follows the last card.
    /// </summary>
    public SceneObject Layout() => new(nameof(UICreatureIndexFrame), Place.TopStrip(0))
    {
        this,
        // In the middle of wide windows, where the last row still begins below the others.
        new SceneObject("Row", Place.Center(Columns * (UICreatureIndexElement.Width + Spacing) - Spacing, UICreatureIndexElement.Height))
        {
            new RowLayout { Spacing = Spacing, Align = Align.Left },
            Look.Elements(Columns, out elements),
        },
    };

    public void Initialize(int index, IReadOnlyList<CreatureIndexData> creatureIndexData)
    {
        for (var i = 0; i < elements.Length; i++)
        {
            // The page for this cell: row 2, cell 3 gives 2 * 7 + 3 = 17. With 15 pages, row 2
            // shows only its first cell, number 14, and hides the other six.
            var number = index * elements.Length + i;
            elements[i].SceneObject.Active = number < creatureIndexData.Count;
            if (number < creatureIndexData.Count) elements[i].Initialize(creatureIndexData[number]);
        }
    }

    public override void RefreshCellView()
    {
        base.RefreshCellView();
        // Hidden cells are passed over, as they may never have been given a page.
        foreach (var element in elements)
            if (element.SceneObject.Active) element.Refresh();
    }

    public override void Release()
    {
        // Includes the hidden cells, which may have been filled before.
        foreach (var element in elements) element.Release();
    }
}
