/*
 * Finds the growth rows of a skill and turns them into factors for battle and texts for screens.
 * The table part looks up rows by skill and level, the row part picks the column that belongs to a
 * kind of growth. Factors and displayed growth come from different columns, so a change to one
 * doesn't show in the other.
 */
using System.Globalization;

namespace KOL.Vantor.Table;

/// <summary>The levels of a skill stand below each other, from 1 without gaps.</summary>
public partial class TableSkillLevel
{
    /// <summary>
    /// The skill comes first in the index, so that GetDatas can ask by skill alone and GetData by
    /// skill and level.
    /// </summary>
    public override void OnInit(ThreadsafeCacheBuilder cacheBuilder) => CreateIndex(SkillLevelCol.skill, SkillLevelCol.level);

    /// <summary>Null for a skill that doesn't grow.</summary>
    public List<TableSkillLevelData> GetDatas(string skillKey) => GetIndexingList(skillKey);

    public TableSkillLevelData GetData(string skillKey, int level) => GetIndexingData(skillKey, level);

    /// <summary>
    /// The number of rows is the highest level only because levels run from 1 without gaps: rows 1
    /// to 5 give 5. A skill without rows stays at 1.
    /// </summary>
    public int GetMaxLevel(string skillKey) => GetDatas(skillKey)?.Count ?? 1;
}

public partial class TableSkillLevelData
{
    /// <summary>
    /// Damage and heal are stored as the gain alone, so 0.2 becomes the multiplier 1.2. The other
    /// columns are handed out as they stand.
    /// </summary>
    public float GetLevelFactor(SkillGrowthType growthType) => growthType switch
    {
        SkillGrowthType.Damage => damage + 1,
        SkillGrowthType.Heal => heal + 1,
        SkillGrowthType.BuffDuration => duration,
        SkillGrowthType.EffectProb => prob,
        SkillGrowthType.Iceshield => iceshield,
        _ => throw new NotImplementedException($"Skills have no level factor for {growthType}."),
    };

    /// <summary>For a level without a row.</summary>
    public static float GetDefaultFactor(SkillGrowthType growthType) => growthType switch
    {
        SkillGrowthType.Damage or SkillGrowthType.Heal => 1,
        SkillGrowthType.BuffDuration or SkillGrowthType.EffectProb or SkillGrowthType.Iceshield => 0,
        _ => throw new NotImplementedException($"Skills have no level factor for {growthType}."),
    };

    /// <summary>The growth that screens show.</summary>
    public float GetSkillDisplayFactor() => growthType switch
    {
        SkillGrowthType.Damage => damageGrowth * 100,
        SkillGrowthType.Heal => healGrowth * 100,
        SkillGrowthType.BuffDuration => durationGrowth,
        SkillGrowthType.EffectProb => probGrowth * 100,
        SkillGrowthType.Iceshield => iceshieldGrowth,
        _ => 0,
    };

    /// <summary>
    /// The level is only printed, while the growth comes from this row. G7 cuts off the noise of
    /// float arithmetic, and the invariant culture keeps a point as the decimal sign.
    /// </summary>
    public string GetSkillDesc(int level) =>
        string.Format(CultureInfo.InvariantCulture, "LV {0} {1} +{2:G7}%", level, ResourceManager.GetSkillGrowthType(growthType), GetSkillDisplayFactor());
}
