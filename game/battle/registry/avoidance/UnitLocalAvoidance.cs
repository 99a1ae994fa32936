/// <summary>Has a unit make room for others, and can lead it to a place of its own around a target.</summary>
public partial class UnitLocalAvoidance : Component
{
    const int Neighbours = 10;
    const float HorizonSeconds = 0.6f;

    /// <summary>All that are enabled, in the order in which they were.</summary>
    static readonly List<UnitLocalAvoidance> s_AllUnits = [];

    Unit m_Unit;
    Creature m_Creature;
    PathAgent m_PathAgent;

    public Team Team => m_Unit.Team;

    protected override void WhenCreated()
    {
        m_Unit = Get<Unit>();
        m_Creature = m_Unit as Creature;
        m_PathAgent = Get<PathAgent>();
    }

    protected override void WhenEnabled()
    {
        if (!s_AllUnits.Contains(this)) s_AllUnits.Add(this);
        if (Get<Avoidance>() is not { } avoidance) return;
        avoidance.MaxNeighbours = Neighbours;
        avoidance.Horizon = HorizonSeconds;
    }

    protected override void WhenDisabled()
    {
        s_AllUnits.Remove(this);
        if (m_CombatTarget is not null && !m_CombatTarget.IsValid()) SurroundCoordinator.CleanupTarget(m_CombatTarget);
    }

    protected override void EachFrame()
    {
        if (m_IsInitialized && m_InCombat && m_CombatTarget is not null && m_Unit.IsActive && m_Unit.IsUpdate) StepCombat();
    }
}
