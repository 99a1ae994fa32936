public partial class UISetterDots : IWidget
{
    /// <summary>
    /// Aligned left so that the base text stays in place while the dots come and go.
    /// </summary>
    public SceneObject Layout() => new(nameof(UISetterDots), Place.Center(120, 32)) { this, Look.Outlined(Place.Fill, align: Align.Left).As(out label) };
}
