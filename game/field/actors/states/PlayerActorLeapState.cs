/// <summary>Flies to another puffball and hops off it. Meanwhile nobody steers.</summary>
public class PlayerActorLeapState(PlayerFieldActor owner) : StateBase<PlayerFieldActor>(owner)
{
    /// <summary>
    /// False during the first hop, to Leap.Over, and true during the second, to Leap.To. It picks
    /// the sound and decides whether the end of a flight starts another hop or ends the leap.
    /// </summary>
    bool m_HasBounced;

    /// <summary>
    /// Has to be set before the transition into this state, as OnEnter reads it at once.
    /// </summary>
    public MapLeap Leap { get; set; }

    public override void OnEnter()
    {
        base.OnEnter();
        // The machine uses the same instance for the next leap, so the flag of the last one has to
        // go.
        m_HasBounced = false;
        Owner.PlayAnimation("Fly", true);
        if (Leap.To.X != Leap.From.X) Owner.SetFacing(Leap.To.X > Leap.From.X);
        Hop(Leap.Over);
    }

    public override void OnUpdate(float deltaTime)
    {
        base.OnUpdate(deltaTime);
        Owner.Flight.Step(deltaTime);
        if (!Owner.Flight.IsOver) return;
        if (m_HasBounced)
        {
            // The transition runs OnExit first, so Flight.End comes before Flight.Land.
            Owner.FSM.Transition<PlayerActorIdleState>();
            Owner.Flight.Land();
            return;
        }
        m_HasBounced = true;
        Hop(Leap.To);
    }

    public override void OnExit()
    {
        base.OnExit();
        Owner.Flight.End();
    }

    void Hop(Vector2 to)
    {
        SoundManager.Instance.OnPlay(m_HasBounced ? SoundKey.Sound_Common_Spray_1 : SoundKey.Sound_Common_Wave_1);
        Owner.Flight.Begin(to);
    }
}
