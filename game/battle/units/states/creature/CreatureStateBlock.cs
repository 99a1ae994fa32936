/// <summary>Would strike, but may not.</summary>
public class CreatureStateBlock(CreatureStateMachine fsm) : CreatureState(fsm)
{
    public override void OnEnter()
    {
        Owner.LookAtNearestEnemy();
        Rest();
        // Checks at once, so that a block already over is left on entry and not an update later.
        OnUpdate(App.DeltaTime);
    }

    public override void OnUpdate(float deltaTime)
    {
        if (Owner.SkillSystem.FindAvailable(true) is not { } skill || !IsBlocked(skill)) SetState(FSM.IDLE_STATE, null);
    }
}
