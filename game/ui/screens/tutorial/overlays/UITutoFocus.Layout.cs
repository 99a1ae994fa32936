public partial class UITutoFocus : IWidget
{
    /// <summary>Farther than every window reaches.</summary>
    const float Beyond = 4000;

    static readonly Color shade = Look.Ink.WithAlpha(0.4f);

    /// <summary>
    /// Must run before Play or Clear, which use tutorialTarget and imageShape without a null check.
    /// </summary>
    public SceneObject Layout()
    {
        spriteShapeRound = Look.Art("Strip");
        // The four shades hang on the edges of Frame, so they follow it when Surround moves or
        // resizes it. The lower and upper ones are widened by Beyond on both sides to cover the
        // corners too; the side ones stay as tall as Frame, so that no two overlap and darken the
        // screen twice.
        return new SceneObject(nameof(UITutoFocus), Place.Fill)
        {
            this,
            new SceneObject("Frame", Place.Center(0, 0))
            {
                Shade(Place.BottomStrip(Beyond).Around(0.5f, 1).Inset(-Beyond, 0)),
                Shade(Place.TopStrip(Beyond).Around(0.5f, 0).Inset(-Beyond, 0)),
                Shade(Place.LeftStrip(Beyond).Around(1, 0.5f)),
                Shade(Place.RightStrip(Beyond).Around(0, 0.5f)),
                new SceneObject("LessonFrame", Place.Fill)
                {
                    new Image { Tint = Color.White }.As(out imageShape),
                    new Button { Clicked = OnClick },
                    new CanvasGroup().As(out CanvasGroup glow),
                    new ClipPlayer { Unscaled = true, Default = new Clip("Glow") { Wrap = Wrap.Loop }.Alpha((0, 0), (0.5f, 0.15f), (1, 0)) },
                },
                new SceneObject("Ring", Place.Fill.Inset(-6)) { new Image { Sprite = Look.Art("FocusRing"), TakesPointer = false } },
            }.SwitchedOff().As(out tutorialTarget),
        }.SwitchedOff();
    }

    static SceneObject Shade(Place place) => new("Shade", place) { new Image { Tint = shade } };
}
