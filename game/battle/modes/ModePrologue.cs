using KOL.Vantor.Table;

/// <summary>The fight of the player's dream: lent creatures, no rewards, and however it ends, the story goes on.</summary>
public class ModePrologue(BattleState owner, GamePrologueStateParameter parameter) : GameMode(owner)
{
    /// <summary>The prologue panel darkens the screen on it.</summary>
    public const string FadeOut = "FadeOut";

    const int Level = 400, Rank = 6, Ascend = 6;
    const float LastBlowScale = 0.33f, LastBlowSeconds = 1;

    /// <summary>From the first place to the last.</summary>
    static readonly string[] dreamt = [CreatureKey.Creature_10011, CreatureKey.Creature_10010, CreatureKey.Creature_10019, CreatureKey.Creature_10006, CreatureKey.Creature_10002];

    public GamePrologueStateParameter Parameter { get; } = parameter;

    public TableFieldStageData PvEStageData { get; private set; }

    /// <summary>The widgets of the lobby, which the base tells of a battle, aren't there yet.</summary>
    public override void OnInitialize()
    {
        ForceDefeat = Team.Nothing;
        PvEStageData = Table.FieldStage.GetData(FieldStageKey.FieldStage_000000);
        App.TimeScale = 1;
        Map = MapActor.Create(PvEStageData);
        Map.Initialize();
    }

    public override void OnRelease()
    {
        base.OnRelease();
        Map.Release();
    }

    public override IEnumerator<Wait> OnGameReady() => WalkIn();

    public override IEnumerator<Wait> OnGamePlay()
    {
        BeginBattle();
        yield return YieldGameFinish();
        EndBattle();
        if (IsPlayerTimeoutDefeat()) yield return UIPopupManager.Instance.OpenPopup<UITimeOverPopup>().Yield();
        EventManager.Send(FadeOut);
        // Given back also when the battle is left meanwhile.
        using (new TimeScale(LastBlowScale, TimeScaleLayer.Engine)) yield return Wait.Seconds(LastBlowSeconds);
    }

    public override IEnumerator<Wait> OnGameEnd()
    {
        UIPopupManager.Instance.ClosePopup<UICommonPopup>();
        yield return Owner.StartRoutine(ProcessResult(IsVictory()));
        EventManager.Send(EventName.Battle.Finish);
    }

    /// <summary>Whoever waits for the end of the dream sees that the game manager holds nothing any more.</summary>
    public override IEnumerator<Wait> ProcessResult(bool isVictory)
    {
        GameManager.Instance.Release();
        yield break;
    }

    protected override void CreatePlayer()
    {
        CreateTamer(NpcKey.Npc_10001, Player.User, Team.Player1, User.Account.UsingSkins);
        for (var slot = 0; slot < dreamt.Length; slot++) CreatePlayerUnit(PlayerProfile.UserInfo, CreatePlayerSlotInfo(slot, dreamt[slot]).unitInfo, slot);
    }

    protected override void CreateEnemy()
    {
        CreateTamer(NpcKey.Npc_10050, Player.Computer, Team.Player2, Table.Npc.GetData(NpcKey.Npc_10050).Skins);
        foreach (var slot in PvEStageData.CreateSlotInfos()) CreateEnemyUnit(UserInfo.Empty, slot.unitInfo, slot.slotIndex);
    }

    protected override Creature CreateEnemyUnit(UserInfo userInfo, UnitInfo unitInfo, int slotIndex)
    {
        var creature = base.CreateEnemyUnit(userInfo, unitInfo, slotIndex);
        GiveStartingEnergy(creature);
        return creature;
    }

    protected override void OnPlayerStatModifiersApplied(Creature creature, UserInfo userInfo, UnitInfo unitInfo) =>
        creature.AddStatsModifier(CreatureUtility.CalcGrowthStatModifiers(unitInfo.rank, unitInfo.level));

    protected override void OnEnemyStatModifiersApplied(Creature creature, UserInfo userInfo, UnitInfo unitInfo)
    {
        creature.AddStatsModifier(PvEStageData.StatModifiers);
        creature.AddStatsModifier(CreatureUtility.CalcGrowthStatModifiers(unitInfo.rank, unitInfo.level));
    }

    static SlotInfo CreatePlayerSlotInfo(int slot, string creatureKey) => new(slot, new UnitInfo
    {
        guid = creatureKey,
        key = creatureKey,
        level = Level,
        rank = Rank,
        ascend = Ascend,
        skillLevels = Table.Creature.GetData(creatureKey).DefaultSkillLevels,
        artifacts = [],
    });
}
