public partial class UIArtifactScrollFrame : IWidget
{
    public SceneObject Layout() => new(nameof(UIArtifactScrollFrame), Place.TopStrip(ArtifactItemGroupItem.Height))
    {
        this,
        new RowLayout { Spacing = 16, Align = Align.Center },
        Look.Elements(ArtifactItemGroupItem.InARow, out uiArtifactElements),
    };
}
