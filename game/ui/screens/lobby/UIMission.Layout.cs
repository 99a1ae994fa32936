public partial class UIMission
{
    /// <summary>
    /// Does not call the inherited Layout, so the click on OnMenuOpen and toggleUnlock are set up
    /// here.
    /// </summary>
    public override SceneObject Layout()
    {
        // Cover and badge are made first, because they are children of the tree and also the group
        // of the toggler at its end.
        var cover = Look.Lock(Place.TopRight(36, 40).Offset(6, 8));
        var badge = Look.Badge(BadgeType.Mission).SwitchedOff();
        return new SceneObject(nameof(UIMission), Place.TopLeft(290, 104).Offset(16, -180).AboutMiddle)
        {
            this,
            Look.Cell(),
            new ButtonEx { Clicked = OnMenuOpen },
            new SceneObject("Shine", Place.Fill) { Look.ChosenCell(), new CanvasGroup { BlocksPointer = false }, new ClipPlayer { Unscaled = true, Default = Shine() } }.As(out goUnlockObject),
            Look.Caption(Place.TopStrip(56).Inset(18, 0).Offset(0, -8), align: Align.Left, color: Look.Text).As(out textDesc),
            Look.Gauge(Place.BottomStrip(26).Inset(16, 0).Offset(0, 14), Look.Good).As("Fill", out imageProgress).As("Outlined", out textProgress),
            Done().As(out goComplete),
            AllDone().As(out goAllMissionCompleted),
            cover,
            badge,
            new ActiveToggler { _exclusive = badge, _group = [cover, badge] }.As(out toggleUnlock),
        };
    }

    /// <summary>Over the bar; pale until the reward can be taken.</summary>
    SceneObject Done()
    {
        // Held in a variable because UILockContent needs the same object that is shown as a child.
        // m_Key is read while the tree is built, so it has to be set before Layout runs, as
        // UILobby does in the initializer.
        var pale = new SceneObject("Pale", Place.Fill) { new Image { Sprite = Look.Art("GaugeFill"), Tint = Color.White.WithAlpha(0.6f), TakesPointer = false } };
        return new SceneObject("Done", Place.BottomStrip(32).Inset(12, 0).Offset(0, 11))
        {
            new Image { Sprite = Look.Art("GaugeFill"), Tint = Look.Accent, TakesPointer = false },
            Look.Outlined(Place.Fill.Inset(8, 0, 8, 2), LocalizeKey.Localize_Mission_Done, size: 20),
            pale,
            new UILockContent { m_Key = m_Key, m_LockObject = pale },
        }.SwitchedOff();
    }

    /// <summary>In place of a mission.</summary>
    static SceneObject AllDone() => new SceneObject("AllDone", Place.Fill)
    {
        Look.Cell(),
        Look.Icon(Place.Left(60, 60).Offset(16, 2), "Quest_Crown"),
        Look.Number(Place.Fill.Inset(88, 0, 14, 4), LocalizeKey.Localize_Mission_AllDone, Align.Left),
    }.SwitchedOff();

    /// <summary>
    /// The frame stays at full strength until 0.6 and has faded out at 1.2. The clip changes
    /// nothing but the alpha, for which Shine carries its own CanvasGroup; that group also lets
    /// touches through to the button.
    /// </summary>
    static Clip Shine() => new Clip("Shine").Alpha((0, 1), (0.6f, 1), (1.2f, 0));
}
