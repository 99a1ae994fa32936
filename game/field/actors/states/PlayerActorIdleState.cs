/// <summary>
/// Starts the Idle animation on entry and hands over to the move state in the first update that
/// finds the input pressed.
/// </summary>
public class PlayerActorIdleState(PlayerFieldActor owner) : StateBase<PlayerFieldActor>(owner)
{
    readonly IInputService m_Input = owner.InputService;

    public override void OnEnter()
    {
        base.OnEnter();
        Owner.PlayAnimation("Idle", true);
    }

    public override void OnUpdate(float deltaTime)
    {
        base.OnUpdate(deltaTime);
        if (m_Input.IsPressed) Owner.FSM.Transition<PlayerActorMoveState>();
    }
}
