/// <summary>Quests, several in a row.</summary>
public class UIQuestScrollerView : Component, IListSource
{
    const float CellSize = 162;

    public ListView scroller;
    /// <summary>
    /// Has to equal the number of elements in a frame. With 3 here and 2 elements, row 1 would
    /// start at quest 3 and quest 2 would never be shown.
    /// </summary>
    public int rowCellCount = UIQuestScrollerFrame.InARow;

    /// <summary>
    /// Empty instead of null, so that the list can ask for its number of rows before OnEnter and
    /// after OnRelease.
    /// </summary>
    protected IReadOnlyList<QuestData> m_QuestDatas = [];

    public void OnEnter(IReadOnlyList<QuestData> quests)
    {
        m_QuestDatas = quests;
        scroller.Reload();
    }

    public void OnRefresh(IReadOnlyList<QuestData> quests)
    {
        m_QuestDatas = quests;
        scroller.Reload(keepPosition: true);
    }

    public void OnRelease()
    {
        m_QuestDatas = [];
        scroller.Release();
    }

    /// <summary>
    /// Rounds up, so that a row begun counts as a whole: 5 quests give (5 + 1) / 2 = 3 rows, 0
    /// quests give none.
    /// </summary>
    public virtual int GetNumberOfCells(ListView scroller) => (m_QuestDatas.Count + rowCellCount - 1) / rowCellCount;

    public virtual float GetCellViewSize(ListView scroller, int dataIndex) => CellSize;

    public virtual ListCell GetCellView(ListView scroller, int dataIndex, int cellIndex)
    {
        var frame = scroller.TakeRow<UIQuestScrollerFrame>();
        frame.OnInitialize(m_QuestDatas, dataIndex * rowCellCount);
        return frame;
    }
}

/// <summary>A row of quests.</summary>
public class UIQuestScrollerFrame : ListCell, IWidget
{
    public const int InARow = 2;

    public UIQuestPopupElement[] elements;

    /// <summary>Places behind the last quest stay empty.</summary>
    public void OnInitialize(IReadOnlyList<QuestData> quests, int start)
    {
        // Behind the end null is passed, which hides the element. With 5 quests row 2 starts at 4:
        // the first element gets the last quest, the second gets null.
        for (var i = 0; i < elements.Length; i++) elements[i].OnInitialize(start + i < quests.Count ? quests[start + i] : null);
    }

    public override void RefreshCellView()
    {
        base.RefreshCellView();
        foreach (var element in elements) element.RefreshCellView();
    }

    public SceneObject Layout() => new(nameof(UIQuestScrollerFrame), Place.TopStrip(0))
    {
        this,
        new RowLayout { Spacing = 12, Widths = Sizing.Fill, Heights = Sizing.Fill },
        Look.Elements(InARow, out elements),
    };
}
