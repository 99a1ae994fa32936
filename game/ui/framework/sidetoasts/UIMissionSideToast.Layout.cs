public partial class UIMissionSideToast : IWidget
{
    /// <summary>
    /// Seconds sets both the last keyframe and the time of the closing event, so the two stay
    /// together.
    /// </summary>
    const float Seconds = 3.2f, Hidden = -200, Shown = 196, Height = -10;

    /// <summary>
    /// The tree starts switched off; OnShow activates it and Release switches it off again.
    /// </summary>
    public SceneObject Layout()
    {
        var touch = new ButtonEx { Clicked = OnBtnClick };
        button = touch;
        return new SceneObject(nameof(UIMissionSideToast), Place.Fill)
        {
            this,
            new ClipPlayer { Unscaled = true, Default = ComeAndGo() },
            new SceneObject("Panel", Place.Left(360, 92).AboutMiddle)
            {
                Look.ChosenCell(),
                touch,
                Look.Icon(Place.Left(64, 64).Offset(14, 2)).As(out imageIcon),
                Look.Number(Place.TopStrip(40).Inset(90, 0, 16, 0).Offset(0, -10), align: Align.Left).As(out textTitle),
                Look.Caption(Place.BottomStrip(32).Inset(90, 0, 16, 0).Offset(0, 14), align: Align.Left).As(out textDesc),
            },
        }.SwitchedOff();
    }

    /// <summary>
    /// Slides in until 0.35 s, stands until 2.9 s and is out at 3.2 s. The event then calls
    /// OnCompleteAnimation by name, which ends WaitForAnimation; without it the manager's routine
    /// would wait on.
    /// </summary>
    static Clip ComeAndGo() => new Clip("ComeAndGo")
        .Child("Panel").Position((0, Hidden, Height), (0.35f, Shown, Height), (Seconds - 0.3f, Shown, Height), (Seconds, Hidden, Height))
        .Event(Seconds, nameof(OnCompleteAnimation));
}
