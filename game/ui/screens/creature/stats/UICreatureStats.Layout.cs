public partial class UICreatureStats : IWidget
{
    /// <summary>
    /// The row layout shares width and height among the columns. Each column hands its elements to
    /// the field that Refresh fills.
    /// </summary>
    public SceneObject Layout() => new(nameof(UICreatureStats), Place.Center(560, 340))
    {
        this,
        new RowLayout { Spacing = 12, Widths = Sizing.Fill, Heights = Sizing.Fill },
        Column(LocalizeKey.Localize_CreatureStats_Own, out baseStatElements),
        Column(LocalizeKey.Localize_ArtifactEquipment_1, out artifactStatElements),
        Column(LocalizeKey.Localize_CreatureStats_Total, out totalStatElements),
    };

    /// <summary>
    /// One element for each entry of m_Types, so the same stat stands on the same line in all
    /// columns.
    /// </summary>
    static SceneObject Column(string title, out UIStatElement[] elements) => new("Column", Place.Fill)
    {
        new ColumnLayout { Spacing = 2 },
        Look.Number(Place.TopStrip(34), title),
        Look.Elements(m_Types.Length, out elements),
    };
}
