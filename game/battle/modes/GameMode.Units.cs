// How both sides come onto the map.
public partial class GameMode
{
    const string TamerTemplate = "Tamer_Base";
    /// <summary>Of the health of a whole creature. More come with each cast.</summary>
    const float HelperHealth = 0.3f;

    /// <summary>Takes a creature out of its pool and puts it on the map.</summary>
    public static Creature Create(BaseStat baseStat, UnitInfo info, Player player, Team team, Vector3 position)
    {
        var form = Table.CreatureEvo.GetDataByAscend(info.key, info.ascend);
        var creature = ObjectManager.Unit.Spawn<Creature>(form.prefab);
        creature.Initialize(info, player, team);
        creature.BaseStat(baseStat);
        creature.SetPivotPosition(position);
        creature.InitializeHealthBar();
        return creature;
    }

    public static Tamer CreateTamer(string key, Player player, Team team, Vector3 position, IReadOnlyList<string> skins)
    {
        var tamer = ObjectManager.Unit.Spawn<Tamer>(TamerTemplate);
        tamer.Initialize(key, player, team);
        tamer.SetPosition(position);
        tamer.SetScale(Vector3.One);
        tamer.UpdateSkins(skins);
        return tamer;
    }

    /// <summary>Brings whom a skill calls. Where the stage doesn't say how strong they are, they have grown as far as their caller, but fall sooner.</summary>
    public Creature Summon(Creature caller, string key, Vector3 position)
    {
        if (Minion is { } minion) return Create(minion.Stats, minion.Info with { key = key }, caller.Player, caller.Team, position);
        var info = caller.Info with { guid = global::Vantor.Util.GenerateGuid(), key = key, artifacts = [] };
        var stats = BaseStat(info);
        stats.healthPoint *= HelperHealth;
        var helper = Create(stats, info, caller.Player, caller.Team, position);
        ApplyStatModifiers(helper, UserInfo.Empty, info);
        return helper;
    }

    /// <summary>Leaves out whom this game can't put on the map, before anything of the battle is built.</summary>
    protected static List<SlotInfo> WhoCanFight(List<SlotInfo> slots)
    {
        foreach (var slot in slots)
            if (!slot.CanFight) EngineLog.Warning($"\"{slot.unitInfo.key}\" of rank {slot.unitInfo.rank}, level {slot.unitInfo.level}, ascended {slot.unitInfo.ascend} times, can't fight at place {slot.slotIndex} and is left out.");
        return slots.FindAll(static slot => slot.CanFight);
    }

    protected virtual void CreatePlayer() { }

    protected virtual void CreateEnemy() { }

    protected virtual Creature CreatePlayerUnit(UserInfo userInfo, UnitInfo unitInfo, int slotIndex) => CreateChosenUnit(Team.Player1, userInfo, unitInfo, slotIndex);

    protected virtual Creature CreateEnemyUnit(UserInfo userInfo, UnitInfo info, int slotIndex)
    {
        var creature = CreateUnit(BaseStat(info), Player.Computer, Team.Player2, info, slotIndex);
        OnEnemyStatModifiersApplied(creature, userInfo, info);
        return creature;
    }

    /// <summary>One of a team that somebody has put together.</summary>
    protected Creature CreateChosenUnit(Team team, UserInfo userInfo, UnitInfo unitInfo, int slotIndex)
    {
        var creature = CreateUnit(BaseStat(unitInfo), Player.User, team, unitInfo, slotIndex);
        Map.FormationHandler.OnPlace(team, creature, slotIndex);
        ApplyStatModifiers(creature, userInfo, unitInfo);
        GiveStartingEnergy(creature);
        return creature;
    }

    void ApplyStatModifiers(Creature creature, UserInfo userInfo, UnitInfo unitInfo)
    {
        if (creature.Team == Team.Player1) OnPlayerStatModifiersApplied(creature, userInfo, unitInfo);
        else OnEnemyStatModifiersApplied(creature, userInfo, unitInfo);
    }

    /// <summary>What the owner has done for it comes on top of its base stats.</summary>
    protected virtual void OnPlayerStatModifiersApplied(Creature creature, UserInfo userInfo, UnitInfo unitInfo) { }

    protected virtual void OnEnemyStatModifiersApplied(Creature creature, UserInfo userInfo, UnitInfo unitInfo) { }

    protected static BaseStat BaseStat(UnitInfo info) => Table.Creature.GetData(info.key).GetBaseStat(info.ascend);

    protected Creature CreateUnit(BaseStat baseStat, Player player, Team team, UnitInfo unitInfo, int slotIndex)
    {
        var creature = Create(baseStat, unitInfo, player, team, Map.GetUnitPosition(team, slotIndex));
        FaceOpponents(creature);
        return creature;
    }

    protected Tamer CreateTamer(string npcKey, Player player, Team team, IReadOnlyList<string> usingSkins)
    {
        var tamer = CreateTamer(npcKey, player, team, Map.GetTamerPosition(team), usingSkins);
        FaceOpponents(tamer);
        return tamer;
    }

    protected static void GiveStartingEnergy(Creature creature) =>
        creature.SetEnergyRate(creature, Table.Define.DEFAULT_SKILLENERGY_PLAYER + Table.Define.SKILLENERGY_COEF * (creature.StatSystem.SkillChargeSpeed * 0.01f));

    static void FaceOpponents(Unit unit) => unit.LookAt(unit.Team == Team.Player1 ? Vector3.UnitX : -Vector3.UnitX);
}
