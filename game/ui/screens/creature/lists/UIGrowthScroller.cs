/// <summary>What can be fed to a creature: others, and whatever else helps it grow.</summary>
public partial class UIGrowthScroller : UICreatureScrollerView
{
    public ActiveToggler toggleDesc;
    public UIText textDesc;

    bool m_DisplayLock;

    public new ScrollSortingBaseData sorting => base.sorting as ScrollSortingBaseData;

    public override void Refresh()
    {
        base.Refresh();
        toggleDesc.SetToggle(true);
    }

    public override ListCell GetCellView(ListView scroller, int dataIndex, int cellIndex)
    {
        var row = (UIItemScrollFrame)scroller.TakeCell(cellView);
        row.Initialize(sorting.GetData(filterData), dataIndex * rowCellCount, m_DisplayLock && sorting.SelectData is not null);
        return row;
    }

    public void OnRefreshText(string desc) => textDesc.text = desc;

    public void ToggleDesc(bool toggle) => toggleDesc.SetToggle(toggle);

    /// <summary>For the cells that are filled from now on.</summary>
    public void SetDisplayLock(bool isDisplayLock) => m_DisplayLock = isDisplayLock;
}
