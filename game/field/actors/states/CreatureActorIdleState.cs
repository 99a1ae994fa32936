public class CreatureActorIdleState(CreatureFieldActor owner) : StateBase<CreatureFieldActor>(owner)
{
    float m_StartAt, m_Duration;

    public override void OnEnter()
    {
        base.OnEnter();
        m_StartAt = (float)Time.Now;
        m_Duration = UtilRandom.Range(0.5f, 2.5f);
        Owner.Stop(true);
        Owner.SetAnimation("Idle", true);
    }

    public override void OnUpdate(float deltaTime)
    {
        base.OnUpdate(deltaTime);
        if (Vantor.Util.IsPassTime(m_StartAt, m_Duration)) Owner.FSM.Transition<CreatureActorPatrolState>();
    }
}
