using Vantor;

/// <summary>Goes somewhere near its place. If it can't get there, it gives up after a while.</summary>
public class CreatureActorPatrolState(CreatureFieldActor owner) : StateBase<CreatureFieldActor>(owner)
{
    const float MIN_RADIUS = 1, MAX_RADIUS = 3;

    /// <summary>Squared.</summary>
    const float Arrived = 0.5f;

    float m_StartAt, m_Duration;
    Vector3 m_Destination;

    public override void OnEnter()
    {
        base.OnEnter();
        m_StartAt = (float)Time.Now;
        m_Duration = UtilRandom.Range(2f, 4f);
        Owner.Stop(false);
        Owner.SetAnimation("Walk", true);
        m_Destination = Owner.StartPosition + UtilRandom.GetOnUnitCircle(MIN_RADIUS, MAX_RADIUS);
    }

    public override void OnUpdate(float deltaTime)
    {
        base.OnUpdate(deltaTime);
        Util.LookAt2D(Owner.flip.Transform, m_Destination);
        Owner.SetDestination(m_Destination);
        if (Util.IsPassTime(m_StartAt, m_Duration) || Util.SqrDistance(Owner.Position, m_Destination) < Arrived)
            Owner.FSM.Transition<CreatureActorIdleState>();
    }
}
