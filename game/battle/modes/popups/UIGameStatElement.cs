/// <summary>The creatures of one side.</summary>
public class UIGameStatElement : UIDataElement<GameStatisticsData>, IWidget
{
    /// <summary>
    /// As many as a team has slots, made by Layout; Initialize needs them to be there.
    /// </summary>
    public UICreatureStatElement[] uiElements;

    public SceneObject Layout() => new(nameof(UIGameStatElement), Place.Fill)
    {
        this,
        Look.Well(),
        new ColumnLayout { Padding = new Edges(12, 12, 12, 14), Spacing = 8 },
        Look.Elements(FormationData.MAX_SLOT, out uiElements),
    };

    public override void Initialize(GameStatisticsData data)
    {
        // Has to come before Refresh, which reads the statistics from Data and not from the
        // parameter.
        base.Initialize(data);
        Refresh();
    }

    public void Refresh() => UIUtility.ActivateElements(uiElements, Data.StatDataList, static (_, element, stats) => element.Initialize(stats));
}
