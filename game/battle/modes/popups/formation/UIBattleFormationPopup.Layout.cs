public partial class UIBattleFormationPopup
{
    /// <summary>
    /// The height serves the bench and the lower edge of Field, so changing it moves both. The
    /// width belongs to the collection view, which shares the panel with the strip at the side.
    /// </summary>
    const float BenchHeight = 306, SideWidth = UIFormationCreatureCollectionView.SideWidth;

    /// <summary>
    /// Added to a slot's place to get the middle of the hand. The hand is 72 high, so with its
    /// middle 26 below the slot, the slot lies 36 - 26 = 10 under its upper edge.
    /// </summary>
    static readonly Vector2 fingertip = new(4, -26);

    /// <summary>The battlefield between the top bar and the bench.</summary>
    static Place Field => Place.Fill.Inset(0, 92, 0, BenchHeight + 8);

    protected override SceneObject[] Layout()
    {
        // The arrays have to exist before the tree is built, because its out arguments write
        // straight into their elements. RefreshPlayers counts on the player at 0 and the opponent
        // at 1.
        uiPlayerStatuses = new UIBattleFormationPlayerStatus[2];
        imageBackground = new Image[1];
        return
        [
            // It reaches beyond the edges of every window.
            new SceneObject("View", Place.Center(2016, 1152).Offset(0, 96)) { new Image { NeedsSprite = true }.As(out imageBackground[0]) },
            new SceneObject("Field", Field)
            {
                new SceneObject("Versus", Place.Center(130, 104).Offset(0, 8)) { new Image { Sprite = Look.Art("Versus"), KeepsShape = true, TakesPointer = false } },
                Status(Player.User, -1, out uiPlayerStatuses[0]),
                Status(Player.Computer, 1, out uiPlayerStatuses[1]),
                Look.Element(Place.Center(0, 0), out uiFormation),
                new SceneObject("BossGuide", Place.Bottom(200, 54).Offset(0, 16)) { Look.QuietButton(Place.Fill, LocalizeKey.Localize_Common_BossGuide, OnBossGuideClick) }.As(out goBossGuide),
                DragGuide(),
                new SceneObject("Leave", Place.TopRight(56, 56).Offset(-16, -4)) { Look.Close(OnExitClick) },
            },
            Look.Outlined(Place.TopLeft(620, 44).Offset(26, -22), align: Align.Left, size: 30).As(out textStage),
            Bench(),
        ];
    }

    /// <summary>
    /// The side only decides the place, 528 to the left for -1 and to the right for 1. The player
    /// is set here because Initialuze reads it later to mirror the opponent's figure.
    /// </summary>
    static SceneObject Status(Player player, int side, out UIBattleFormationPlayerStatus status)
    {
        var part = Look.Element(Place.Center(190, 230).Offset(side * 528, -18), out status);
        status.player = player;
        return part;
    }

    /// <summary>
    /// The strip at the side is 306 - 84 - 24 = 198 high. Two switches of 52 with 4 between them
    /// take 108 and the start button 78, which leaves 12. Initialize hides both switches outside
    /// dungeons, and the start button keeps its place at the bottom.
    /// </summary>
    SceneObject Bench() => new("Panel", Place.Bottom(1244, BenchHeight).Offset(0, 10))
    {
        Look.Panel(),
        new SceneObject("Side", Place.RightStrip(SideWidth).Inset(0, 84, 0, 24).Offset(-22, 0))
        {
            new SceneObject("MultiBattle", Place.TopStrip(52))
            {
                // The button fills the row, and name, count and lock lie over it. The lock is only
                // a sign: the click still arrives, and OnMultiBattleClick tells why a series can't
                // start.
                Look.QuietButton(Place.Fill, clicked: OnMultiBattleClick).Named("Repeat"),
                Look.Number(Place.Fill.Inset(18, 3, 130, 9), LocalizeKey.Localize_Common_MultiBattle, Align.Left),
                Look.Caption(Place.RightStrip(100).Inset(0, 3, 0, 9).Offset(-30, 0), align: Align.Right).As(out textMultiBattleCount),
                Look.Lock(Place.TopRight(34, 38).Offset(8, 8)).As(out goDisableMultiBattle),
            }.As(out goMultiBattle),
            new SceneObject("SuperRaid", Place.TopStrip(52).Offset(0, -56))
            {
                Look.QuietButton(Place.Fill.Inset(0, 0, 58, 0), clicked: OnSuperRaidClick).Named("SuperRaidSwitch"),
                new SceneObject("On", Place.Fill.Inset(0, 0, 58, 0)) { new Image { Sprite = Look.Art("ButtonMain"), TakesPointer = false } }.ShownBy(out toggleSuperRaid),
                Look.Number(Place.Fill.Inset(12, 3, 70, 9), LocalizeKey.Localize_Common_SuperRaid),
                Look.QuietButton(Place.Right(52, 52), "?", OnSuperRaidInfoClick).Named("SuperRaidInfo"),
            }.As(out goSuperRaid),
            Start(),
        },
        Look.Element(Place.Fill.Inset(22, 22, 22, 24), out collection),
    };

    /// <summary>
    /// Returns the button and sets uiStartButton on the way, through which RefreshStart shows the
    /// price.
    /// </summary>
    SceneObject Start()
    {
        var button = Look.MainButton(Place.BottomStrip(78), clicked: OnStartButtonClick).Named("Start").Marked("Button_Start");
        // The text is built first, because icon, amount and price come out of it and are needed
        // for the UIPrice below.
        button.Add(new SceneObject("Text", Place.Fill.Inset(16, 4, 16, 12))
        {
            new RowLayout { Spacing = 12, Align = Align.Center, Widths = Sizing.Preferred },
            Look.Title(Place.Left(0, 44), LocalizeKey.Localize_Common_Battle),
            new SceneObject("Price", Place.Left(0, 44))
            {
                new RowLayout { Spacing = 4, Align = Align.Center, Widths = Sizing.Preferred },
                Look.Icon(Place.Left(36, 36)).Wide(36).As(out Image icon),
                Look.Number(Place.Left(0, 40)).As(out UIText amount),
            }.As(out SceneObject price),
        });
        // The inner Add runs first and gives back the UIPrice, which the UIPriceButton then holds.
        // goAmount is the object around icon and amount, so the two can be switched as one while
        // the title stays.
        uiStartButton = button.Add(new UIPriceButton { uiPrice = button.Add(new UIPrice { imageIcon = icon, textAmount = amount, goAmount = price, imageButton = button.Get<Image>(), hideFree = true }) });
        return button;
    }

    /// <summary>A hand shows the way from one place to the other.</summary>
    SceneObject DragGuide()
    {
        // Its fingertip, not its middle, is where it points.
        var (from, to) = (UIFormation.PlaceOf(TutoImpl_FormationDragGuide.Source) + fingertip, UIFormation.PlaceOf(TutoImpl_FormationDragGuide.Destination) + fingertip);
        // One round lasts 1.5 seconds. The hand shrinks from 1.2 to 1 until 0.3, as if pressing,
        // moves until 1.1, and has grown back by 1.3, as if letting go. It rests there until the
        // loop begins again. Both places come from the tutorial's own slots, so the hand follows
        // if those change.
        return new SceneObject("DragGuide", Place.Center(0, 0))
        {
            new SceneObject("Hand", Place.Center(64, 72)) { new Image { Sprite = Look.Art("Hand"), TakesPointer = false } },
            new ClipPlayer
            {
                Unscaled = true,
                Default = new Clip("Drag") { Wrap = Wrap.Loop }.Child("Hand").Position((0, from.X, from.Y), (0.3f, from.X, from.Y), (1.1f, to.X, to.Y), (1.5f, to.X, to.Y)).Scale((0, 1.2f), (0.3f, 1), (1.1f, 1), (1.3f, 1.2f), (1.5f, 1.2f)),
            },
        }.SwitchedOff().As(out goDragGuide);
    }
}
