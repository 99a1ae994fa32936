/*
 * Lowers the target's energy by a rate, after a resistance roll and an immunity check.
 */
using KOL.Vantor.Table;

/// <summary>Drains a share of a full gauge of energy.</summary>
public class SubEnergyEffect(Skill skill, TableSkillEffectData data) : SkillEffect(skill, data)
{
    public override bool IsAccAffected() => true;

    public override EffectProbResult GetProbResult(Creature target)
    {
        // The roll comes first, so immunity only matters to targets that failed to resist.
        var result = base.GetProbResult(target);
        return result == EffectProbResult.Passed && target.HasStatus(Status.SpeedImmune) ? EffectProbResult.ImmuneFailed : result;
    }

    public override void Apply(int index)
    {
        base.Apply(index);
        // A value of about 0 stands for the whole gauge: 0 drains 1, 0.3 drains 0.3.
        if (Target != null) Target.SubEnergyRate(Source, Floats.AreClose(Data.value, 0) ? 1 : Data.value);
    }
}
