/// <summary>Waits for somebody to fight.</summary>
public class CreatureStateIdle(CreatureStateMachine fsm) : CreatureState(fsm)
{
    public override void OnEnter() => Rest();

    public override void OnUpdate(float deltaTime)
    {
        if (!GameMode.InProgress || Owner.SkillSystem.FindAISearchTarget(true) is not { } target) return;
        Owner.ChasingTarget = target;
        SetState(FSM.CHASE_STATE, StateParameter.Create(target));
    }
}
