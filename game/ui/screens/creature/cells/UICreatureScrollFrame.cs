/// <summary>A row of creatures.</summary>
public class UICreatureScrollFrame : ListCell, IWidget
{
    public int Columns = 4;
    public UICreatureInfoElement[] uiCreatureFrameElements;

    public SceneObject Layout() => new(nameof(UICreatureScrollFrame), Place.TopStrip(0))
    {
        this,
        new RowLayout { Align = Align.Center, Widths = Sizing.Spread },
        Look.Elements(Columns, out uiCreatureFrameElements),
    };

    /// <param name="dataIndex">Where the row begins in the list.</param>
    public void Initialize(IReadOnlyList<IGrowthScrollData> datas, int dataIndex)
    {
        // With 4 cells and 10 creatures, the row that begins at 8 fills two cells and gives null
        // to the other two, which clears what they showed before.
        for (var i = 0; i < uiCreatureFrameElements.Length; i++) uiCreatureFrameElements[i].Initialize(dataIndex + i < datas.Count ? datas[dataIndex + i] : null);
    }

    public override void RefreshCellView()
    {
        base.RefreshCellView();
        // Updates only the selection marks; changed creatures need Initialize.
        foreach (var element in uiCreatureFrameElements) element.OnRefresh();
    }
}
