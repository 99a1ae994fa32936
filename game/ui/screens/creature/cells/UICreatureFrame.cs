/// <summary>A row of a grid of creatures.</summary>
public class UICreatureFrame : ListCell, IWidget
{
    /// <summary>
    /// Read only when Layout builds the cells. Later code goes by the length of uiElements.
    /// </summary>
    public int Columns = 5;
    public UICreatureElement[] uiElements;

    /// <summary>
    /// Counts rows, not creatures. It is kept with the list and the callback so that
    /// RefreshCellView can redraw the row without arguments, which requires an earlier Initialize.
    /// </summary>
    int m_DataIndex;
    IReadOnlyList<CreatureShortData> m_Datas;
    Action<UICreatureElement> m_OnClick;

    public SceneObject Layout() => new(nameof(UICreatureFrame), Place.TopStrip(0))
    {
        this,
        new RowLayout { Align = Align.Center, Widths = Sizing.Spread },
        // The last row keeps the room of those that it lacks.
        Look.Elements(Columns, out uiElements).Select(static element => new SceneObject("Room", element.RectTransform.Place) { element }),
    };

    /// <param name="index">Of the row.</param>
    /// <param name="datas">The whole list.</param>
    public void Initialize(int index, IReadOnlyList<CreatureShortData> datas, Action<UICreatureElement> onClick)
    {
        (m_DataIndex, m_Datas, m_OnClick) = (index, datas, onClick);
        RefreshCellView();
    }

    public override void RefreshCellView()
    {
        base.RefreshCellView();
        // With five cells, row 2 skips 10 creatures and takes numbers 10 to 14. A short last row
        // yields fewer, and a row past the end an empty list.
        UIUtility.ActivateElements(uiElements, [.. m_Datas.Skip(m_DataIndex * uiElements.Length).Take(uiElements.Length)], (_, element, creature) =>
        {
            // Set again at each refresh, because Release clears it.
            element.onClick = m_OnClick;
            element.Initialize(creature);
        });
    }

    public override void Release()
    {
        foreach (var element in uiElements) element.Release();
        base.Release();
    }
}
