/// <summary>A row of what can be fed.</summary>
public partial class UIItemScrollFrame : ListCell
{
    public UIItemScrollElement[] uiCreatureFrameElements;

    /// <param name="dataIndex">Where the row begins in the list.</param>
    public void Initialize(IReadOnlyList<IGrowthScrollData> creatureDatas, int dataIndex, bool hasData)
    {
        uiCreatureFrameElements[0].objFirst.Active = dataIndex == 0;
        for (var i = 0; i < uiCreatureFrameElements.Length; i++)
            uiCreatureFrameElements[i].Initialize(dataIndex + i < creatureDatas.Count ? creatureDatas[dataIndex + i] : null, hasData);
    }

    public override void RefreshCellView()
    {
        base.RefreshCellView();
        foreach (var element in uiCreatureFrameElements) element.OnRefresh();
    }
}
