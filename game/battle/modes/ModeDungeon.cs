/*
 * Runs a dungeon stage, from paying the entrance to the fall of the boss. The constructor finds
 * the stage by key and level and the formation by the stage's group. OnInitialize builds the map
 * and the view, and OnEnter pays, spends the multi battle token and remembers the stage. Enemies
 * get their base stats from the stage, and IsDefeat ends the fight for their side once the boss is
 * dead. The inherited flow then hands over to ProcessResult.
 */
using KOL.Vantor.Table;

/// <summary>Against the boss of a stage, for what the dungeon gives. It is won as soon as the boss falls.</summary>
public partial class ModeDungeon : PvEGameMode
{
    const float SecondsToBreathe = 2;

    public ModeDungeon(BattleState owner, GameDungeonBattleStateParameter parameter) : base(owner)
    {
        Parameter = parameter;
        GameModeData = Table.Dungeon.GetData(parameter.Key);
        PvEStageData = Table.DungeonStage.GetData(parameter.Key, parameter.Level);
        FormationData = User.Formation.Get(ModeType.Dungeon, PvEStageData.Group);
    }

    public GameDungeonBattleStateParameter Parameter { get; }
    public IPvEStageData PvEStageData { get; }
    public UIBattleDungeonView UIDungeon { get; private set; }

    /// <summary>
    /// Null unless the stage is a TableDungeonStageData whose TableMinionStatData is present; then
    /// the unit info and its base stats come as a pair.
    /// </summary>
    public override (UnitInfo Info, BaseStat Stats)? Minion =>
        PvEStageData is TableDungeonStageData { TableMinionStatData: not null } stage ? (stage.GetMinionUnitInfo(), stage.MinionBaseStat) : null;

    public override void OnInitialize()
    {
        base.OnInitialize();
        Map = MapActor.Create(PvEStageData);
        Map.Initialize();
        UIDungeon = ObjectManager.UI.Spawn<UIBattleDungeonView>(RootManager.Game.UIGame.Transform);
        // The third argument is null, as there is no npc to show; the campaign passes its opponent
        // there.
        UIDungeon.Initialize(ModeType.Dungeon, PvEStageData, null);
        UI = UIDungeon;
    }

    public override void OnRelease()
    {
        Map.Release();
        Map = null;
        UI.Release();
        UI = null;
        base.OnRelease();
    }

    /// <summary>Whoever starts it has made sure that it can be paid.</summary>
    public override void OnEnter()
    {
        base.OnEnter();
        // The price depends on whether the formation is set for a super raid, the same flag that
        // ProcessResult reads to double the attempts.
        PurchaseManager.Instance.Consume(PvEStageData.GetEnterPrice(FormationData.IsSuperRaid), GameModeData.reason, PvEStageData.Key);
        Logic.MultiBattle.ConsumeMultiBattleToken();
        User.Dungeon.SetLastStage(GameModeData.Key, PvEStageData.level);
        // Once more, since the series has gone on.
        Map.OnEnter();
        UI.OnEnter();
        LOG.BATTLE.SendBattleStart(GameModeData, PvEStageData, FormationData);
    }

    public override void OnExit()
    {
        base.OnExit();
        LOG.BATTLE.SendBattleEnd(GameModeData, PvEStageData, FormationData, IsVictory(), isExit: ForceDefeat != Team.Nothing);
    }

    public override IEnumerator<Wait> OnGamePlay()
    {
        // The base routine ends with one unscaled second of slowed last blow, so with the two
        // below about three real seconds pass before the result.
        yield return Owner.StartRoutine(base.OnGamePlay());
        yield return Wait.UnscaledSeconds(SecondsToBreathe);
    }

    /// <summary>
    /// Minions may still be standing when the enemy side loses. For the player's team, or while the
    /// boss lives, the base rules decide.
    /// </summary>
    public override bool IsDefeat(Team team) => (team == Team.Player2 && IsBossDead()) || base.IsDefeat(team);

    protected override void CreateEnemy()
    {
        foreach (var slot in PvEStageData.CreateSlotInfos()) CreateEnemyUnit(UserInfo.Empty, slot.unitInfo, slot.slotIndex);
    }

    protected override Creature CreateEnemyUnit(UserInfo userInfo, UnitInfo unitInfo, int slotIndex)
    {
        // CreateUnit is called directly so that the stage's base stats can go in, which is why the
        // modifiers have to be applied by hand on the next line.
        var creature = CreateUnit(PvEBaseStat(unitInfo), Player.Computer, Team.Player2, unitInfo, slotIndex);
        OnEnemyStatModifiersApplied(creature, userInfo, unitInfo);
        return creature;
    }

    /// <summary>The stage says how strong they are, not the creature.</summary>
    BaseStat PvEBaseStat(UnitInfo unitInfo) => Table.Creature.GetData(unitInfo.key).boss ? PvEStageData.BossBaseStat : PvEStageData.MinionBaseStat;

    protected override void OnEnemyStatModifiersApplied(Creature creature, UserInfo userInfo, UnitInfo unitInfo)
    {
        creature.AddStatsModifier(PvEStageData.StatModifiers);
        creature.SetEnergyRate(creature, Table.Define.DEFAULT_SKILLENERGY_DUNGEON_BOSS);
        // Modifiers and energy rate above go to all enemies. Only a boss goes further: its own
        // health bar is hidden and the status panel of the view shows it instead, so OnInitialize
        // must have run before.
        if (!creature.TableCreatureData.boss) return;
        creature.ToggleHealthBar(false);
        UIDungeon.uiBossStatus.SetBoss(creature);
    }
}
