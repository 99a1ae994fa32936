public partial class UIItemScrollFrame : IWidget
{
    /// <summary>
    /// Used when Layout builds the cells; Initialize and RefreshCellView follow the array's length.
    /// </summary>
    public int Columns = 6;

    public SceneObject Layout() => new(nameof(UIItemScrollFrame), Place.TopStrip(150))
    {
        this,
        new RowLayout { Spacing = 18, Align = Align.Center },
        Look.Elements(Columns, out uiCreatureFrameElements),
    };
}
