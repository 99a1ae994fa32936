/// <summary>
/// Stands still until the tamer is no longer near, then gives way to the chase; without a tamer it
/// goes on standing.
/// </summary>
public class PetActorIdleState(PetActor owner) : StateBase<PetActor>(owner)
{
    public PlayerFieldActor PlayerActor => Owner.Owner;

    public override void OnEnter()
    {
        base.OnEnter();
        Owner.PlayAnimation("Idle");
    }

    public override void OnUpdate(float deltaTime)
    {
        base.OnUpdate(deltaTime);
        if (PlayerActor != null && !Owner.IsNear(PlayerActor)) Owner.FSM.Transition<PetActorChaseState>();
    }
}
