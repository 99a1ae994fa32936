public partial class UIToastMessage : IPooledWidget
{
    /// <summary>
    /// Length of the clip: the fade out starts 0.3 earlier, at 1.9, and the closing event fires at
    /// 2.2.
    /// </summary>
    const float Seconds = 2.2f;

    public SceneObject Layout() => Layout(this, Look.Body(Place.Left(0, 50), color: Look.LightText).As(out textMessage));

    /// <summary>For any toast that is one line.</summary>
    public static SceneObject Layout(UIToast toast, SceneObject text) => new(toast.GetType().Name, Place.Fill)
    {
        toast,
        new ClipPlayer { Unscaled = true, Default = ComeAndGo() },
        new SceneObject("Panel", Place.Bottom(0, 62).Offset(0, 150).AboutMiddle)
        {
            Look.Toast(),
            new CanvasGroup { BlocksPointer = false },
            new FitContent { Height = false },
            new RowLayout { Padding = new Edges(32, 4, 32, 6), Align = Align.Center, Widths = Sizing.Preferred },
            text,
        },
    };

    /// <summary>
    /// Animates the child by its name, which must stay the same as that of the "Panel" object in
    /// Layout. The event at the end calls OnAnimationFinished of UIToast by name, and that despawns
    /// the toast; without it the toast would stay, invisible.
    /// </summary>
    static Clip ComeAndGo() => new Clip("ComeAndGo")
        .Child("Panel")
        .Alpha((0, 0), (0.12f, 1), (Seconds - 0.3f, 1), (Seconds, 0))
        .Ease(Ease.OutBack).Scale((0, 0.8f), (0.2f, 1))
        .Event(Seconds, nameof(OnAnimationFinished));
}
