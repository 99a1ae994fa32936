public partial class UIDialogue : IWidget
{
    /// <summary>
    /// FigureSize is the normal scale, and HighestFigure limits the scaled height of an opponent.
    /// ShowSpeaker takes the smaller result: a figure 250 high gets 570 / 250 = 2.28 instead of
    /// 3.1, while one of 180 keeps 3.1.
    /// </summary>
    const float FigureSize = 3.1f, HighestFigure = 570;

    /// <summary>
    /// Mirrored places for the name plate. ShowSpeaker puts it on the left for the player and on
    /// the right for anybody else, the side where that figure stands.
    /// </summary>
    static readonly Place left = Place.TopLeft(300, 56).Offset(44, 30), right = Place.TopRight(300, 56).Offset(-44, 30);

    /// <summary>
    /// Set by Layout and moved by ShowSpeaker, so the layout must be built before a line is played.
    /// </summary>
    SceneObject speaker;

    /// <summary>
    /// The clear image of Next fills the whole area and takes the taps, so a tap need not hit the
    /// panel. The pictures of panel and arrow leave the pointer alone, or they would keep taps from
    /// it.
    /// </summary>
    public SceneObject Layout() => new("Dialogue", Place.Fill)
    {
        this,
        new SceneObject("Next", Place.Fill) { new Image { Tint = Color.Clear }, new ButtonEx { isAnimation = false, Clicked = OnClick } },
        Figure(Place.Bottom(0, 0).Offset(-340, 150), facesRight: true).As(out skeletonPlayer),
        Figure(Place.Bottom(0, 0).Offset(340, 150), facesRight: false).As(out skeletonOpponent),
        new SceneObject("Panel", Place.Bottom(1120, 196).Offset(0, 22).AboutMiddle)
        {
            new Image { Sprite = Look.Art("Panel"), TakesPointer = false },
            new SceneObject("Speaker", left)
            {
                Look.Slot(),
                Look.Number(Place.Fill.Inset(20, 4, 20, 6), color: Look.LightText).As(out textSpeaker),
            }.As(out speaker),
            new SceneObject("Words", Place.Fill.Inset(56, 46, 84, 26)) { new Label { Size = 27, SmallestSize = Look.SmallestText, Bold = true, Tint = Look.Text, Align = Align.TopLeft }.As(out textDialogue) },
            Pointer().As(out goNextIndicator),
        },
    };

    /// <summary>Somebody who stands in front of a picture.</summary>
    public static SceneObject Figure(Place place, bool facesRight)
    {
        // The default tamer is only a start; ShowSpeaker puts the player's skins or the NPC on it.
        var figure = new SceneObject("Figure", place) { new Skeleton { Data = ResourceManager.TamerDefault, FirstClip = "Idle" } };
        // A negative width mirrors the figure, so that the two face each other. Whoever sets the
        // scale later has to keep the sign, as ShowSpeaker does with -size for the opponent.
        figure.Transform.LocalScale = new Vector3(facesRight ? FigureSize : -FigureSize, FigureSize, 1);
        return figure;
    }

    /// <summary>Nods as long as there is more to say.</summary>
    static SceneObject Pointer() => new("More", Place.BottomRight(40, 40).Offset(-34, 24))
    {
        new ClipPlayer { new Clip("Nod") { Wrap = Wrap.Loop }.Child("Arrow").Ease(Ease.InOutSine).Position((0, 0, 0), (0.4f, 0, -8), (0.8f, 0, 0)) },
        new SceneObject("Arrow", Place.Fill) { new Image { Sprite = Look.Art("ArrowDown"), Tint = Look.Accent, KeepsShape = true, TakesPointer = false } },
    };
}
