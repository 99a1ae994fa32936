public partial class UICreatureIndexCollectionView : IWidget
{
    const float FilterWidth = 540;

    public UICreatureIndexCollectionView()
    {
        // A cell of the list is a whole row of the book, so the row's column count is what
        // GetNumberOfCells divides by.
        rowCellCount = UICreatureIndexFrame.Columns;
        // The height of a row: the elements' 166 and 10 to spare.
        cellViewSize = 176;
    }

    public SceneObject Layout()
    {
        // Must exist before the tree below asks it for its own layout.
        m_Filter = new UICreatureFilter { HasRanks = false };
        return new(nameof(UICreatureIndexCollectionView), Place.Fill)
        {
            Look.List(Place.Fill.Inset(0, HeadHeight, 0, 0), this, spacing: 8),
            new SceneObject("Filter", Place.RightStrip(FilterWidth).Inset(0, HeadHeight, 0, 0)) { m_Filter.Layout() },
            Head(out textIndexCount, LocalizeKey.Localize_Filter_Number, null, LocalizeKey.Localize_Filter_4, LocalizeKey.Localize_Filter_8),
        };
    }
}
