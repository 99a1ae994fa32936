/// <summary>The entrance of a boss.</summary>
public class CreatureStateAppearance(CreatureStateMachine fsm) : CreatureState(fsm)
{
    SkeletonRun m_TrackEntry;

    public override void OnEnter()
    {
        // The track is kept because its PlayedThrough flag is the only thing that ends the
        // entrance.
        m_TrackEntry = Owner.SetAnimationInternal(CreatureAnimations.Appearance, false, null);
        // Without a track there is no end to wait for, and OnUpdate reads it without a null check.
        if (m_TrackEntry is null) SetState(FSM.IDLE_STATE, null);
    }

    public override void OnUpdate(float deltaTime)
    {
        if (m_TrackEntry.PlayedThrough) SetState(FSM.IDLE_STATE, null);
    }
}
