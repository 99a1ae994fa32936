using KOL.Vantor.Table;

/// <summary>Two line-ups of a developer's choice.</summary>
public class ModeSimulation(BattleState owner, GameSimulationStateParameter parameter) : GameMode(owner)
{
    const float LastLookSeconds = 2;

    public GameSimulationStateParameter Parameter { get; } = parameter;

    protected virtual string MapName => "Map_Dungeon_002";

    public override void OnInitialize()
    {
        base.OnInitialize();
        Map = MapActor.Create(MapName);
        Map.Initialize();
    }

    public override void OnRelease()
    {
        base.OnRelease();
        Map.Release();
    }

    public override IEnumerator<Wait> OnGameReady()
    {
        CameraManager.Instance.SetCamera(null, CameraSetting.PvP, immediate: true);
        CameraManager.Instance.MoveImmediately(Vector3.Zero);
        yield return Wait.Seconds(0.1f);
    }

    public override IEnumerator<Wait> OnGamePlay()
    {
        BeginBattle();
        yield return YieldGameFinish();
        EndBattle();
        yield return Wait.Seconds(LastLookSeconds);
    }

    /// <summary>Back to where the player was.</summary>
    public override IEnumerator<Wait> OnGameEnd()
    {
        GameManager.Instance.Transition(new FieldState(User.Stage.FieldLevel));
        yield break;
    }

    public Team GetMatchWinner() => IsDefeat(Team.Player2) ? Team.Player1 : Team.Player2;

    public List<SlotInfo> GetSlotInfos(Team team) => WhoCanFight(Parameter.FormationDatas[team].GetSlots());

    protected override void CreatePlayer()
    {
        foreach (var slot in GetSlotInfos(Team.Player1)) CreatePlayerUnit(UserInfo.Empty, slot.unitInfo, slot.slotIndex);
    }

    protected override void CreateEnemy()
    {
        foreach (var slot in GetSlotInfos(Team.Player2)) CreateEnemyUnit(UserInfo.Empty, slot.unitInfo, slot.slotIndex);
    }

    protected override Creature CreateEnemyUnit(UserInfo userInfo, UnitInfo info, int slotIndex)
    {
        var creature = CreateUnit(BaseStat(info), Player.User, Team.Player2, info, slotIndex);
        Map.FormationHandler.OnPlace(Team.Player2, creature, slotIndex);
        OnEnemyStatModifiersApplied(creature, userInfo, info);
        GiveStartingEnergy(creature);
        return creature;
    }

    protected override void OnPlayerStatModifiersApplied(Creature creature, UserInfo userInfo, UnitInfo unitInfo) => Grow(creature, unitInfo);

    protected override void OnEnemyStatModifiersApplied(Creature creature, UserInfo userInfo, UnitInfo unitInfo) => Grow(creature, unitInfo);

    static void Grow(Creature creature, UnitInfo info) => creature.AddStatsModifier(Table.CreatureRank.GetData(info.rank).GetStatModifiers(info.level));
}
