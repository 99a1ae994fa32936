/*
 * Lets two chosen formations fight and reports the winner to whoever started the battle. Both
 * teams come from the parameter, pass the same filter and get the same growth modifiers, so
 * neither side has an advantage in its stats from here. Statistics follow the whole life of the
 * mode, while the stopwatch and the info panel work only if the game's UI exists. When the fight
 * ends, OnGamePlay passes the winner on, and OnGameEnd returns to the field and offers the
 * formation popup again.
 */
using Simulator;

/// <summary>Two line-ups of a developer's choice.</summary>
public class ModeSimulation(BattleState owner, GameSimulationStateParameter parameter) : GameMode(owner)
{
    const float LastLookSeconds = 2;
    /// <summary>One of the developers' tools: players don't have it.</summary>
    const string FormationPopup = "UISimulatorFormationPopup";

    readonly BattleStatistics m_Statics = new();
    readonly Stopwatch stopwatch = new();
    /// <summary>
    /// Stays null when there is no game UI; each use therefore checks it first.
    /// </summary>
    UIBattleSimulatorInfo info;

    public GameSimulationStateParameter Parameter { get; } = parameter;

    protected virtual string MapName => "Map_Dungeon_002";

    public override void OnInitialize()
    {
        base.OnInitialize();
        m_Statics.Initialize();
        Map = MapActor.Create(MapName);
        Map.Initialize();
    }

    public override void OnEnter()
    {
        base.OnEnter();
        if (RootManager.Game?.UIGame is { } game)
        {
            // The layout is added to the scene before Initialize and the first transition, which
            // work on the panel.
            game.SceneObject.Add((info = new UIBattleSimulatorInfo()).Layout());
            info.Initialize();
            info.Transition(UIBattleSimulatorInfo.State.Formation);
        }
        m_Statics.OnEnter();
    }

    public override void OnExit()
    {
        base.OnExit();
        m_Statics.OnExit();
        // The statistics are closed before this return, since they run with or without a panel.
        if (info == null) return;
        info.Release();
        World.Destroy(info.SceneObject);
    }

    public override void OnUpdate(float deltaTime)
    {
        base.OnUpdate(deltaTime);
        // Shows the stopwatch, not the mode's own time: it runs from OnBattleBegun to
        // OnBattleEnded and stands still afterwards.
        if (info != null) info.setterBattleTimer.Set(stopwatch.Duration);
    }

    public override void OnRelease()
    {
        base.OnRelease();
        m_Statics.Release();
        Map.Release();
    }

    public override IEnumerator<Wait> OnGameReady() => StandReady();

    public override IEnumerator<Wait> OnGamePlay()
    {
        BeginBattle();
        // Without a panel this is skipped as a whole, so neither the stopwatch nor the statistics
        // of the battle begin.
        if (info != null) OnBattleBegun();
        yield return YieldGameFinish();
        EndBattle();
        if (info != null) OnBattleEnded();
        // Reported before the last look, so the handler runs while the field of battle is still
        // shown.
        BattleRecordProcess(GetMatchWinner());
        yield return Wait.Seconds(LastLookSeconds);
    }

    /// <summary>Back to where the player was, and to the choice of the teams.</summary>
    public override IEnumerator<Wait> OnGameEnd()
    {
        GameManager.Instance.Transition(new FieldState(User.Stage.FieldLevel));
        // The popup is opened only if its resource is found; otherwise the mode just returns to
        // the field.
        if (UIResource.Get(FormationPopup) is not null) UIPopupManager.Instance.OpenPopup(FormationPopup);
        yield break;
    }

    /// <summary>
    /// Player2 wins whenever it is not defeated, so a fight that ends with both sides standing goes
    /// to Player2. If both count as defeated, Player1 wins, because only Player2 is asked.
    /// </summary>
    public Team GetMatchWinner() => IsDefeat(Team.Player2) ? Team.Player1 : Team.Player2;

    /// <summary>
    /// Slots that WhoCanFight drops are never created; CreatePlayer and CreateEnemy both read their
    /// team from here.
    /// </summary>
    public List<SlotInfo> GetSlotInfos(Team team) => WhoCanFight(Parameter.FormationDatas[team].GetSlots());

    /// <summary>The player's save learns nothing of the fight; whoever began it may want to keep it.</summary>
    public void BattleRecordProcess(Team winTeam) => Parameter.Ended?.Invoke(winTeam, TimeSinceModeStartup);

    void OnBattleBegun()
    {
        stopwatch.Restart();
        m_Statics.BegindBattle();
        info.Transition(UIBattleSimulatorInfo.State.Battle);
    }

    void OnBattleEnded()
    {
        stopwatch.Stop();
        m_Statics.EndBattle();
        info.Transition(UIBattleSimulatorInfo.State.End);
    }

    protected override void CreatePlayer()
    {
        foreach (var slot in GetSlotInfos(Team.Player1)) CreatePlayerUnit(UserInfo.Empty, slot.unitInfo, slot.slotIndex);
    }

    protected override void CreateEnemy()
    {
        foreach (var slot in GetSlotInfos(Team.Player2)) CreateEnemyUnit(UserInfo.Empty, slot.unitInfo, slot.slotIndex);
    }

    protected override Creature CreateEnemyUnit(UserInfo userInfo, UnitInfo unitInfo, int slotIndex) => CreateChosenUnit(Team.Player2, userInfo, unitInfo, slotIndex);

    protected override void OnPlayerStatModifiersApplied(Creature creature, UserInfo userInfo, UnitInfo unitInfo) => Grow(creature, unitInfo);

    protected override void OnEnemyStatModifiersApplied(Creature creature, UserInfo userInfo, UnitInfo unitInfo) => Grow(creature, unitInfo);

    /// <summary>
    /// Rank and level are all that counts: unlike in PvEGameMode, artifacts and global stats add
    /// nothing to the player's side.
    /// </summary>
    static void Grow(Creature creature, UnitInfo info) => creature.AddStatsModifier(CreatureUtility.CalcGrowthStatModifiers(info.rank, info.level));
}
