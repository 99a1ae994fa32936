public partial class UISetterArtifactStatGroup : IWidget
{
    /// <summary>
    /// The main option takes the first element, which leaves four for the others.
    /// </summary>
    const int MostOptions = 5;

    /// <summary>
    /// Five rows of 32 with four gaps of 4 make up the height of 176.
    /// </summary>
    public SceneObject Layout() => new(nameof(UISetterArtifactStatGroup), Place.TopStrip(176))
    {
        this,
        new ColumnLayout { Spacing = 4 },
        Look.Elements(MostOptions, out uiStatElements),
    };
}
