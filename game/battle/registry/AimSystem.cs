/// <summary>Marks the creature that the player's tamer aims at.</summary>
public partial class AimSystem : Vantor.MonoSingleton<AimSystem>
{
    /// <summary>Of the marker, which is shown and hidden as a whole.</summary>
    Animator m_Animator;
    Creature m_TraceTarget;
    /// <summary>It is the one that the tamer chases, not just the nearest opponent.</summary>
    bool m_IsSelectedTarget;

    /// <summary>Null for none.</summary>
    public void Bind(Creature creature)
    {
        if (m_TraceTarget == creature) return;
        m_TraceTarget = creature;
        Show(false);
    }

    protected override void WhenCreated()
    {
        base.WhenCreated();
        m_Animator = InChildren<Animator>(inactive: true);
    }

    protected override void EachFrame()
    {
        if (UnitManager.Instance?.LocalPlayer is not { } player)
        {
            Bind(null);
            return;
        }
        m_IsSelectedTarget = player.NearestOpponent == null;
        Bind(m_IsSelectedTarget ? player.ChasingTarget : player.NearestOpponent);
    }

    /// <summary>When everybody has moved.</summary>
    protected override void AfterFrame()
    {
        var isAimed = m_TraceTarget != null && !m_TraceTarget.IsDeadWithNoRevival();
        Show(isAimed);
        if (!isAimed) return;
        m_Animator.Set("Selected", m_IsSelectedTarget);
        m_Animator.Transform.Position = m_TraceTarget.GetSocketPosition(UnitTransformSocket.Foot);
    }

    void Show(bool isOn) => m_Animator.SceneObject.Active = isOn;
}
