/// <summary>
/// Sums up a finished or stopped series of battles: battles fought, energy, gold, gems, XP, the
/// team's gains and the rewards. Initialize takes the series from Logic.MultiBattle and keeps the
/// reference, then collects the creatures' gains and fills the screen through Refresh. Refresh
/// reads the sums and rewards anew but shows the creatures as they were collected. Release clears
/// the series, so its numbers have to be read before that.
/// </summary>
public class UIBattleMultiBattleCompletePopupParam;

/// <summary>What a series of battles has brought.</summary>
public class UIBattleMultiBattleCompletePopup : BaseUIPopup<UIBattleMultiBattleCompletePopupParam>
{
    public UIText textBattlesComplete;
    public UIText textEnergyUsed;
    public UIText textGoldEarned;
    public UIText textGemsUsed;
    public UIText textXpEarned;
    public UIBattleMultiBattleCompleteCreatureElement[] uiCreatureElements;
    public UIItemElement[] uiRewardElements;

    readonly List<UIBattleMultiBattleCompleteCreatureElement.UIData> m_CreatureDatas = [];
    /// <summary>
    /// The grid that holds the reward boxes. Layout sets it, and MakeRoom adds further boxes to it.
    /// </summary>
    SceneObject rewards;

    /// <summary>It stays here when the rules have ended it.</summary>
    public MultiBattleData MultiBattle { get; private set; }

    public override void Initialize()
    {
        base.Initialize();
        MultiBattle = Logic.MultiBattle.GetMultiBattle();
        CollectCreatures();
        Refresh();
    }

    public override void Release()
    {
        base.Release();
        // There may be no series at all, as GetMultiBattle can return null.
        MultiBattle?.Clear();
    }

    public override void Refresh()
    {
        base.Refresh();
        // Without a series the texts and boxes stay as they are.
        if (MultiBattle is not { } series) return;
        textBattlesComplete.text = $"<color=#00FFFF>{series.CurrentAttempt}</color>/{series.TargetCount}";
        // Worked out, not recorded: 4 battles at a price of 6 show 24. The price depends on
        // whether the series is a super raid.
        textEnergyUsed.text = (series.CurrentAttempt * series.PvEStageData.GetEnterPrice(series.SuperRaid).price).ToString();
        textGoldEarned.text = series.TotalEarnedGold.ToString();
        textGemsUsed.text = series.TotalUsedGem.ToString();
        textXpEarned.text = Localize.Format(LocalizeKey.Localize_MultiBattle_EarnedXp, series.TotalEarnedXp);
        UIUtility.ActivateElements(uiCreatureElements, m_CreatureDatas, static (_, element, creature) => element.Initialize(creature));
        // Has to come before the rewards are handed to the boxes, so that there is a box for each
        // of them.
        MakeRoom(series.GetRewardDatas().Count);
        UIUtility.ActivateElements(uiRewardElements, series.GetRewardDatas(), static (_, element, reward) => element.Initialize(reward));
    }

    /// <summary>Each box stands for itself, so a long series brings many.</summary>
    void MakeRoom(int count)
    {
        // Layout makes 10 boxes. For 14 rewards 4 more are made, and later calls with 14 or fewer
        // return here; boxes are never taken away.
        if (count <= uiRewardElements.Length) return;
        var items = Look.Elements<UIItemElement>(count - uiRewardElements.Length, out var more);
        // The new boxes must go into the grid to be laid out and into the array to be filled. Both
        // get them at the end, which keeps the order on the screen equal to that of the rewards.
        foreach (var item in items) rewards.Add(item);
        uiRewardElements = [.. uiRewardElements, .. more];
    }

    void CollectCreatures()
    {
        // Cleared first, so that a second Initialize doesn't list the creatures twice.
        m_CreatureDatas.Clear();
        if (MultiBattle is null) return;
        foreach (var (guid, creature) in MultiBattle.GetCreatureInfos())
            if (creature.TotalXp > 0 || creature.StartLevel < creature.CurrentLevel) m_CreatureDatas.Add(new(guid, creature.TotalXp, creature.StartLevel, creature.CurrentLevel));
        // The plain XP list is used only if the series has no creature infos whatsoever. If there
        // are infos but none shows a gain, the list stays empty on purpose of this check.
        if (MultiBattle.GetCreatureInfos().Count > 0) return;
        foreach (var (guid, xp) in MultiBattle.GetXps()) m_CreatureDatas.Add(new(guid, xp));
    }

    protected override SceneObject[] Layout() =>
    [
        Look.Shade(),
        Look.Screen(1080, LocalizeKey.Localize_MultiBattle_Name_Complete, OnClosePopup,
            new SceneObject("Sums", Place.TopStrip(96).Inset(30, 0).Offset(0, -92))
            {
                new RowLayout { Spacing = 12, Widths = Sizing.Fill, Heights = Sizing.Fill },
                Sum(LocalizeKey.Localize_MultiBattle_BattleCompleteCount, out textBattlesComplete, isDark: true),
                Sum(LocalizeKey.Localize_MultiBattle_UsedEnergy, out textEnergyUsed),
                Sum(LocalizeKey.Localize_MultiBattle_EarnedGold, out textGoldEarned),
                Sum(LocalizeKey.Localize_MultiBattle_UsedGem, out textGemsUsed),
                Sum(LocalizeKey.Localize_MultiBattle_SelectedCreature, out textXpEarned),
            },
            new SceneObject("Team", Place.TopStrip(178).Inset(30, 0).Offset(0, -200)) { new RowLayout { Spacing = 14, Align = Align.Center }, Look.Elements(FormationData.MAX_SLOT, out uiCreatureElements) },
            Look.Scroll(Place.Fill.Inset(30, 390, 30, 24), new SceneObject("Rewards", Place.TopStrip(0))
            {
                new FitContent { Width = false },
                new GridLayout { CellSize = new Vector2(88, 92), Spacing = new Vector2(8, 8) },
                Look.Elements(10, out uiRewardElements),
            }.As(out rewards))),
    ];

    /// <summary>
    /// The size is 0 by 0 because the row layout around it fills width and height. The key serves
    /// both as the object's name and as its caption.
    /// </summary>
    static SceneObject Sum(string key, out UIText value, bool isDark = false) => new(key, Place.Left(0, 0))
    {
        isDark ? Look.Slot() : Look.Cell(),
        Look.Caption(Place.TopStrip(34).Inset(8, 0).Offset(0, -8), key, color: isDark ? Look.LightText : Look.SoftText),
        Look.Number(Place.BottomStrip(44).Inset(8, 0).Offset(0, 8), color: isDark ? Look.LightText : null).As(out value),
    };
}
