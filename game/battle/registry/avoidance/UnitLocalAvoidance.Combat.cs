// Walks up to the target, then slides to the place from which it attacks, and stays there.
public partial class UnitLocalAvoidance
{
    /// <summary>How much faster it is than at other times.</summary>
    const float COMBAT_SPEED_MULTIPLIER = 1.5f;
    /// <summary>So near to its place it stands.</summary>
    const float Near = 0.3f;
    const float SlideSpeed = 0.5f;

    /// <summary>From here on it no longer looks for a way to the target.</summary>
    public float m_AttackRange = 1.5f;
    public float m_OptimalAttackDistance = 1.2f;
    public float m_PersonalSpace = 0.5f;
    /// <summary>Off, it comes straight.</summary>
    public bool m_UseSurroundSystem = true;
    public int m_MaxSurroundSlots = 8;

    bool m_IsInitialized;
    bool m_InCombat;
    Creature m_CombatTarget;
    Vector3 m_AssignedPosition;
    float m_OriginalMaxSpeed;

    /// <summary>Takes the ranges from its stats.</summary>
    public void InitializeFromCreature(Creature creature)
    {
        if (creature == null) return;
        var scale = creature.Transform.LocalScale.X;
        m_Creature = creature;
        m_AttackRange = creature.StatSystem.AttackRange * scale;
        m_OptimalAttackDistance = m_AttackRange * 0.8f;
        m_PersonalSpace = m_PathAgent.Radius * scale * 1.5f;
        m_IsInitialized = true;
    }

    public void StartCombat(Creature target)
    {
        if (Unit.IsInvalid(target)) return;
        m_CombatTarget = target;
        m_InCombat = true;
        if (m_OriginalMaxSpeed == 0) m_OriginalMaxSpeed = m_PathAgent.MaxSpeed;
        if (m_Creature != null) m_Unit.SetAISpeed(m_Creature.StatSystem.MoveSpeed * COMBAT_SPEED_MULTIPLIER);
    }

    public void StopCombat()
    {
        m_CombatTarget = null;
        m_InCombat = false;
        if (m_Creature != null) m_Unit.SetAISpeed(m_Creature.StatSystem.MoveSpeed);
        else if (m_OriginalMaxSpeed > 0) m_PathAgent.MaxSpeed = m_OriginalMaxSpeed;
        m_Unit.Stop(false);
    }

    void StepCombat()
    {
        if (Unit.IsInvalid(m_CombatTarget))
        {
            StopCombat();
            return;
        }
        m_AssignedPosition = m_UseSurroundSystem
            ? SurroundCoordinator.RequestOptimalPosition(this, m_CombatTarget, m_OptimalAttackDistance, m_MaxSurroundSlots)
            : InFrontOf(m_CombatTarget, m_OptimalAttackDistance);
        if (DistanceTo(m_CombatTarget.Position) > m_AttackRange)
        {
            m_Unit.Stop(false);
            m_Unit.SetDestination(m_AssignedPosition);
        }
        else if (DistanceTo(m_AssignedPosition) > Near)
        {
            m_Unit.Stop(false);
            Transform.Position += (m_AssignedPosition - m_Unit.Position).Normalized() * (m_PathAgent.MaxSpeed * SlideSpeed * Time.Step);
        }
        else m_Unit.Stop(true);
    }

    /// <summary>The place at that distance from the target on the straight way to it.</summary>
    Vector3 InFrontOf(Creature target, float distance)
    {
        var (to, direction) = (target.Position, (target.Position - m_Unit.Position).Normalized());
        return new Vector3(to.X - direction.X * distance, to.Y - direction.Y * distance, to.Z);
    }

    float DistanceTo(Vector3 place) => Vector2.Distance(m_Unit.Position.XY(), place.XY());
}
