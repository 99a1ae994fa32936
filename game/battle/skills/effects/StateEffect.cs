/*
 * Switches the target into its knockback state and passes the source's position along as the
 * parameter.
 */
using KOL.Vantor.Table;

/// <summary>Pushes the target away.</summary>
public class StateEffect(Skill skill, TableSkillEffectData data) : SkillEffect(skill, data)
{
    public override bool IsAccAffected() => true;

    public override void Apply(int index)
    {
        base.Apply(index);
        if (Unit.IsInvalid(Target)) return;
        if (Data.stateName != "Knockback") throw new NotImplementedException($"{Key} forces the unknown state \"{Data.stateName}\".");
        // Control immunity stops only the push; sound and visuals have already played in the base
        // call.
        if (!Target.HasStatus(Status.ControlImmune)) Target.SetState(Target.FSM.KNOCKBACK_STATE, StateParameter.Create(Source.Position));
    }
}
