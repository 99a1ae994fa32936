public partial class UICreatureElement : IWidget
{
    /// <summary>
    /// The level is kept as a text because Refresh rewrites it. The "new" label, arrow and dot are
    /// kept as scene objects, since ShowMarks only switches them on or off.
    /// </summary>
    public SceneObject Layout() => new(nameof(UICreatureElement), Place.TopLeft(104, 110).AboutMiddle)
    {
        this,
        new Image { NeedsSprite = true }.As(out imagePanel),
        new ButtonEx { Clicked = OnClick },
        Look.Icon(Place.Fill.Inset(9, 9, 9, 15)).As(out imageIcon),
        Look.Outlined(Place.BottomStrip(28).Offset(0, 2), size: 20).As(out textLevel),
        Look.Outlined(Place.TopLeft(60, 26).Offset(-4, 6), LocalizeKey.Localize_Common_New, Align.Left, 20).As(out goNew),
        Look.Grown(Place.TopRight(30, 30).Offset(4, 4)).As(out goUpArrow),
        Look.Badge().As(out goRedDot),
    };
}
