public partial class UIStatIncreaseElement : IWidget
{
    /// <summary>
    /// Measured from the right, the new value takes 0 to 86, the arrow 91 to 113 and the old value
    /// 118 to 204; the name ends at 208.
    /// </summary>
    public SceneObject Layout() => new(nameof(UIStatIncreaseElement), Place.TopStrip(36))
    {
        this,
        Look.Icon(Place.Left(32, 32)).As(out imageIcon),
        Look.Caption(Place.Fill.Inset(42, 0, 208, 0), align: Align.Left).As(out textStatName),
        Look.Number(Place.RightStrip(86).Offset(-118, 0), align: Align.Right).As(out textPrevValue),
        Look.Grown(Place.Right(22, 22).Offset(-91, 0)),
        Look.Number(Place.RightStrip(86), align: Align.Right, color: Look.GoodText).As(out textNextValue),
    };
}
