/*
 * Sets the row's tribe rule on the target, with no roll to resist, until Cancel releases it from
 * the latest target.
 */
using KOL.Vantor.Table;

/// <summary>Gives the target an advantage over some tribes.</summary>
public class TribePowerEffect(Skill skill, TableSkillEffectData data) : SkillEffect(skill, data)
{
    public override bool IsAccAffected() => false;

    public override void Apply(int index)
    {
        base.Apply(index);
        Target.SetTribeRuleSystem(Data.tribeRule);
    }

    public override void Cancel()
    {
        if (Target != null) Target.ReleaseTribeRuleSystem();
    }
}
