/*
 * Heals the target by level factor times stat times row value, so a zero in one of them makes the
 * amount zero.
 */
using KOL.Vantor.Table;

/// <summary>Heals by a share of a stat.</summary>
public class HealEffect(Skill skill, TableSkillEffectData data) : SkillEffect(skill, data)
{
    public override bool IsAccAffected() => false;

    public override void Apply(int index)
    {
        base.Apply(index);
        if (Target != null) Target.TakeHeal(Source, LevelFactor(SkillGrowthType.Heal) * GetStatFactor(Source, Target) * Data.value, false);
    }
}
