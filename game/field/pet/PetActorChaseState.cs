/// <summary>Runs to the place behind the tamer.</summary>
public class PetActorChaseState(PetActor owner) : StateBase<PetActor>(owner)
{
    public PlayerFieldActor PlayerActor => Owner.Owner;

    public override void OnEnter()
    {
        base.OnEnter();
        Owner.PlayAnimation("Walk");
    }

    public override void OnUpdate(float deltaTime)
    {
        base.OnUpdate(deltaTime);
        // Without a tamer it stays in this state and doesn't move.
        if (PlayerActor == null) return;
        if (Owner.IsNear(PlayerActor))
        {
            Owner.FSM.Transition<PetActorIdleState>();
            // Without this it would still take a step after it has become idle.
            return;
        }
        var (at, target) = (Owner.Transform.Position.XY(), PlayerActor.BackPosition.XY());
        // The direction has length 1, so the step depends on speed and time alone: 5 units a
        // second for 0.02 seconds make 0.1. Nearness is measured to the tamer, but the way leads
        // to the place behind.
        Owner.MovePosition(at + (target - at).Normalized() * (PetActor.MOVE_SPEED * deltaTime));
        Owner.LookDirection(target.X > at.X);
    }
}
