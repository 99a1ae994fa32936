public partial class UICombatPower : IPooledWidget
{
    /// <summary>
    /// The component and the CanvasGroup sit on the root, so the fade covers everything, while the
    /// punch scales only "Offset" and leaves the root's own position to the sequence.
    /// </summary>
    public SceneObject Layout() => new(nameof(UICombatPower), Place.Fill)
    {
        this,
        new CanvasGroup { BlocksPointer = false }.As(out canvasGroup),
        new SceneObject("Offset", Place.Center(420, 84).Offset(0, 150))
        {
            Look.Toast(),
            Look.Icon(Place.Left(56, 56).Offset(18, 2), "Img_Icon_Stat_Atk"),
            Look.Title(Place.Fill.Inset(84, 0, 150, 4), align: Align.Left, color: Look.LightText).As(out textPower),
            Mark("MarkUp", colorUp).As(out goUp),
            Mark("MarkDown", colorDown).As(out goDown),
            Look.Outlined(Place.RightStrip(110).Offset(-14, 0), align: Align.Left).As(out textGap),
        }.As(out offset),
    };

    /// <summary>
    /// Both marks take the same spot, as Initialize shows at most one of them. The right edge lies
    /// 126 from the border, 2 left of the gap text, which begins at 14 + 110 = 124.
    /// </summary>
    static SceneObject Mark(string sprite, Color color) =>
        new(sprite, Place.Right(28, 28).Offset(-126, 0)) { new Image { Sprite = Look.Art(sprite), Tint = color, TakesPointer = false } };
}
