public partial class UIBattleSkillActivationSequence : IWidget
{
    /// <summary>The caster itself stands in front of it.</summary>
    const int BelowCaster = 100;
    /// <summary>
    /// The battle is held for the first 0.8 seconds; the last 0.25 of the clip play while it goes
    /// on again.
    /// </summary>
    const float HoldsTime = 0.8f, Seconds = 1.05f;

    /// <summary>
    /// Clip, caster and streaks all run on unscaled time, because the battle's time is set to 0
    /// during the cut-in. On scaled time the clip would stand still and never reach the events that
    /// give the time back. Pass finds the children by the names given here, so rename them in both
    /// places.
    /// </summary>
    public SceneObject Layout() => new SceneObject(nameof(UIBattleSkillActivationSequence), Place.Fill)
    {
        this,
        new Canvas { SortingLayer = "UI", SortingOrder = BelowCaster },
        new ClipPlayer { Unscaled = true, Default = Pass() },
        new SceneObject("Dusk", Place.Fill) { new Image { Tint = Look.Ink, TakesPointer = false } },
        new SceneObject("Band", Place.BottomStrip(230).Inset(-80, 0).Offset(0, 40))
        {
            new Image { Sprite = Look.Art("CutIn"), TakesPointer = false },
            new SceneObject("Streaks", Place.Right(0, 0)) { Streaks() },
        },
        Caster(out skeletonCaster),
        Look.Outlined(Place.BottomLeft(720, 100).Offset(500, 104), align: Align.Left, size: 68).Named("Name").As(out textSkillName),
    }.SwitchedOff();

    /// <summary>So large that it doesn't fit into the band.</summary>
    static SceneObject Caster(out Skeleton skeleton)
    {
        // The scale sits on an inner object, so that the clip can move "Caster" around it without
        // touching the size.
        var figure = new SceneObject("Figure", Place.Center(0, 0)) { new Skeleton { Clock = SkeletonClock.Unscaled }.As(out skeleton) };
        figure.Transform.LocalScale = new Vector3(2.1f, 2.1f, 1);
        return new SceneObject("Caster", Place.BottomLeft(0, 0)) { figure };
    }

    /// <summary>Comes from the left, stays long enough to be read, and leaves to the right.</summary>
    static Clip Pass() => new Clip("Pass")
        .Child("Dusk").Alpha((0, 0), (0.1f, 0.5f), (HoldsTime, 0.5f), (Seconds, 0))
        .Child("Band").Ease(Ease.OutQuad).Scale((0, 1, 0), (0.12f, 1, 1), (HoldsTime, 1, 1), (Seconds - 0.05f, 1, 0))
        .Child("Caster").Ease(Ease.OutQuart).Position((0, -260, 70), (0.3f, 300, 70), (HoldsTime, 330, 70), (Seconds, 1700, 70))
        .Child("Name").Position((0, 1300, 108), (0.32f, 500, 108), (HoldsTime, 480, 108), (Seconds, -800, 108))
        .Event(HoldsTime, nameof(OnActivationSequenceRestoreTimeScale))
        .Event(Seconds, nameof(OnActivationSequenceFinished));

    /// <summary>
    /// At a speed of 2400 to 3600 and a life of 0.6 a streak covers 1440 to 2160 before it
    /// vanishes.
    /// </summary>
    static ParticleRenderer Streaks() => new()
    {
        Sprite = Look.Art("Streak"),
        Rate = 60,
        SourceSize = new Vector2(10, 190),
        SourceIsRound = false,
        Unscaled = true,
        Life = 0.6f,
        Speed = (2400, 3600),
        Direction = 180,
        Size = (4, 12),
        ColorOverLife = [Color.White.WithAlpha(0.7f)],
    };
}
