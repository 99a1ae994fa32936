public partial class UITutoDialogue : IWidget
{
    // Between the panels beside the field, over its menu, and between the top bar and the tabs of a screen.
    const float Width = 660, Height = 128, AboveFoot = 80, RoomForMenu = 56, BelowTopBar = 66;
    /// <summary>
    /// Name and words begin 18 beyond it, at 160. With 58 kept free on the right, the words get 660
    /// - 160 - 58 = 442.
    /// </summary>
    const float FigureWidth = 142;

    /// <summary>
    /// Fills the fields that Play and the typing use, so it has to run before them. The box starts
    /// at the bottom, but each step sets its own place, and all of it stays switched off until
    /// Play.
    /// </summary>
    public SceneObject Layout() => new SceneObject(nameof(UITutoDialogue), Place.Fill)
    {
        this,
        new SceneObject("Box", PlaceOf(DialoguePosition.Bottom))
        {
            new SceneObject("Lesson", Place.Top(Width, Height))
            {
                // Presses on the Button land on this image. Play turns its TakesPointer on for
                // steps that end with a touch on the dialogue, and off for others.
                new Image { Sprite = Look.Art("Panel") }.As(out imageTouch),
                new Button { Transition = Transition.None, Clicked = OnNextClick },
                Figure().As(out skeletonSpeaker),
                Look.Number(Place.TopStrip(30).Inset(FigureWidth + 18, 0, 20, 0).Offset(0, -12), align: Align.Left, color: Look.SoftText).As(out textName),
                new SceneObject("Words", Place.Fill.Inset(FigureWidth + 18, 40, 58, 16)) { new Label { Size = 24, SmallestSize = Look.SmallestText, Bold = true, Tint = Look.Text, Align = Align.TopLeft }.As(out textScript) },
                Next().As(out goNext),
            },
        }.As(out rectOffset),
    }.SwitchedOff();

    /// <summary>
    /// The strips are 128 + 56 = 184 high and the lesson lies at their upper edge. At the bottom
    /// that puts its lower edge 80 + 56 = 136 above the foot; at the top it begins 66 below the
    /// edge of the screen. Any value besides Top and Mid counts as Bottom.
    /// </summary>
    static Place PlaceOf(DialoguePosition position) => position switch
    {
        DialoguePosition.Top => Place.TopStrip(Height + RoomForMenu).Offset(0, -BelowTopBar),
        DialoguePosition.Mid => Place.Fill with { AnchorMin = new(0, 0.5f), AnchorMax = new(1, 0.5f), ExtraSize = new(0, Height) },
        _ => Place.BottomStrip(Height + RoomForMenu).Offset(0, AboveFoot),
    };

    /// <summary>Looks out of the box, which hides the legs alone: there is room for hats.</summary>
    static SceneObject Figure()
    {
        // Its unscaled clock keeps the figure moving in steps that stop the time.
        var figure = new SceneObject("Figure", Place.Bottom(0, 0).Offset(0, -46)) { new Skeleton { Data = ResourceManager.TamerDefault, FirstClip = "Idle", Clock = SkeletonClock.Unscaled } };
        figure.Transform.LocalScale = new Vector3(1.2f);
        // The mask is 128 + 64 = 192 high and starts at 11, so it ends at 203, 75 above the box.
        // The figure starts 46 below the mask's lower edge, and what lies there is cut off.
        return new SceneObject("Portrait", Place.BottomLeft(FigureWidth + 100, Height + 64).Offset(-70, 11)) { new Mask(), figure };
    }

    /// <summary>Nods until the player goes on.</summary>
    static SceneObject Next() => new("Next", Place.BottomRight(36, 36).Offset(-20, 20))
    {
        new ClipPlayer { Unscaled = true, Default = new Clip("Nod") { Wrap = Wrap.Loop }.Child("Arrow").Ease(Ease.InOutSine).Position((0, 0, 0), (0.4f, 0, -8), (0.8f, 0, 0)) },
        new SceneObject("Arrow", Place.Fill) { new Image { Sprite = Look.Art("ArrowDown"), Tint = Look.Accent, KeepsShape = true, TakesPointer = false } },
    };
}
