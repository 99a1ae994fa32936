/// <summary>A state that knows its machine and the unit that this drives.</summary>
public abstract class UnitState<T, U>(T fsm) : BaseUnitState where T : UnitStateMachine<U>
{
    protected readonly T FSM = fsm;

    protected U Owner => FSM.Owner;

    protected void SetState(BaseUnitState state, IStateParam stateParam) => FSM.SetState(state, stateParam);

    protected T1 GetParam<T1>() => StateParameter.Cast<T1>(StateParam).item1;

    /// <summary>Whether the skill is for the living or the dead, as the creature is.</summary>
    public bool IsValidTarget(Skill skill, Creature creature)
    {
        if (creature == null || skill?.GetFirstAction() is not { } action) return false;
        return (action.ActionTargetSearcher.TargetData.LiveState & (creature.IsDead() ? LiveState.Dead : LiveState.Live)) != 0;
    }
}
