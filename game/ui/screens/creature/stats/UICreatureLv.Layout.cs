public partial class UICreatureLv : IWidget
{
    /// <summary>
    /// The gauge yields two fields: its part "Fill" becomes imageFill, its part "Outlined" textExp.
    /// </summary>
    public SceneObject Layout() => new(nameof(UICreatureLv), Place.Center(260, 34))
    {
        this,
        Look.Number(Place.LeftStrip(74), align: Align.Left).As(out textLevel),
        Look.Gauge(Place.Fill.Inset(78, 2, 0, 2), Look.Calm).As("Fill", out imageFill).As("Outlined", out textExp),
    };
}
