public partial class UIGainStatSlot : IWidget
{
    /// <summary>
    /// Laid out from the right edge: the new value takes 100, the sign ends at 102, the old value
    /// covers 134 to 234, and the name stops at 240.
    /// </summary>
    public SceneObject Layout() => new(nameof(UIGainStatSlot), Place.TopStrip(34))
    {
        this,
        Look.Number(Place.Fill.Inset(0, 0, 240, 0), align: Align.Left, color: Look.SoftText).As(out textStat),
        Look.Number(Place.Right(100, 34).Offset(-134, 0), align: Align.Right).As(out textBeforeValue),
        Look.Grown(Place.Right(22, 22).Offset(-102, 0)),
        Look.Number(Place.Right(100, 34), align: Align.Right, color: Look.GoodText).As(out textAfterValue),
    };
}
