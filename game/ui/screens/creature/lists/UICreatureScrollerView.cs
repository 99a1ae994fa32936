/// <summary>The player's creatures, with how many there are and how many there is room for.</summary>
public partial class UICreatureScrollerView : UICreatureScroller<IGrowthScrollData>
{
    public UIText textCreatureCount;

    public override void Refresh()
    {
        base.Refresh();
        // What they can be fed with stands in the same list, but takes no room.
        textCreatureCount.text = $"{sorting.GetData(filterData).Count(static entry => entry is not GrowthCurrencyData)}/{CreatureUtility.GetSlotCount()}";
    }

    public override int GetNumberOfCells(ListView scroller) => (sorting.GetData(filterData).Count + rowCellCount - 1) / rowCellCount;

    public override float GetCellViewSize(ListView scroller, int dataIndex) => cellViewSize;

    public override ListCell GetCellView(ListView scroller, int dataIndex, int cellIndex)
    {
        var row = (UICreatureScrollFrame)scroller.TakeCell(cellView);
        row.Initialize(sorting.GetData(filterData), dataIndex * rowCellCount);
        return row;
    }

    /// <summary>So that a lesson can point at the creature: there are no cells for those far down.</summary>
    public void GoTo(string guid) => scroller.JumpTo(sorting.GetData(filterData).FindIndex(entry => entry.GetKey() == guid) / rowCellCount);

    /// <summary>Null when the filter leaves nobody.</summary>
    public CreatureData GetFirstCreatureData() =>
        sorting.GetData(filterData) is [var first, ..] ? User.Creature.GetCreatureData(first.GetKey()) : null;
}
