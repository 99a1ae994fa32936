/*
 * Multiplies level factor, stat, row value and series growth into one hit, with a critical roll
 * for each call.
 */
using KOL.Vantor.Table;

/// <summary>Hits for a share of a stat.</summary>
public class DamageEffect(Skill skill, TableSkillEffectData data) : SkillEffect(skill, data)
{
    public override bool IsAccAffected() => false;

    public override void Apply(int index)
    {
        // Checked ahead of the base call, so a corpse gets neither sound nor visuals.
        if (Target == null || Target.IsDead()) return;
        base.Apply(index);
        // With an increase of 0.5, hits 0, 1 and 2 are scaled by 1, 1.5 and 2.
        var growth = Data.increamentalDamage * index + 1;
        Target.TakeDamage(Source, LevelFactor(SkillGrowthType.Damage) * GetStatFactor(Source, Target) * Data.value * growth, new DamageInfo
        {
            isCritical = UtilRandom.Exam(Source.StatSystem.CriticalRate),
            skillType = Skill.SkillType,
            damageType = Data.damageType,
            damageTypeValue = Data.damageTypeValue,
            damageCap = Data.valueMaxDmg,
        }, Skill.Data.ToString());
    }
}
