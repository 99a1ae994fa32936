// The stats of creatures outside of battles, built in the way in which battles build them.
public static partial class CreatureUtility
{
    // Used again by each call of GetFinalStat, so that it allocates nothing.
    static readonly UnitStatSystem m_StatSystem = new();

    public static StatModifiers<StatType> CalcGrowthStatModifiers(int rank, int level) => Table.CreatureRank.GetData(rank).GetStatModifiers(level);

    public static StatModifiers<StatType> CalcStat(int rank, int level) => CalcGrowthStatModifiers(rank, level);

    public static StatModifiers<StatType> CalcArtifactStats(IReadOnlyCollection<string> artifacts) => CalcArtifactStats(artifacts, DataManager.UserData);

    /// <summary>What the stones and their whole sets give, for those of another player too.</summary>
    public static StatModifiers<StatType> CalcArtifactStats(IReadOnlyCollection<string> artifacts, User user)
    {
        var modifiers = new StatModifiers<StatType>();
        if (artifacts.Count == 0) return modifiers;
        return modifiers.Add(user.UserArtifact.GetStatModifires(artifacts)).Add(Logic.Artifact.GetSetsStatModifires(artifacts, user));
    }

    /// <summary>What the symbols of the areas give.</summary>
    public static StatModifiers<StatType> CalcGlobalStat(UserInfo userInfo, UnitInfo unitInfo) => UserStage.CalcStatModifiers(userInfo.areaSymbols, unitInfo);

    /// <summary>Fills the system, whatever it held before, and returns it.</summary>
    public static UnitStatSystem CalcTotalStat(UnitStatSystem statSystem, string creatureKey, int level, int rank, int ascend, IReadOnlyCollection<string> artifacts)
    {
        statSystem.Initialize();
        statSystem.Base(Table.Creature.GetData(creatureKey).GetBaseStat(ascend));
        statSystem.Add(CalcGrowthStatModifiers(rank, level));
        if (artifacts is { Count: > 0 }) statSystem.Add(CalcArtifactStats(artifacts));
        return statSystem;
    }

    public static UnitStatSystem CalcTotalStat(UnitStatSystem statSystem, CreatureData creatureData, IReadOnlyCollection<string> artifacts) =>
        CalcTotalStat(statSystem, creatureData.Key, creatureData.Level.Level, creatureData.RankUp.Level, creatureData.Ascend.Level, artifacts);

    public static UnitStatSystem CalcTotalStat(UnitStatSystem statSystem, CreatureData creatureData) =>
        CalcTotalStat(statSystem, creatureData, creatureData.equipArtifacts.Values);

    public static float GetFinalStat(CreatureData creatureData, StatType statType) => CalcTotalStat(m_StatSystem, creatureData).GetValue(statType);
}
