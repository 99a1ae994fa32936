public partial class SystemGUI
{
    /// <summary>
    /// Higher than 1200, the top order that the layers of a scene's canvas get, so both covers lie
    /// over popups and toasts.
    /// </summary>
    const int AboveAll = 30000;

    /// <summary>Covers windows of every shape from corner to corner.</summary>
    const float CurtainSize = 2000;

    static readonly Color ink = Color.Hex("#3a2f4b"), meadow = Color.Hex("#6fbf5f"), lawn = Color.Hex("#8fd57c"), dim = Color.Hex("#2b2338a0"), sun = Color.Hex("#ffd166");

    /// <summary>
    /// Both covers start switched off, which is why WhenCreated searches inactive children too. The
    /// animator goes from In to Out only when In is over and End has been fired, so an early End
    /// still waits for the full cover.
    /// </summary>
    static readonly Template template = new("SystemGUI", () => new SceneObject("SystemGUI", Place.Fill)
    {
        new SystemGUI(),
        new Canvas { SortingLayer = "UI", SortingOrder = AboveAll },
        new SceneObject("Transition", Place.Fill)
        {
            new UISystemCommonTransition(),
            new Animator
            {
                new AnimatorState("In", Cover()) { StateChange.To("Out").On("End").AtEnd() },
                new AnimatorState("Out", Uncover()),
            },
            new Image { Tint = Color.Clear },
            new SceneObject("Curtain", Place.Center(CurtainSize, CurtainSize))
            {
                new ShapeRenderer { Fill = meadow, Outline = ink, OutlineWidth = 14 },
                Paw(),
            },
        }.SwitchedOff(),
        Purchase().SwitchedOff(),
    });

    static SceneObject Purchase()
    {
        // Made ahead of the tree, so that the label can be written into its objSimulated while the
        // tree is built.
        var purchase = new UISystemInAppPurchases();
        return new SceneObject("Purchase", Place.Fill)
        {
            purchase,
            new Image { Tint = dim },
            new SceneObject("Wheel", Place.Center(120, 120))
            {
                new ClipPlayer { Unscaled = true, Default = Turn() },
                Dot(0, 40), Dot(35, -20), Dot(-35, -20),
            },
            Look.Outlined(Place.Center(900, 40).Offset(0, -130), LocalizeKey.Localize_Store_Simulated).As(out purchase.objSimulated),
        };
    }

    /// <summary>
    /// The event sits on the last key, at 0.35 s, so the handlers run once the curtain has its full
    /// size.
    /// </summary>
    static Clip Cover() => new Clip("In")
        .Child("Curtain").Ease(Ease.InOutCubic).Scale((0, 0), (0.35f, 1))
        .Event(0.35f, nameof(UISystemCommonTransition.OnTransitionInFinished));

    /// <summary>
    /// Its event switches the object off, and the next Begin goes by that to start afresh.
    /// </summary>
    static Clip Uncover() => new Clip("Out")
        .Child("Curtain").Ease(Ease.InOutCubic).Scale((0, 1), (0.35f, 0))
        .Event(0.35f, nameof(UISystemCommonTransition.OnTransitionOutFinished));

    /// <summary>
    /// A full turn ends where it began, so the loop doesn't jump.
    /// </summary>
    static Clip Turn() => new Clip("Turn") { Wrap = Wrap.Loop }.Ease(Ease.Linear).Rotation((0, 0), (1.2f, -360));

    static SceneObject Paw() => new("Paw", Place.Center(200, 200))
    {
        Pad(0, -30, 120, 90), Pad(-78, 20, 44, 58), Pad(-28, 58, 46, 62), Pad(28, 58, 46, 62), Pad(78, 20, 44, 58),
    };

    static SceneObject Pad(float x, float y, float width, float height) => new("Pad", Place.Center(width, height).Offset(x, y))
    {
        new ShapeRenderer { Fill = lawn },
    };

    /// <summary>
    /// Three of them, each about 40 from the middle and a third of a turn apart, make the wheel.
    /// </summary>
    static SceneObject Dot(float x, float y) => new("Dot", Place.Center(34, 34).Offset(x, y))
    {
        new ShapeRenderer { Fill = sun, Outline = ink, OutlineWidth = 4 },
    };
}
