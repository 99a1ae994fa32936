/// <summary>Flies after the tamer.</summary>
public class PetActorLeapState(PetActor owner) : StateBase<PetActor>(owner)
{
    /// <summary>
    /// Has to be set before the change to this state, since OnEnter reads it once, for the way the
    /// pet looks and for the flight.
    /// </summary>
    public Vector2 Target { get; set; }

    public override void OnEnter()
    {
        base.OnEnter();
        Owner.PlayAnimation("Walk");
        Owner.LookDirection(Target.X > Owner.Transform.Position.X);
        Owner.Flight.Begin(Target);
    }

    public override void OnUpdate(float deltaTime)
    {
        base.OnUpdate(deltaTime);
        Owner.Flight.Step(deltaTime);
        // Until the flight is over, the state lasts, however far the tamer has gone.
        if (!Owner.Flight.IsOver) return;
        Owner.FSM.Transition<PetActorIdleState>();
        Owner.Flight.Land();
    }

    public override void OnExit()
    {
        base.OnExit();
        // Also reached when another state breaks the flight off halfway.
        Owner.Flight.End();
    }
}
