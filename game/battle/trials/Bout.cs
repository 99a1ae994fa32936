using KOL.Vantor.Table;

/// <summary>A fight that nobody watches: it begins at once, lasts until one side is defeated, and whoever runs it makes the steps.</summary>
public sealed class Bout : BattleState
{
    const string Place = "Map_Battle_Green";

    /// <param name="handicap">What the right side gets on top of its own stats.</param>
    Bout(FormationData left, FormationData right, StatModifiers<StatType> handicap) : base(state => new Mode(state, left, right, handicap)) { }

    public float Seconds => GameMode.TimeSinceModeStartup;

    public bool IsOver => GameMode.IsDefeat(Team.Player1) || GameMode.IsDefeat(Team.Player2);

    public static Bout Begin(IReadOnlyList<SlotInfo> left, IReadOnlyList<SlotInfo> right, StatModifiers<StatType> handicap = null)
    {
        var bout = new Bout(new FormationData("left", [.. left]), new FormationData("right", [.. right]), handicap);
        GameManager.Instance.Transition(bout);
        return bout;
    }

    public static Bout Begin(IEnumerable<UnitInfo> left, IEnumerable<UnitInfo> right) => Begin(InOrder(left), InOrder(right));

    /// <summary>Clears the map.</summary>
    public void End()
    {
        GameMode.EndBattle();
        GameManager.Instance.Transition(null);
    }

    static List<SlotInfo> InOrder(IEnumerable<UnitInfo> units) => [.. units.Select(static (unit, slot) => new SlotInfo(slot, unit))];

    class Mode(BattleState owner, FormationData left, FormationData right, StatModifiers<StatType> handicap)
        : ModeSimulation(owner, new GameSimulationStateParameter(new Dictionary<Team, FormationData> { [Team.Player1] = left, [Team.Player2] = right }))
    {
        protected override string MapName => Place;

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

        protected override void OnEnemyStatModifiersApplied(Creature creature, UserInfo userInfo, UnitInfo unitInfo)
        {
            if (handicap is not null) creature.AddStatsModifier(handicap);
            base.OnEnemyStatModifiersApplied(creature, userInfo, unitInfo);
        }
    }
}
