/// <summary>Waits for somebody to fight.</summary>
public class CreatureStateIdle(CreatureStateMachine fsm) : CreatureState(fsm)
{
    public override void OnEnter() => Rest();

    public override void OnUpdate(float deltaTime)
    {
        // Pushed away or confused, the stunned get here before they come to.
        if (!GameMode.InProgress || Owner.BuffSystem.HasBuff(BuffType.State) || Owner.SkillSystem.FindAISearchTarget(true) is not { } target) return;
        Owner.ChasingTarget = target;
        SetState(FSM.CHASE_STATE, StateParameter.Create(target));
    }
}
