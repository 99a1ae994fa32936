/*
 * Answers questions about a skill row and leads to its growth, which stands in the skill level
 * table under the skill's key and a level. A missing level row means that the skill doesn't grow
 * there.
 */
namespace KOL.Vantor.Table;

public partial class TableSkillData
{
    /// <summary>An empty chance means always.</summary>
    public float SkillProb => Floats.AreClose(skillProb, 0) ? 1 : skillProb;

    public bool IsPassive => skillType == SkillType.Passive;

    public TableSkillLevelData GetTableSkillLevelData(int level) => Table.SkillLevel.GetData(Key, level);

    public bool IsGrowing(int level) => GetTableSkillLevelData(level) != null;

    /// <summary>
    /// Without a row for the level the neutral factor is taken, so callers can apply the result
    /// unchecked: 1 for damage and heal, 0 for the others.
    /// </summary>
    public float GetLevelFactor(int level, SkillGrowthType growthType) =>
        GetTableSkillLevelData(level)?.GetLevelFactor(growthType) ?? TableSkillLevelData.GetDefaultFactor(growthType);

    public bool TriggerContains(SkillTriggerEvent triggerEvent) => triggerEvents.Contains(triggerEvent);

    /// <summary>What damage names as its origin.</summary>
    public override string ToString() => "";
}
