public abstract class CreatureState(CreatureStateMachine fsm) : UnitState<CreatureStateMachine, Creature>(fsm)
{
    /// <summary>Turns to an active skill as soon as one is ready, whatever else it was about to do.</summary>
    public bool TryUseActiveSkill()
    {
        if (!Owner.SkillSystem.TryFindActiveSkill(true, out var skill) || skill.GetFirstAction() is not { } action) return false;
        Owner.ChasingTarget = action.ActionTargetSearcher.GetUniqueTarget();
        SetState(FSM.CHASE_STATE, StateParameter.Create(Owner.ChasingTarget));
        return true;
    }

    protected bool IsBlocked(Skill skill) => skill.SkillType switch
    {
        SkillType.BasicAttack => Owner.HasStatus(Status.BlockAttack),
        SkillType.Active => Owner.HasStatus(Status.BlockSkill),
        _ => false,
    };

    /// <summary>Stands there and breathes.</summary>
    protected void Rest()
    {
        Owner.Stop(true);
        Owner.SetAnimationInternal(CreatureAnimations.Idle, true, null);
    }
}
