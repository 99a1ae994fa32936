public partial class UIItemScrollFrame : IWidget
{
    /// <summary>
    /// Sets how many elements the row is built with and uiCreatureFrameElements receives.
    /// </summary>
    const int InARow = 6;

    public SceneObject Layout() => new(nameof(UIItemScrollFrame), Place.TopStrip(150))
    {
        this,
        new RowLayout { Spacing = 18, Align = Align.Center },
        Look.Elements(InARow, out uiCreatureFrameElements),
    };
}
