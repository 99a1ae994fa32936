public partial class UIStatsIncreamentElement : IWidget
{
    /// <summary>
    /// ValueChange.Layout fills the three labels, in an area that begins 42 from the left, beside
    /// the icon.
    /// </summary>
    public SceneObject Layout() => new(nameof(UIStatsIncreamentElement), Place.TopStrip(36))
    {
        this,
        Look.Icon(Place.Left(32, 32)).As(out imageIonc),
        new SceneObject("Values", Place.Fill.Inset(42, 0, 0, 0)) { ValueChange.Layout(out textPrev, out textNext, out textDiff) },
    };
}
