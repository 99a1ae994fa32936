/// <summary>The stats that have changed, below each other.</summary>
public class UIStatIncreaseGroup : Component, IWidget
{
    public UIStatIncreaseElement[] uiElements;

    /// <summary>
    /// Empty rather than null, so that a Refresh before Initialize has no data to show instead of
    /// failing.
    /// </summary>
    StatDiffData[] m_Datas = [];

    /// <summary>
    /// Makes one element for each entry of UICreatureStats.m_Types; that number is the most changes
    /// the group can show.
    /// </summary>
    public SceneObject Layout() => new(nameof(UIStatIncreaseGroup), Place.Center(400, 0))
    {
        this,
        new FitContent { Width = false },
        new ColumnLayout { Spacing = 2 },
        Look.Elements(UICreatureStats.m_Types.Length, out uiElements),
    };

    public void Initialize(StatDiffData[] datas)
    {
        m_Datas = datas;
        Refresh();
    }

    public void Refresh() => UIUtility.ActivateElements(uiElements, m_Datas, static (_, element, difference) => element.Initialize(difference));
}
