public partial class UIArtifactUpgradePopup
{
    /// <summary>
    /// The number of rows for extras. Refresh fills them from the front and gives null to those
    /// left over, so an extra beyond the fourth would not be shown.
    /// </summary>
    const int MostExtras = 4;
    /// <summary>
    /// Widths of the two strips. With an offset of 34 at each side they take 988 of the panel's
    /// 1020 and leave 32 between them.
    /// </summary>
    const float Left = 450, Right = 470;

    /// <summary>
    /// The order of building matters. Stone creates mainStatToggler, which Tries then uses, and
    /// Tries creates artifactUpgradeOption, whose toggler the stop button fills. The stop button
    /// sits beside Controls and not inside it, because canvasGroup takes the input from everything
    /// within.
    /// </summary>
    protected override SceneObject[] Layout() =>
    [
        Look.Shade(),
        new SceneObject("Panel", Place.Center(1020, 566).Offset(0, -28))
        {
            Look.Panel(),
            new SceneObject("Controls", Place.Fill)
            {
                new CanvasGroup().As(out canvasGroup),
                Look.Header(LocalizeKey.Localize_ArtifactUpgrade_Name),
                Stone(),
                Tries(),
                Look.Close(OnClosePopup),
            },
            // Can be touched while nothing else can.
            Look.QuietButton(MainPlace.Offset(-34, 30), LocalizeKey.Localize_ArtifactUpgrade_9, OnBtnCancelUpGrade).Named("Stop").ShownBy(out artifactUpgradeOption.toggleGrading),
        },
    ];

    /// <summary>
    /// Start and Once share this place, and toggleSequence shows one or the other. Stop repeats the
    /// offset of 34 and the bottom inset of 30 of the Tries strip, so that it lands on the same
    /// spot from the panel.
    /// </summary>
    static Place MainPlace => Place.BottomRight(240, 88);

    /// <summary>
    /// The left half: the stone with its animation, the main stat, the chance and the sell button.
    /// The star has to be built before the arrow and the next value, as it creates the toggler that
    /// hides them at the highest level.
    /// </summary>
    SceneObject Stone()
    {
        var show = new UpgradeShow();
        // Creates the info, the animator and the clips, which are still null before this call.
        var stage = show.Layout();
        (uiArtifactInfo, anim, successClip, failClip) = (show.info, show.anim, show.success, show.fail);
        return new SceneObject("Stone", Place.LeftStrip(Left).Inset(0, 96, 0, 30).Offset(34, 0))
        {
            stage,
            new SceneObject("MainStat", Place.TopStrip(84).Offset(0, -150))
            {
                Look.Well(),
                Look.Title(Place.TopLeft(110, 44).Offset(16, -6), align: Align.Left, color: Look.SoftText).As(out textMainStatName),
                new SceneObject("Values", Place.TopStrip(44).Inset(120, 0, 16, 0).Offset(0, -6))
                {
                    new RowLayout { Spacing = 14, Align = Align.Right, Widths = Sizing.Preferred },
                    new SceneObject("Highest", Place.Left(34, 44)) { Look.Icon(Place.Fill, "Star") }.Wide(34).ShownBy(out mainStatToggler),
                    Look.Title(Place.Left(0, 44)).As(out textCurMainStatValue),
                    new SceneObject("Arrow", Place.Left(30, 44)) { UICreatureGrowthNavPanelAscend.Arrow(26) }.Wide(30).HiddenBy(mainStatToggler),
                    Look.Title(Place.Left(0, 44), color: Look.GoodText).As(out textNextMainStat).HiddenBy(mainStatToggler),
                },
                Look.Caption(Place.BottomStrip(28).Inset(16, 0).Offset(0, 8), align: Align.Right).As(out textMaxStat),
            },
            Look.Body(Place.TopStrip(58).Offset(0, -238), color: Look.GoodText).As(out textUpgradeNotice),
            Look.Number(Place.TopStrip(32).Offset(0, -298)).As(out textUpgradeChance),
            StoneQuestion.Earned(LocalizeKey.Localize_ArtifactUpgrade_11, out uiPriceSell, OnBtnSell, Place.BottomLeft(200, 88)).Named("Sell"),
        };
    }

    /// <summary>
    /// The right half. Below and MaxLevel fill the same area: mainStatToggler hides the first at
    /// the highest level, and Refresh turns the second on. The extras lie outside both and stay
    /// visible.
    /// </summary>
    SceneObject Tries()
    {
        var extras = new SceneObject("Extras", Place.TopStrip(170)) { new ColumnLayout { Spacing = 6 }, Look.Elements(MostExtras, out bonusStatsa) };
        // Built ahead of the strip so that it can be named again after it. It begins switched off,
        // like the choice of goals it belongs to.
        var start = Look.MainButton(MainPlace, LocalizeKey.Localize_ArtifactUpgrade_Name, OnBtnUpgrade).Named("Start").PaleUntil(out toggleCanRun).SwitchedOff();
        var tries = new SceneObject("Tries", Place.RightStrip(Right).Inset(0, 96, 0, 30).Offset(-34, 0))
        {
            extras,
            new SceneObject("Below", Place.Fill.Inset(0, 180, 0, 0))
            {
                CheckBox(Place.TopStrip(44)),
                new SceneObject("Run", Place.TopStrip(94).Offset(0, -50)) { Look.Element(Place.Fill, out artifactUpgradeOption) }.ShownBy(out toggleSequence),
                Look.QuietButton(Place.BottomLeft(214, 88), LocalizeKey.Localize_ArtifactUpgrade_4, OnBtnSequenceUpgrade).Named("Run"),
                StoneQuestion.Paid(LocalizeKey.Localize_ArtifactUpgrade_3, out uiPriceUpgrade, OnBtnUpgradeOnce, MainPlace).Named("Once").Marked("Button_TryUpgrade").HiddenBy(toggleSequence),
                start,
            }.HiddenBy(mainStatToggler),
            new SceneObject("MaxLevel", Place.Fill.Inset(0, 180, 0, 0)) { Look.Well(), Look.Title(Place.Fill.Inset(20), LocalizeKey.Localize_ArtifactUpgrade_10) }.As(out objMaxLevel),
        };
        // Possible only now, since toggleSequence is created while the strip is built. From here
        // on the start button comes and goes with the row of goals, in exchange for the single
        // try.
        toggleSequence.AddGroup(start);
        return tries;
    }

    /// <summary>
    /// The clear image spans the whole row, while the box picture takes no pointer, so the label's
    /// area belongs to the toggle as well.
    /// </summary>
    SceneObject CheckBox(Place place) => new("Instant", place)
    {
        new Image { Tint = Color.Clear },
        (instantUpgrade = new Toggle { Changed = OnValueChange }),
        new SceneObject("Box", Place.Left(44, 44)) { new Image { Sprite = Look.Art("Field"), TakesPointer = false } },
        Look.Tick(Place.Left(32, 32).Offset(6, 2)).Named("Mark"),
        Look.Body(Place.Fill.Inset(56, 0, 0, 0), LocalizeKey.Localize_ArtifactUpgrade_8, Align.Left),
    };
}
