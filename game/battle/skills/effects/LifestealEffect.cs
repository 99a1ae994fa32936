/*
 * Deals one hit like a plain damage effect, but without series growth or a damage cap, and feeds
 * the returned damage into a heal for the source.
 */
using KOL.Vantor.Table;

/// <summary>Hits, and heals the caster by a share of what that took.</summary>
public class LifestealEffect(Skill skill, TableSkillEffectData data) : SkillEffect(skill, data)
{
    public override bool IsAccAffected() => false;

    public override void Apply(int index)
    {
        base.Apply(index);
        if (Target == null) return;
        var damage = Target.TakeDamage(Source, LevelFactor(SkillGrowthType.Damage) * GetStatFactor(Source, Target) * Data.value, new DamageInfo
        {
            isCritical = UtilRandom.Exam(Source.StatSystem.CriticalRate),
            skillType = Skill.SkillType,
            damageType = Data.damageType,
        }, Skill.Data.ToString());
        // A returned damage of 200 with a lifesteal of 0.25 heals 50; a dead source gets nothing.
        if (!Source.IsDead()) Source.TakeHeal(Source, damage * Data.lifesteal, false);
    }
}
