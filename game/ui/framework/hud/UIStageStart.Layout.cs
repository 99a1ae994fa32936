public partial class UIStageStart : IWidget
{
    /// <summary>
    /// Length of the whole clip. The banner is opaque from 0.15 to 1.8 - 0.3 = 1.5 seconds and has
    /// faded out at 1.8.
    /// </summary>
    const float Seconds = 1.8f;

    /// <summary>
    /// Built switched off, since Play does no more than activate the object, and the default clip
    /// then runs.
    /// </summary>
    public SceneObject Layout() => new SceneObject(nameof(UIStageStart), Place.Fill)
    {
        this,
        new ClipPlayer { Unscaled = true, Default = ComeAndGo() },
        new SceneObject("Banner", Place.Center(620, 150).Offset(0, 90))
        {
            new CanvasGroup { BlocksPointer = false },
            Look.Toast(),
            Look.Outlined(Place.TopStrip(80).Offset(0, -12), LocalizeKey.Localize_StageStart_Title, size: 46).As(out textStage),
            Look.Body(Place.BottomStrip(44).Inset(30, 0).Offset(0, 16), LocalizeKey.Localize_StageStart_Desc, color: Look.LightText).As(out textName),
        },
    }.SwitchedOff();

    /// <summary>
    /// The event comes at the moment alpha reaches 0, and its handler switches the object off,
    /// which makes it ready for the next Play.
    /// </summary>
    static Clip ComeAndGo() => new Clip("ComeAndGo")
        .Child("Banner")
        .Alpha((0, 0), (0.15f, 1), (Seconds - 0.3f, 1), (Seconds, 0))
        .Ease(Ease.OutBack).Scale((0, 0.7f), (0.25f, 1))
        .Event(Seconds, nameof(OnAnimationFinished));
}
