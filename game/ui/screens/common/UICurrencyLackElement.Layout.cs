public partial class UICurrencyLackElement : IWidget
{
    /// <summary>
    /// The CanvasGroup sits on the root, so the alpha that Refresh sets fades icon, name and lock
    /// together. Initialize needs the fields assigned here.
    /// </summary>
    public SceneObject Layout() => new(nameof(UICurrencyLackElement), Place.TopStrip(84).AboutMiddle)
    {
        this,
        new CanvasGroup().As(out group),
        Look.Cell(),
        new ButtonEx { Clicked = OnMacroClick },
        Look.Icon(Place.Left(56, 56).Offset(18, 2)).As(out imageIcon),
        Look.Number(Place.Fill.Inset(92, 0, 64, 4), align: Align.Left).As(out textName),
        Look.Icon(Place.Right(40, 40).Offset(-18, 2), "Lock").As(out goLock),
    };
}
