/// <summary>
/// Moves the owner along the input direction on each update while the input is pressed, and goes
/// back to idle, without a last step, in the first update where it is not.
/// </summary>
public class PlayerActorMoveState(PlayerFieldActor owner) : StateBase<PlayerFieldActor>(owner)
{
    readonly IInputService m_Input = owner.InputService;

    public override void OnEnter()
    {
        base.OnEnter();
        Owner.PlayAnimation("Walk", true);
    }

    public override void OnUpdate(float deltaTime)
    {
        base.OnUpdate(deltaTime);
        if (!m_Input.IsPressed)
        {
            Owner.FSM.Transition<PlayerActorIdleState>();
            return;
        }
        var direction = m_Input.Direction;
        Owner.Move(direction, deltaTime);
        // A purely vertical direction keeps the last facing.
        if (direction.X != 0) Owner.SetFacing(direction.X > 0);
    }
}
