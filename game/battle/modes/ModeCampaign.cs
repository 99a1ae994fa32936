/*
 * Runs a battle that starts from an actor in the field. The constructor turns the parameter into
 * the field, stage, opponent and formation data that the other steps read. OnInitialize then
 * builds the view and the map, which the inherited OnEnter needs, and CreateEnemy fills the other
 * side from the stage's slots. When the fight is over, the base class runs ProcessResult, whose
 * stored BattleResult tells OnRelease whether a follow-up is due.
 */
using KOL.Vantor.Table;

/// <summary>A match on the way through the fields: against somebody with a team, or against a creature that roams there.</summary>
public partial class ModeCampaign : PvEGameMode
{
    public ModeCampaign(BattleState owner, GameCampaignBattleStateParameter parameter) : base(owner)
    {
        Parameter = parameter;
        GameModeData = Table.Field.GetData(parameter.Field);
        PvEStageData = Table.FieldStage.GetData(parameter.Field, parameter.Level);
        FieldActor = parameter.FieldActor;
        TableNpcData = Table.Npc.GetData(FieldActor.Data.npcKey);
        FormationData = User.Formation.Get(ModeType.Campaign, null);
    }

    public GameCampaignBattleStateParameter Parameter { get; }
    public IPvEStageData PvEStageData { get; }
    public FieldActor FieldActor { get; }
    /// <summary>Who the opponent is.</summary>
    public TableNpcData TableNpcData { get; }
    public UIBattleCampaignView UICampaign { get; private set; }

    public override void OnInitialize()
    {
        base.OnInitialize();
        UICampaign = ObjectManager.UI.Spawn<UIBattleCampaignView>(RootManager.Game.UIGame.Transform);
        Map = MapActor.Create(PvEStageData);
        Map.Initialize();
        // The base class enters and leaves the view through UI, so it has to be set here;
        // UICampaign keeps the concrete type for the Initialize call below.
        UI = UICampaign;
        UICampaign.Initialize(ModeType.Campaign, PvEStageData, TableNpcData);
    }

    public override void OnEnter()
    {
        base.OnEnter();
        LOG.BATTLE.SendBattleStart(GameModeData, PvEStageData, FormationData);
    }

    public override void OnExit()
    {
        base.OnExit();
        // The exit flag is true as soon as ForceDefeat names a team, and false while it is
        // Team.Nothing.
        LOG.BATTLE.SendBattleEnd(GameModeData, PvEStageData, FormationData, IsVictory(), isExit: ForceDefeat != Team.Nothing);
    }

    /// <summary>Whoever was beaten may have something to say, or be caught: both wait over the field that follows.</summary>
    public override void OnRelease()
    {
        // A null result compares as false, so neither a lost battle nor one left before its result
        // goes on with the follow-up.
        if (BattleResult?.IsVictory() == true) FollowUp.GoOn();
        Map.Release();
        Map = null;
        UI.Release();
        UI = null;
        base.OnRelease();
    }

    /// <summary>The player wants to try again with another team.</summary>
    public override void OnEvent(EventMessage msg)
    {
        if (msg.Msg == EventName.Dungeon.EditTeam) Logic.Dungeon.PrepareField(GameModeData.Key, PvEStageData.Key, FieldActor);
    }

    protected override void CreateEnemy()
    {
        foreach (var slot in PvEStageData.CreateSlotInfos()) CreateEnemyUnit(UserInfo.Empty, slot.unitInfo, slot.slotIndex);
        // A trainer stands behind the creatures only if all three tests hold: the objective is an
        // Npc, its table type is Tamer, and the actor is no battle creature. Otherwise the units
        // stand alone.
        if (FieldActor.Data.objType == ObjectiveType.Npc && TableNpcData.type == NpcType.Tamer && !FieldActor.IsBattleCreature()) CreateTamer(TamerKey, Player.Computer, Team.Player2, TableNpcData.Skins);
    }

    protected override void OnEnemyStatModifiersApplied(Creature creature, UserInfo userInfo, UnitInfo unitInfo)
    {
        creature.AddStatsModifier(PvEStageData.StatModifiers);
        creature.AddStatsModifier(CreatureUtility.CalcGrowthStatModifiers(unitInfo.rank, unitInfo.level));
        GiveStartingEnergy(creature);
    }
}
