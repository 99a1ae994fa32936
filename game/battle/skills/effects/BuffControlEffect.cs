/*
 * Changes buffs that creatures already carry, in the way the row's buffControlType names.
 * GetProbResult first asks the buff systems whether there is anything to act on, and only then
 * lets the base class roll resistance; Apply then makes the matching call. A new control type
 * needs a case in both switches.
 */
using KOL.Vantor.Table;

/// <summary>Lengthens, takes away, steals or hands over buffs that are there already.</summary>
public class BuffControlEffect(Skill skill, TableSkillEffectData data) : SkillEffect(skill, data)
{
    public override bool IsAccAffected() => true;

    /// <summary>
    /// With nothing to act on it fails before the roll, and CannotUseFailed shows no floating text.
    /// </summary>
    public override EffectProbResult GetProbResult(Creature target) =>
        CanAct(target) ? base.GetProbResult(target) : EffectProbResult.CannotUseFailed;

    public override void Apply(int index)
    {
        base.Apply(index);
        if (Target == null) return;
        var (own, others) = (Source.BuffSystem, Target.BuffSystem);
        // An unknown type does nothing here, but through Start it never gets this far, because
        // CanAct throws first.
        switch (Data.buffControlType)
        {
            case BuffControlType.Extend: others.Extend(Data.buffControlValue); break;
            // Here, as for Steal and Transfer, the source's buff system does the work and takes
            // the target as an argument.
            case BuffControlType.ExtendDebuff: own.ExtendDebuff(Target, Data.buffControlValue); break;
            case BuffControlType.Dispel: others.Dispel(Data.buffControlCount); break;
            case BuffControlType.Purify: others.Purify(Data.buffControlCount); break;
            case BuffControlType.Steal: own.Steal(Target, Data.buffControlCount); break;
            case BuffControlType.Transfer: own.Transfer(Target, Data.buffControlCount); break;
        }
    }

    bool CanAct(Creature target) => Data.buffControlType switch
    {
        BuffControlType.Extend => target.BuffSystem.CanExtend(),
        BuffControlType.ExtendDebuff => target.BuffSystem.CanExtendDebuff(),
        BuffControlType.Dispel => target.BuffSystem.CanDispel(),
        BuffControlType.Purify => target.BuffSystem.CanPurify(),
        BuffControlType.Steal => Owner.BuffSystem.CanSteal(target),
        BuffControlType.Transfer => Owner.BuffSystem.CanTransfer(),
        _ => throw new ArgumentException($"{Key} has no buffControlType."),
    };
}
