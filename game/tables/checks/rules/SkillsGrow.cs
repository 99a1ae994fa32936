/*
 * For each level of a skill after its first row, checks that the growth type touches at least one
 * of the skill's effects, as Grows decides, and that the factor shown to the player is above 0. A
 * skill without levels passes.
 */
namespace KOL.Vantor.Table.Checks;

/// <summary>Whoever pays for a skill's next level gets something for it.</summary>
sealed class SkillsGrow : ContentRule
{
    protected override void Check()
    {
        foreach (var skill in Table.Skill.Values)
            foreach (var level in (Table.SkillLevel.GetDatas(skill.Key) ?? []).Skip(1))
            {
                Require(skill.Effects().Any(effect => Grows(effect, level.growthType)), level, "growthType", $"{skill.Key} does nothing that {level.growthType} changes");
                Require(level.GetSkillDisplayFactor() > 0, level, "growthType", $"{level.growthType} stays as it is");
            }
    }

    /// <summary>
    /// A growth type without a line here counts as no growth, so a new one fails the check until it
    /// is added. A chance of 1 can't rise, so EffectProb needs less.
    /// </summary>
    static bool Grows(TableSkillEffectData effect, SkillGrowthType growth) => growth switch
    {
        SkillGrowthType.Damage => effect.effectType is SkillEffectType.Damage or SkillEffectType.Lifesteal,
        SkillGrowthType.Heal => effect.effectType == SkillEffectType.Heal,
        SkillGrowthType.BuffDuration => effect.effectType == SkillEffectType.Buff && effect.buffDuration > 0,
        SkillGrowthType.EffectProb => effect.EffectProb < 1,
        SkillGrowthType.Iceshield => effect.effectType == SkillEffectType.Iceshield,
        _ => false,
    };
}
