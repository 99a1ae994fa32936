/// <summary>What it has brought to one of the team.</summary>
public class UIBattleMultiBattleCompleteCreatureElement : UIDataElement<UIBattleMultiBattleCompleteCreatureElement.UIData>, IWidget
{
    /// <summary>
    /// The key is a creature's guid. CreatureData looks the creature up by it on each read, so it
    /// shows the creature as it is now, while XP and levels are fixed when the data is made.
    /// </summary>
    public class UIData : BaseData<string>
    {
        /// <summary>
        /// For when only the XP is known: both levels become the present one, or 0 if there is no
        /// such creature, so LevelUps is 0 and no level-up is shown.
        /// </summary>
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
        // Start 3 and end 5 give "Lv.3 → Lv.5"; a start of 0 leaves only "Lv.5".
        textLevelUp.text = data.StartLevel < 1 ? $"Lv.{data.EndLevel}" : $"Lv.{data.StartLevel} → Lv.{data.EndLevel}";
        // The XP text and the sign for the highest level share one place, so exactly one of them
        // is switched on.
        var isMost = creature.Level.IsMaxLevel();
        goMaxLevel.Active = isMost;
        textExp.SceneObject.Active = !isMost;
        textExp.text = $"+{data.TotalXpEarned} XP";
        // At the highest level the gauge is simply full, and the XP needed for a next level isn't
        // asked for.
        imageExp.FillAmount = isMost ? 1 : creature.Level.Exp / GrowthUtility.LevelUp.GetNeedExp(creature, creature.Level.Level);
    }

    /// <summary>
    /// The sign for the highest level and the level-up label start switched off; Initialize decides
    /// about both.
    /// </summary>
    public SceneObject Layout() => new(nameof(UIBattleMultiBattleCompleteCreatureElement), Place.Left(184, 178))
    {
        this,
        Look.Element(Place.Top(84, 84), out uiCreatureFrameElement),
        Look.Number(Place.BottomStrip(32).Offset(0, 28)).As(out textExp),
        Look.Number(Place.BottomStrip(32).Offset(0, 28), LocalizeKey.Localize_Multibattle_Max).SwitchedOff().As(out goMaxLevel),
        Look.Gauge(Place.BottomStrip(20).Inset(10, 0).Offset(0, 6), Look.Accent, part: 0).As("Fill", out imageExp),
        new SceneObject("LevelUp", Place.TopStrip(28).Offset(0, -90)) { Look.Outlined(Place.Fill, size: 20).As(out textLevelUp) }.SwitchedOff().As(out goLevelUp),
    };
}
