public partial class UIBattleResultPopup
{
    /// <summary>
    /// One reward element is built for each of these in advance, and Initialize fills them from
    /// BattleResult.RewardDatas. The row has no element for an eighth reward.
    /// </summary>
    const int MostRewards = 7;

    protected override SceneObject[] Layout()
    {
        // Victory starts switched off and Defeat on. Which of them shows is settled when
        // Initialize passes IsVictory to toggleResultWin, which holds both as its group.
        var win = Ribbon("Victory", LocalizeKey.Localize_Common_BattleResult_Win, middle: 2).SwitchedOff();
        var lose = Ribbon("Defeat", LocalizeKey.Localize_Common_BattleResult_Lose, middle: -20);
        // The elements are evaluated from top to bottom, so Triumph() has to stay above the
        // ribbons: its ShownBy hands out triumph, which the toggler there takes as its child. That
        // ties light and paper to the same switch as the Victory ribbon.
        return
        [
            Look.Shade(),
            Triumph().ShownBy(out var triumph),
            new SceneObject("Panel", Place.Center(1108, 466).Offset(0, 0))
            {
                Look.Panel(),
                Look.Title(Place.TopStrip(40).Inset(250, 0).Offset(0, -50)).As(out textStageName),
                Times(),
                new SceneObject("Creatures", Place.TopStrip(232).Inset(25, 0).Offset(0, -98)) { new RowLayout { Spacing = 12, Align = Align.Center }, Look.Elements(FormationData.MAX_SLOT, out uiBattleResultElements) },
                Rewards(),
            },
            new SceneObject("Ribbons", Place.Center(0, 0).Offset(0, 250))
            {
                new ActiveToggler { _group = [win, lose], _exclusive = win, _child = [triumph] }.As(out toggleResultWin),
                new ClipPlayer { Unscaled = true, Default = Stamp() },
                lose,
                win,
            },
            Ways(),
        ];
    }

    static SceneObject Ribbon(string drawing, string text, float middle) => new(drawing, Place.Center(0, 0))
    {
        new SceneObject("Drawing", Place.Center(620, 190)) { new Image { Sprite = Look.Art(drawing), TakesPointer = false } },
        Look.Outlined(Place.Center(420, 76).Offset(0, middle), text, size: 54),
    };

    /// <summary>Falls onto the panel.</summary>
    static Clip Stamp() => new Clip("Stamp").Ease(Ease.InQuad).Scale((0, 2.4f), (0.22f, 0.94f), (0.3f, 1.06f), (0.38f, 1));

    SceneObject Times()
    {
        // The whole line is kept in goBestTime, so RefreshTimes can hide caption and value
        // together. It sits 24 below the clear time (-66 against -42), and hiding it leaves the
        // other where it is.
        var best = new SceneObject("Best", Place.TopRight(220, 28).Offset(-26, -66)) { Pair(LocalizeKey.Localize_Common_BattleResult_BestTime, out textBestTime) }.As(out goBestTime);
        return new SceneObject("Times", Place.Fill)
        {
            new SceneObject("Time", Place.TopRight(220, 28).Offset(-26, -42)) { Pair(LocalizeKey.Localize_Common_BattleResult_Time, out textClearTime) },
            best,
        };
    }

    /// <summary>
    /// Both parts start 0 wide and get their width from the row, which is aligned to the right, so
    /// a longer time grows to the left and the right edge stays even.
    /// </summary>
    static SceneObject Pair(string name, out UIText value) => new("Pair", Place.Fill)
    {
        new RowLayout { Spacing = 10, Align = Align.Right, Widths = Sizing.Preferred },
        Look.Caption(Place.Left(0, 28), name),
        Look.Number(Place.Left(0, 28)).As(out value),
    };

    /// <summary>
    /// The space between is shared by the items and the text for no reward, which Refresh shows
    /// only when RewardDatas is empty. The insets keep 140 free for the caption, 130 wide, and 110
    /// for the button, 76 wide.
    /// </summary>
    SceneObject Rewards() => new("Rewards", Place.BottomStrip(112).Inset(32, 0).Offset(0, 16))
    {
        Look.Number(Place.Left(130, 60), LocalizeKey.Localize_Common_BattleResult_Rewards, Align.Left),
        Look.Body(Place.Fill.Inset(140, 0), LocalizeKey.Localize_Common_NoReward, color: Look.SoftText).As(out goNoReward),
        new SceneObject("Items", Place.Fill.Inset(140, 0, 110, 0)) { new RowLayout { Spacing = 10, Align = Align.Left }, Look.Elements(MostRewards, out uiRewardElements) },
        Look.IconButton(Place.Right(76, 76), "Img_Icon_Stat_Atk", OnClickDetails),
    };

    /// <summary>Where to go from here.</summary>
    SceneObject Ways() => new("Ways", Place.Bottom(1200, 76).Offset(0, 24))
    {
        new RowLayout { Spacing = 16, Align = Align.Center, Widths = Sizing.Preferred },
        Group(
            Look.Element(Place.Left(160, 46), out uiCurrencyElement).Wide(160),
            Way(LocalizeKey.Localize_Common_EditTeam, out buttonEditTeam, costs: true),
            Way(LocalizeKey.Localize_Common_Replay, out buttonReplay, costs: true),
            Way(LocalizeKey.Localize_Common_NextStage, out buttonNextStage, costs: true)).ShownBy(out toggleDungeon),
        Group(Way(LocalizeKey.Localize_Common_Retry, out buttonFieldReplay, costs: false)).ShownBy(out toggleField),
        Look.MainButton(Place.Left(220, 76), LocalizeKey.Localize_Common_Confirm, OnClickClose).Wide(220),
    };

    /// <summary>
    /// Puts buttons under one object, so that a single toggler can show or hide them together.
    /// Confirm stands outside both groups and stays, whichever mode was played.
    /// </summary>
    static SceneObject Group(params SceneObject[] ways) => new("Group", Place.Left(0, 76)) { new RowLayout { Spacing = 16, Align = Align.Left, Widths = Sizing.Preferred }, ways };

    /// <summary>
    /// The button is handed out for RefreshButtons to give it a price and a click handler; nothing
    /// is bound to it here.
    /// </summary>
    static SceneObject Way(string name, out PurchaseButton button, bool costs)
    {
        button = new PurchaseButton();
        var text = new SceneObject("Text", Place.Fill.Inset(14, 4, 14, 12)) { new RowLayout { Spacing = 6, Align = Align.Center, Widths = Sizing.Preferred }, Look.Number(Place.Left(0, 40), name) };
        var way = new SceneObject(name, Place.Left(230, 76).AboutMiddle) { new Image { Sprite = Look.Art("ButtonQuiet") }, button, text }.Wide(costs ? 250 : 220);
        // A way without costs ends here with its name alone, and no UIPrice is made for it.
        if (!costs) return way;
        // Icon and amount are added after the name, so the row sets them behind it. Both are
        // needed as variables for the UIPrice below.
        text.Add(Look.Icon(Place.Left(32, 32)).Wide(32).As(out Image icon));
        text.Add(Look.Number(Place.Left(0, 40)).As(out UIText amount));
        // The Image is the button's own background. It can be fetched because it was added when
        // way was built.
        button.uiPrice = way.Add(new UIPrice { imageIcon = icon, textAmount = amount, imageButton = way.Get<Image>() });
        return way;
    }

    /// <summary>Light and paper for the winners, behind the panel.</summary>
    static SceneObject Triumph() => new("Triumph", Place.Fill)
    {
        new SceneObject("Rays", Place.Center(1500, 1500).Offset(0, 240))
        {
            new Image { Sprite = Look.Art("Rays"), Tint = Look.Accent.WithAlpha(0.5f), TakesPointer = false },
            new ClipPlayer { Unscaled = true, Default = new Clip("Turn") { Wrap = Wrap.Loop }.Ease(Ease.Linear).Rotation((0, 0), (24, 360)) },
        },
        new[] { Look.Accent, Look.Bad, Look.Calm, Look.Good }.Select(static color => new SceneObject("Paper", Place.Top(0, 0).Offset(0, 30)) { Paper(color) }),
    };

    /// <summary>
    /// Each of the four colours gets its own renderer. At 5 pieces a second, living 3 to 4.5
    /// seconds, between 15 and about 22 of a colour are in the air once the first burst of 14 is
    /// gone. The last colour is transparent, so pieces fade out instead of vanishing.
    /// </summary>
    static ParticleRenderer Paper(Color color) => new()
    {
        Sprite = Look.Art("Bit_Chip"),
        Bursts = { new(0.2f, 14) },
        Rate = 5,
        SourceSize = new Vector2(1280, 20),
        SourceIsRound = false,
        Life = (3, 4.5f),
        Speed = (20, 120),
        Direction = (200, 340),
        Gravity = new Vector2(0, -70),
        Drag = 0.3f,
        Size = (14, 26),
        Turn = (0, 360),
        Spin = (-260, 260),
        ColorOverLife = [color, color, color.WithAlpha(0)],
        Unscaled = true,
    };
}
