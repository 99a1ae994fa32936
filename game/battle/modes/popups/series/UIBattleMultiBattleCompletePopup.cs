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
        MultiBattle?.Clear();
    }

    public override void Refresh()
    {
        base.Refresh();
        if (MultiBattle is not { } series) return;
        textBattlesComplete.text = $"<color=#00FFFF>{series.CurrentAttempt}</color>/{series.TargetCount}";
        textEnergyUsed.text = (series.CurrentAttempt * series.PvEStageData.GetEnterPrice(series.SuperRaid).price).ToString();
        textGoldEarned.text = series.TotalEarnedGold.ToString();
        textGemsUsed.text = series.TotalUsedGem.ToString();
        textXpEarned.text = Localize.Format(LocalizeKey.Localize_MultiBattle_EarnedXp, series.TotalEarnedXp);
        UIUtility.ActivateElements(uiCreatureElements, m_CreatureDatas, static (_, element, creature) => element.Initialize(creature));
        MakeRoom(series.GetRewardDatas().Count);
        UIUtility.ActivateElements(uiRewardElements, series.GetRewardDatas(), static (_, element, reward) => element.Initialize(reward));
    }

    /// <summary>Each box stands for itself, so a long series brings many.</summary>
    void MakeRoom(int count)
    {
        if (count <= uiRewardElements.Length) return;
        var items = Look.Elements<UIItemElement>(count - uiRewardElements.Length, out var more);
        foreach (var item in items) rewards.Add(item);
        uiRewardElements = [.. uiRewardElements, .. more];
    }

    void CollectCreatures()
    {
        m_CreatureDatas.Clear();
        if (MultiBattle is null) return;
        foreach (var (guid, creature) in MultiBattle.GetCreatureInfos())
            if (creature.TotalXp > 0 || creature.StartLevel < creature.CurrentLevel) m_CreatureDatas.Add(new(guid, creature.TotalXp, creature.StartLevel, creature.CurrentLevel));
        if (MultiBattle.GetCreatureInfos().Count > 0) return;
        foreach (var (guid, xp) in MultiBattle.GetXps()) m_CreatureDatas.Add(new(guid, xp));
    }

    protected override SceneObject[] Layout() =>
    [
        Look.Shade(),
        Look.Screen(1080, LocalizeKey.Localize_MultiBattle_Name_Complete, OnClosePopup,
            new SceneObject("Sums", Place.TopStrip(96).Inset(30, 0, 30, 0).Offset(0, -92))
            {
                new RowLayout { Spacing = 12, Widths = Sizing.Fill, Heights = Sizing.Fill },
                Sum(LocalizeKey.Localize_MultiBattle_BattleCompleteCount, out textBattlesComplete, isDark: true),
                Sum(LocalizeKey.Localize_MultiBattle_UsedEnergy, out textEnergyUsed),
                Sum(LocalizeKey.Localize_MultiBattle_EarnedGold, out textGoldEarned),
                Sum(LocalizeKey.Localize_MultiBattle_UsedGem, out textGemsUsed),
                Sum(LocalizeKey.Localize_MultiBattle_SelectedCreature, out textXpEarned),
            },
            new SceneObject("Team", Place.TopStrip(150).Inset(30, 0, 30, 0).Offset(0, -200)) { new RowLayout { Spacing = 14, Align = Align.Center }, Look.Elements(FormationData.MAX_SLOT, out uiCreatureElements) },
            Look.Scroll(Place.Fill.Inset(30, 362, 30, 24), new SceneObject("Rewards", Place.TopStrip(0))
            {
                new FitContent { Width = false },
                new GridLayout { CellSize = new Vector2(88, 92), Spacing = new Vector2(8, 8) },
                Look.Elements(10, out uiRewardElements),
            }.As(out rewards))),
    ];

    static SceneObject Sum(string key, out UIText value, bool isDark = false) => new(key, Place.Left(0, 0))
    {
        isDark ? new Image { Sprite = Look.Art("Slot"), TakesPointer = false } : Look.Cell(),
        Look.Caption(Place.TopStrip(34).Inset(8, 0, 8, 0).Offset(0, -8), key, color: isDark ? Look.LightText : Look.SoftText),
        Look.Number(Place.BottomStrip(44).Inset(8, 0, 8, 0).Offset(0, 8), color: isDark ? Look.LightText : null).As(out value),
    };
}

/// <summary>What it has brought to one of the team.</summary>
public class UIBattleMultiBattleCompleteCreatureElement : UIDataElement<UIBattleMultiBattleCompleteCreatureElement.UIData>, IWidget
{
    public class UIData : BaseData<string>
    {
        public UIData(string key, int xp) : base(key)
        {
            TotalXpEarned = xp;
            StartLevel = EndLevel = CreatureData?.Level.Level ?? 0;
        }

        public UIData(string key, int totalXp, int startLevel, int endLevel) : base(key) => (TotalXpEarned, StartLevel, EndLevel) = (totalXp, startLevel, endLevel);

        public int TotalXpEarned { get; }
        public int StartLevel { get; }
        public int EndLevel { get; }
        public int LevelUps => EndLevel - StartLevel;
        public CreatureData CreatureData => User.Creature.GetCreatureData(Key);
    }

    public UIText textExp;
    [MayBeMissing] public UIText textLevelUp;
    public Image imageExp;
    public SceneObject goMaxLevel;
    [MayBeMissing] public SceneObject goLevelUp;
    public UICreatureFrameElement uiCreatureFrameElement;

    public override void Initialize(UIData data)
    {
        base.Initialize(data);
        var creature = data.CreatureData;
        uiCreatureFrameElement.Initialize(CreatureShortData.Convert(creature));
        uiCreatureFrameElement.OnRefresh();
        goLevelUp.Active = data.LevelUps > 0;
        textLevelUp.text = data.StartLevel < 1 ? $"Lv.{data.EndLevel}" : $"Lv.{data.StartLevel} → Lv.{data.EndLevel}";
        var isMost = creature.Level.IsMaxLevel();
        goMaxLevel.Active = isMost;
        textExp.SceneObject.Active = !isMost;
        textExp.text = $"+{data.TotalXpEarned} XP";
        imageExp.FillAmount = isMost ? 1 : creature.Level.Exp / GrowthUtility.LevelUp.GetNeedExp(creature, creature.Level.Level);
    }

    public SceneObject Layout() => new(nameof(UIBattleMultiBattleCompleteCreatureElement), Place.Left(184, 150))
    {
        this,
        Look.Element(Place.Top(84, 84), out uiCreatureFrameElement),
        Look.Number(Place.BottomStrip(32).Offset(0, 28)).As(out textExp),
        Look.Number(Place.BottomStrip(32).Offset(0, 28), LocalizeKey.Localize_Multibattle_Max).SwitchedOff().As(out goMaxLevel),
        Look.Gauge(Place.BottomStrip(20).Inset(10, 0, 10, 0).Offset(0, 6), Look.Accent, part: 0).As("Fill", out imageExp),
        new SceneObject("LevelUp", Place.TopStrip(28).Offset(0, -62)) { Look.Outlined(Place.Fill, size: 20).As(out textLevelUp) }.SwitchedOff().As(out goLevelUp),
    };
}
