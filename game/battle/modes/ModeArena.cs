using KOL.Vantor.Table;

/// <summary>The player's team against the one in another player's save. It gives nothing and is written down nowhere.</summary>
public class ModeArena : PvPGameMode
{
    const string MapName = "Map_Dungeon_000";
    const float LastBlowScale = 0.7f, LastBlowSeconds = 2, SecondsToBreathe = 1;

    readonly IReadOnlyDictionary<Team, User> m_UserDatas;

    public ModeArena(BattleState owner, GameArenaBattleStateParameter parameter) : base(owner)
    {
        m_UserDatas = parameter.Users;
        FormationData = FormationOf(DataManager.UserData);
    }

    /// <summary>There is nothing on the screen with which the player could tell them.</summary>
    public override bool CastsByItself => true;

    public override void OnInitialize()
    {
        base.OnInitialize();
        Map = MapActor.Create(MapName);
        Map.Initialize();
        SoundManager.Instance.OnPlay(SoundKey.Sound_Common_BGM_Battle);
    }

    public override void OnRelease()
    {
        base.OnRelease();
        Map.Release();
    }

    public override void OnEnter()
    {
        base.OnEnter();
        Map.OnEnter();
    }

    public override void OnExit()
    {
        base.OnExit();
        Map.OnExit();
    }

    public override IEnumerator<Wait> OnGameReady() => StandReady();

    public override IEnumerator<Wait> OnGamePlay()
    {
        BeginBattle();
        yield return YieldGameFinish();
        EndBattle();
        // There are no spoils to tell it by.
        UIToast.Show(Localize.Get(IsVictory() ? LocalizeKey.Localize_Common_BattleResult_Win : LocalizeKey.Localize_Common_BattleResult_Lose));
        // Given back also when the battle is left meanwhile.
        using (new TimeScale(LastBlowScale, TimeScaleLayer.Engine)) yield return Wait.Seconds(LastBlowSeconds);
        yield return Wait.Seconds(SecondsToBreathe);
    }

    public override IEnumerator<Wait> OnGameEnd()
    {
        GameManager.Instance.Transition(new FieldState(User.Stage.FieldLevel));
        yield break;
    }

    public List<SlotInfo> GetSlotInfos(Team team) => WhoCanFight(FormationOf(m_UserDatas[team]).GetSlots());

    /// <summary>Without a team every battle is lost at once.</summary>
    public static bool HasTeam(User user) => FormationOf(user).GetSlots().Exists(static slot => slot.CanFight);

    /// <summary>Whoever has chosen no team for the arena comes with the one of the fields.</summary>
    static FormationData FormationOf(User user)
    {
        var arena = user.UserFormation.Get(ModeType.Arena, null);
        return arena.Any() ? arena : user.UserFormation.Get(ModeType.Campaign, null);
    }

    protected override void CreatePlayer()
    {
        CreateTamer(Team.Player1);
        foreach (var slot in GetSlotInfos(Team.Player1)) CreatePlayerUnit(PlayerProfile.UserInfo, slot.unitInfo, slot.slotIndex);
    }

    protected override void CreateEnemy()
    {
        CreateTamer(Team.Player2);
        foreach (var slot in GetSlotInfos(Team.Player2)) CreateEnemyUnit(UserInfo.Empty, slot.unitInfo, slot.slotIndex);
    }

    void CreateTamer(Team team) => CreateTamer(NpcKey.Npc_10001, Player.User, team, m_UserDatas[team].UserAccount.UsingSkins);

    protected override Creature CreateEnemyUnit(UserInfo userInfo, UnitInfo unitInfo, int slotIndex) => CreateChosenUnit(Team.Player2, userInfo, unitInfo, slotIndex);

    protected override void OnPlayerStatModifiersApplied(Creature creature, UserInfo userInfo, UnitInfo unitInfo) => Grow(creature, userInfo, unitInfo);

    protected override void OnEnemyStatModifiersApplied(Creature creature, UserInfo userInfo, UnitInfo unitInfo) => Grow(creature, userInfo, unitInfo);

    /// <summary>Stones are looked up in the save of their owner.</summary>
    void Grow(Creature creature, UserInfo userInfo, UnitInfo unitInfo)
    {
        creature.AddStatsModifier(CreatureUtility.CalcGrowthStatModifiers(unitInfo.rank, unitInfo.level));
        creature.AddStatsModifier(CreatureUtility.CalcArtifactStats(unitInfo.artifacts.Values, m_UserDatas[creature.Team]));
        creature.AddStatsModifier(CreatureUtility.CalcGlobalStat(userInfo, unitInfo));
    }
}
