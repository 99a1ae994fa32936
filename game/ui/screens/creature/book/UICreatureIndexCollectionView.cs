/// <summary>The pages of the book as a grid, with how many of them the player has filled.</summary>
public partial class UICreatureIndexCollectionView : UICreatureScroller<CreatureIndexData>, IEventListener
{
    public UIText textIndexCount;

    /// <param name="param">Makes no difference.</param>
    public void Initialize(object param)
    {
        // Release takes the view out again; the two calls have to stay a pair.
        EventManager.UI.Add(this);
        base.Initialize(new ScrollSortingIndexData());
        ReloadData(true);
        Refresh();
    }

    public override void Release()
    {
        EventManager.UI.Remove(this);
        base.Release();
    }

    public override void Refresh()
    {
        base.Refresh();
        // Counts the whole collection, whatever the filter hides.
        textIndexCount.text = $"{User.CreatureIndex.OwnCount}/{Table.Creature.GetCollectableCreatureCount()}";
    }

    /// <summary>
    /// Rounds up to whole rows: with 7 to a row, 15 pages give (15 + 6) / 7 = 3, and no pages give
    /// 0.
    /// </summary>
    public override int GetNumberOfCells(ListView scroller) => (sorting.GetData(filterData).Count + rowCellCount - 1) / rowCellCount;

    public override float GetCellViewSize(ListView scroller, int dataIndex) => cellViewSize;

    public override ListCell GetCellView(ListView scroller, int dataIndex, int cellIndex)
    {
        var row = scroller.TakeRow<UICreatureIndexFrame>();
        // dataIndex counts rows, and the frame works out its pages from it. Asking for the list
        // again per row costs little, as it comes from the cache unless the filter is dirty.
        row.Initialize(dataIndex, sorting.GetData(filterData));
        return row;
    }
}
