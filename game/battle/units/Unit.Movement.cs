/*
 * Steers a unit through its path agent, or places it directly. FindAgents fetches the agent and
 * the optional avoidance when the unit is created, and the rest relies on them. SetDestination
 * turns the figure and hands over the goal, while speed, Stop and Root govern how the agent
 * follows it. Warp and SetPosition write the transform without telling the agent.
 */
using Vantor;

// Walking is the path agent's work; who moves a unit by hand only sets its position.
public partial class Unit
{
    PathAgent agent;
    Avoidance avoidance;
    /// <summary>
    /// Null means that no next position is set.
    /// </summary>
    Vector3? m_NextPosition;

    /// <summary>Where it last headed, of length 1, or zero.</summary>
    public Vector3 Direction { get; private set; }

    public virtual Vector3 Position => Transform.Position;
    /// <summary>
    /// Scaled by x alone: an agent radius of 0.5 at scale 2 gives 1.
    /// </summary>
    public virtual float Radius => agent.Radius * Transform.LocalScale.X;
    public Vector3 AIPosition => agent.Position;
    public Vector3 BackPosition => Position - Direction;

    public virtual Vector3 NextPosition
    {
        // Throws while none is set, so ask HasNextPosition first.
        get => m_NextPosition.Value;
        set => m_NextPosition = value;
    }

    public bool HasNextPosition
    {
        get => m_NextPosition.HasValue;
        // True overwrites a stored position with zero, so assign NextPosition after it, not
        // before.
        set => m_NextPosition = value ? Vector3.Zero : null;
    }

    internal PathAgent PathAgent => agent;

    /// <summary>
    /// The time scale is multiplied in now; when it changes, the speed has to be set again.
    /// </summary>
    public void SetAISpeed(float aiSpeed) => agent.MaxSpeed = aiSpeed * App.TimeScale;

    /// <summary>Turns there and, unless it is rooted, goes.</summary>
    public void SetDestination(Vector3 destination)
    {
        if (!SceneObject.ActiveInHierarchy) return;
        Direction = (destination - Position).Normalized();
        // Straight up or down, x is 0 and the figure is left unmirrored.
        Flip(Direction.X < 0);
        if (agent.Enabled) agent.Destination = destination;
    }

    public void SetDestination(Vector3 destination, float speed)
    {
        SetAISpeed(speed);
        SetDestination(destination);
    }

    /// <summary>Whoever stands is walked around and doesn't yield.</summary>
    public void Stop(bool isStop)
    {
        agent.IsStopped = isStop;
        // Avoidance may be missing, the agent may not.
        if (avoidance != null) avoidance.IsLocked = isStop;
    }

    public void EnableAI() => SetAIEnable(true);

    public void DisableAI() => SetAIEnable(false);

    public void SetAIEnable(bool isOn) => agent.Enabled = isOn;

    /// <summary>Its way is kept for the time after.</summary>
    public void Root(bool enable) => SetAIEnable(!enable);

    public void Warp(Vector3 worldPosition) => Transform.Position = worldPosition;

    public void SetPosition(Vector3 worldPosition)
    {
        Warp(worldPosition);
        if (RootManager.Root?.Unit is { } holder) Transform.SetParent(holder);
    }

    /// <summary>Puts the point there from which the figure is drawn.</summary>
    public void SetPivotPosition(Vector3 position) => SetPosition(position - GetRenderPivotOffset());

    /// <summary>
    /// The flip node carries the figure, so subtracting its offset puts that node on the wanted
    /// point.
    /// </summary>
    public Vector3 GetRenderPivotOffset() => m_FlipCache.LocalPosition;

    public void SetScale(Vector3 scale) => Transform.LocalScale = scale;

    public void SetRadius(float radius) => agent.Radius = radius;

    public void LookAt(Unit target)
    {
        if (target != null) LookAt(target.Position);
    }

    public void LookAt(Vector3 position) => Flip(position.X < Position.X);

    public void Flip(bool flip) => Util.Flip(m_FlipCache, flip);

    public float SqrDistance(Creature other) => Util.SqrDistance(Position, other.Position);

    protected void SetAvoidanceEnable(bool isOn)
    {
        if (avoidance != null) avoidance.Enabled = isOn;
    }

    void FindAgents()
    {
        agent = Get<PathAgent>();
        avoidance = Get<Avoidance>();
        if (agent == null) return;
        agent.StopsWhenClose = true;
        // Worked out once from the template's radius: 0.5 gives 1.
        agent.NextCornerDistance = agent.Radius * 2;
    }
}
