public partial class UIBattleCommonView : IWidget
{
    /// <summary>
    /// Makes the parts that OnInitialize, OnEnter and OnRefresh call without a null check, so it
    /// has to run before them. The toggles for auto and cut-in are filled on the way, inside
    /// Functions.
    /// </summary>
    public SceneObject Layout() => new(nameof(UIBattleCommonView), Place.Fill)
    {
        this,
        (uiPlayerStatus = new UIBattlePlayerStatus()).Layout(),
        Functions(uiBattleFunction = new UIBattleFunction()),
        (uiBattleMultiBattleProgress = new UIBattleMultiBattleProgress()).Layout(),
        (uiBattleSkillActivationSequence = new UIBattleSkillActivationSequence()).Layout(),
    };

    /// <summary>How long the battle has taken, at the top.</summary>
    public static SceneObject Clock() => new("Clock", Place.Top(150, 48).Offset(0, -14))
    {
        Look.Slot(),
        Look.Icon(Place.Left(42, 42).Offset(-6, 2), "Img_Icon_Time"),
        new SceneObject("Time", Place.Fill.Inset(34, 2, 12, 4)) { new Label { Size = 27, Bold = true, Wraps = false } },
    };

    /// <summary>Where one is, and against whom.</summary>
    public static SceneObject StageName() => Look.Outlined(Place.TopLeft(500, 40).Offset(24, -18), align: Align.Left);

    /// <summary>
    /// Each button gets an event name as its message, and the faces fill the fields that are
    /// refreshed later: the two togglers of this view, and the label for the speed in function.
    /// </summary>
    SceneObject Functions(UIBattleFunction function)
    {
        // Made ahead of the tree because two places need the same object: the toggler switches it,
        // and the auto button carries it. It starts switched off, so no lock shows until the
        // toggler says so.
        var locked = Look.Icon(Place.BottomRight(30, 30).Offset(4, -2), "Lock").SwitchedOff();
        function.toggleForceAuto = new ActiveToggler { _group = [locked] };
        return new SceneObject("Functions", Place.TopRight(310, 70).Offset(-16, -12))
        {
            function,
            function.toggleForceAuto,
            new RowLayout { Spacing = 10, Align = Align.Right },
            Function(EventName.BattleFunction.SkillVFX, Face("Battle_CutIn", out toggleSkillVFX)),
            Function(EventName.BattleFunction.Auto, Face("Battle_Auto", out toggleAuto), locked),
            Function(EventName.BattleFunction.Timescale, Look.Outlined(Place.Fill.Inset(4, 2, 4, 9), size: 28).As(out function.textTimeScale)),
            Function(EventName.BattleFunction.Pause, Look.Icon(inside, "Battle_Pause")),
        };
    }

    /// <summary>
    /// Shared by the pause icon and the toggled faces, so that they sit alike on their buttons.
    /// </summary>
    static readonly Place inside = Place.Fill.Inset(10, 8, 10, 15);

    /// <summary>
    /// The message is both the name of the object and what the button sends, so changing it changes
    /// both. A button may have several faces, as the auto button has its icon and the lock.
    /// </summary>
    static SceneObject Function(string message, params SceneObject[] face) => new(message, Place.Left(70, 70).AboutMiddle)
    {
        new Image { Sprite = Look.Art("ButtonQuiet") },
        new ButtonEx { msg = message },
        face,
    };

    /// <summary>In colour while it is on.</summary>
    static SceneObject Face(string icon, out ActiveToggler toggle)
    {
        // The same icon twice, one in colour and one grey. They start as for a toggle that is off,
        // until OnRefresh sets the real state.
        var (on, off) = (Look.Icon(Place.Fill, icon).SwitchedOff(), Look.Icon(Place.Fill, icon));
        // The grey look comes from the material and the lower alpha, so no second picture is
        // needed for the off state.
        off.Get<Image>().Material = ResourceManager.UIGrayscale;
        off.Get<Image>().Tint = Color.White.WithAlpha(0.55f);
        toggle = new ActiveToggler { _group = [on, off], _exclusive = on };
        return new SceneObject("Face", inside) { toggle, off, on };
    }
}
