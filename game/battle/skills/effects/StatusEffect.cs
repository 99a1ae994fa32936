/*
 * Adds the row's status as a lasting one, after enemies had their roll to resist, and Cancel
 * removes that same status from the latest target.
 */
using KOL.Vantor.Table;

/// <summary>Gives a status, for good unless it is cancelled.</summary>
public class StatusEffect(Skill skill, TableSkillEffectData data) : SkillEffect(skill, data)
{
    public override bool IsAccAffected() => true;

    public override void Apply(int index)
    {
        base.Apply(index);
        if (Target != null) Target.StatusSystem.AddLasting(Data.status);
    }

    public override void Cancel()
    {
        if (Target != null) Target.StatusSystem.RemoveLasting(Data.status);
    }
}
