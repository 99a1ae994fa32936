public partial class UIStatElementCreature : IWidget
{
    /// <summary>
    /// Three columns: name and base value stop 176 before the right edge, then bonus, then change.
    /// </summary>
    public SceneObject Layout() => new(nameof(UIStatElementCreature), Place.TopStrip(30))
    {
        this,
        Look.Element(Place.Fill.Inset(0, 0, 176, 0), out baseStat),
        Look.Element(Place.RightStrip(78).Offset(-90, 0), out bonus),
        Look.Element(Place.RightStrip(86), out valueChanged),
    };
}
