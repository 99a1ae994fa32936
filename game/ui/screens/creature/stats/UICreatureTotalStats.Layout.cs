public partial class UICreatureTotalStats : IWidget
{
    public SceneObject Layout() => Layout(Sizing.Own, Look.QuietButton(Place.Bottom(200, 50), LocalizeKey.Localize_Common_TotalStats, OnClickTotalStatDetails));

    /// <param name="heights">Of the lines: they may share the room that there is.</param>
    /// <param name="details">The button that leads to them.</param>
    public SceneObject Layout(Sizing heights, SceneObject details) => new(nameof(UICreatureTotalStats), Place.Center(360, 330))
    {
        this,
        new SceneObject("Stats", Place.Fill) { new ColumnLayout { Spacing = 2, Heights = heights }, Look.Elements(UICreatureStats.m_Types.Length, out elements) },
        details.Named("StatDetails").As(out btnDetails),
    };
}
