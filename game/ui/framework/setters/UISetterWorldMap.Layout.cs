public partial class UISetterWorldMap : IWidget
{
    /// <summary>
    /// The strips take 26 and 34 of the 62 units, which leaves 2 between the names.
    /// </summary>
    public SceneObject Layout() => new(nameof(UISetterWorldMap), Place.Center(260, 62))
    {
        this,
        Look.Caption(Place.TopStrip(26)).As(out txtWorldName),
        Look.Number(Place.BottomStrip(34)).As(out txtAreaName),
    };
}
