/*
 * Asks the buff's own row whether the target can take it, rolls accuracy for debuffs, and then
 * hands the buff over, keeping the latest one so that Cancel can remove it by its instance id.
 */
using KOL.Vantor.Table;

/// <summary>Gives a buff for some time. Buffs always take hold, debuffs can be resisted, by allies too.</summary>
public class BuffEffect(Skill skill, TableSkillEffectData data) : SkillEffect(skill, data)
{
    readonly TableBuffData m_BuffData = Table.Buff.GetData(data.buff);
    Buff m_Buff;

    /// <summary>
    /// The override below doesn't ask this: it rolls for debuffs by itself.
    /// </summary>
    public override bool IsAccAffected() => false;

    public override EffectProbResult GetProbResult(Creature target)
    {
        if (!TableClient.Client(m_BuffData).CanApply(target)) return EffectProbResult.BuffFailed;
        return m_BuffData.IsBuff ? EffectProbResult.Passed : GetAccResult(target);
    }

    public override void OnProbFailed(Creature target, EffectProbResult result)
    {
        if (result == EffectProbResult.BuffFailed) FloatingText.DebuffImmune(target);
        else base.OnProbFailed(target, result);
    }

    public override void Apply(int index)
    {
        base.Apply(index);
        // The level's part is added to the row's duration, not multiplied: 2 from the level and 5
        // from the row give 7.
        if (Target != null) m_Buff = Target.TakeBuff(Source, Data.buff, LevelFactor(SkillGrowthType.BuffDuration) + Data.BuffDuration, 0);
    }

    public override void Cancel()
    {
        if (Target != null && m_Buff is not null) Target.RemoveBuff(m_Buff.InstanceId);
    }
}
