/*
 * Calls Die on the target directly, without a damage calculation or resistance roll, and names the
 * source as killer.
 */
using KOL.Vantor.Table;

/// <summary>Kills outright.</summary>
public class KillEffect(Skill skill, TableSkillEffectData data) : SkillEffect(skill, data)
{
    public override bool IsAccAffected() => false;

    public override void Apply(int index)
    {
        base.Apply(index);
        Target.Die(Source, new DamageInfo { skillType = SkillType.Active });
    }
}
