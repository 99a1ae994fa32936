/*
 * Answers what a stone's level means: its upgrade cost and chance, and the value of its main
 * option. Costs and values are lists by rank, read at rank - 1, so rank 1 takes the first entry
 * and rank 0 throws.
 */
namespace KOL.Vantor.Table;

/// <summary>The highest level stands last.</summary>
public partial class TableArtifactLevel
{
    /// <summary>
    /// Reads the last row instead of searching, so the rows must stay sorted by level.
    /// </summary>
    public int MaxLevel => Values[^1].level;

    public override void OnInit(ThreadsafeCacheBuilder cacheBuilder) => CreateIndex(ArtifactLevelCol.level);

    public TableArtifactLevelData GetData(int lv) => GetIndexingData(lv);
}

public partial class TableArtifactLevelData
{
    /// <summary>The chance of an upgrade in percent.</summary>
    public int GetRate() => (int)rate;

    public int GetUpgradeCost(int rank, ArtifactPartType type) => (type.IsCrestStone() ? costAcc : cost)[rank - 1];

    public bool IsMaxLevel() => level >= Table.ArtifactLevel.MaxLevel;

    /// <summary>What the main option gives at this level.</summary>
    public float GetValue(int rank, TableOptionData optionData) => GetValues(optionData.target, optionData.modeType == StatModType.ArtifactPer) is { } values ? values[rank - 1] : 0;

    /// <summary>
    /// Only attack, health and defence have separate lists for shares; the others use one list
    /// either way. Null for other stats makes GetValue return 0.
    /// </summary>
    List<float> GetValues(StatType target, bool isShare) => target switch
    {
        StatType.AttackDamage => isShare ? atk_P : atk,
        StatType.HealthPoint => isShare ? hp_P : hp,
        StatType.Defense => isShare ? def_P : def,
        StatType.AttackSpeed => aspd,
        StatType.SkillChargeSpeed => sspd,
        StatType.CriticalRate => crit,
        StatType.CriticalDamage => critDmg,
        StatType.Resistance => res,
        StatType.Accuracy => acc,
        _ => null,
    };
}
