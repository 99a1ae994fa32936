public partial class UISetterArtifactStatElement : IWidget
{
    /// <summary>
    /// The name's inset of 110 on the right is the width of the value's strip, so the two don't
    /// overlap.
    /// </summary>
    public SceneObject Layout() => new(nameof(UISetterArtifactStatElement), Place.TopStrip(32))
    {
        this,
        Look.Body(Place.Fill.Inset(0, 0, 110, 0), align: Align.Left).As(out textStatName),
        Look.Number(Place.RightStrip(110), align: Align.Right).As(out textStatValue),
    };
}
