public partial class UIControlGuide : IWidget
{
    /// <summary>
    /// How far the arrows' middles are from the knob's. An arrow of 44 reaches out to 84 + 22 =
    /// 106, and at the clip's largest scale to about 119, which still fits the half width of 130.
    /// </summary>
    const float Reach = 84;

    /// <summary>A knob, where the joystick appears under the finger, with arrows to all sides.</summary>
    public SceneObject Layout() => new(nameof(UIControlGuide), Place.BottomLeft(260, 260))
    {
        this,
        new SceneObject("Offset", Place.Fill)
        {
            new CanvasGroup { BlocksPointer = false },
            new ClipPlayer { Unscaled = true, Default = new Clip("Beckon") { Wrap = Wrap.Loop }.Scale((0, 1), (0.5f, 1.12f), (1, 1)) },
            new SceneObject("Knob", Place.Center(70, 70)) { new Image { Sprite = Look.Art("Knob"), TakesPointer = false } },
            Arrow(0, -Reach, 0), Arrow(Reach, 0, 90), Arrow(0, Reach, 180), Arrow(-Reach, 0, -90),
        }.As(out offset),
    };

    /// <summary>
    /// The turns follow from a sprite that points down: 0 suits the arrow below, 90 the one on the
    /// right, 180 the one above and -90 the one on the left.
    /// </summary>
    static SceneObject Arrow(float x, float y, float turn)
    {
        var arrow = new SceneObject("Arrow", Place.Center(44, 44).Offset(x, y)) { new Image { Sprite = Look.Art("MarkDown"), TakesPointer = false } };
        arrow.Transform.LocalRotation = turn;
        return arrow;
    }
}
