using KOL.Vantor.Table;

/// <summary>A fight that nobody watches: it begins at once, lasts until one side is defeated, and whoever runs it makes the steps.</summary>
public sealed class Bout : BattleState
{
    Bout(Func<BattleState, GameMode> mode) : base(mode) { }

    public float Seconds => GameMode.TimeSinceModeStartup;

    public bool IsOver => GameMode.IsDefeat(Team.Player1) || GameMode.IsDefeat(Team.Player2);

    /// <param name="handicap">What the right side gets on top of its own stats.</param>
    public static Bout Begin(IReadOnlyList<SlotInfo> left, IReadOnlyList<SlotInfo> right, StatModifiers<StatType> handicap = null) =>
        Begin(state => new Match(state, left, right, handicap));

    public static Bout Begin(IEnumerable<UnitInfo> left, IEnumerable<UnitInfo> right) => Begin(InOrder(left), InOrder(right));

    /// <summary>Against a boss and whom it calls.</summary>
    public static Bout Begin(IReadOnlyList<SlotInfo> left, TableDungeonStageData stage) => Begin(state => new Lair(state, left, stage));

    /// <summary>Clears the map.</summary>
    public void End() => GameManager.Instance.Transition(null);

    static Bout Begin(Func<BattleState, GameMode> mode)
    {
        var bout = new Bout(mode);
        GameManager.Instance.Transition(bout);
        return bout;
    }

    static List<SlotInfo> InOrder(IEnumerable<UnitInfo> units) => [.. units.Select(static (unit, slot) => new SlotInfo(slot, unit))];

    class Match(BattleState owner, IReadOnlyList<SlotInfo> left, IReadOnlyList<SlotInfo> right, StatModifiers<StatType> handicap = null)
        : ModeSimulation(owner, new GameSimulationStateParameter(new Dictionary<Team, FormationData> { [Team.Player1] = new("left", left), [Team.Player2] = new("right", right) }))
    {
        protected override string MapName => "Map_Battle_Green";

        public override void OnEnter()
        {
            base.OnEnter();
            BeginBattle();
        }

        /// <summary>Nobody runs out of time.</summary>
        public override bool IsDefeat(Team team) => UnitManager.Instance.GetAllyAliveCount(team) == 0;

        public override IEnumerator<Wait> OnGameReady() { yield break; }
        public override IEnumerator<Wait> OnGamePlay() { yield break; }
        public override IEnumerator<Wait> OnGameEnd() { yield break; }

        /// <summary>The player's own creatures have what they wear, and the symbols of the areas.</summary>
        protected override void OnPlayerStatModifiersApplied(Creature creature, UserInfo userInfo, UnitInfo unitInfo)
        {
            base.OnPlayerStatModifiersApplied(creature, userInfo, unitInfo);
            if (DataManager.UserData is null || !User.Creature.HasCreature(unitInfo.guid)) return;
            creature.AddStatsModifier(CreatureUtility.CalcArtifactStats(unitInfo.artifacts.Values));
            creature.AddStatsModifier(CreatureUtility.CalcGlobalStat(PlayerProfile.UserInfo, unitInfo));
        }

        protected override void OnEnemyStatModifiersApplied(Creature creature, UserInfo userInfo, UnitInfo unitInfo)
        {
            if (handicap is not null) creature.AddStatsModifier(handicap);
            base.OnEnemyStatModifiersApplied(creature, userInfo, unitInfo);
        }
    }

    /// <summary>The stage says how strong its creatures are. Without the boss the others give up.</summary>
    class Lair(BattleState owner, IReadOnlyList<SlotInfo> left, TableDungeonStageData stage) : Match(owner, left, stage.CreateSlotInfos())
    {
        public override (UnitInfo Info, BaseStat Stats)? Minion => (stage.GetMinionUnitInfo(), stage.MinionBaseStat);

        public override bool IsDefeat(Team team) => team == Team.Player2 ? IsBossDead() : base.IsDefeat(team);

        protected override Creature CreateEnemyUnit(UserInfo userInfo, UnitInfo info, int slotIndex)
        {
            var creature = CreateUnit(stage.BossBaseStat, Player.Computer, Team.Player2, info, slotIndex);
            creature.SetEnergyRate(creature, Table.Define.DEFAULT_SKILLENERGY_DUNGEON_BOSS);
            return creature;
        }
    }
}
