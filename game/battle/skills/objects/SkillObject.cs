using Vantor;

/// <summary>A projectile, a zone or a laser. The unit registry moves it on; it ends by the rule of its row.</summary>
public partial class SkillObject : BaseSkillObject, ITouches
{
    /// <summary>How high an arc is pulled above the middle of its way.</summary>
    const float ArcHeight = 3;

    Body m_Rigidbody;
    TrailRenderer m_LineRenderer;
    float m_CurTime;
    int m_StartFrame;

    /// <summary>Null while it waits in its pool.</summary>
    public SkillAction Action { get; private set; }
    public Vector3 Direction { get; private set; }
    public Vector3 Center { get; private set; }
    public float Speed { get; private set; }
    public float Duration { get; private set; }

    public bool IsStartFrame => m_StartFrame == Time.Frame;
    public override Vector3 Position => Transform.Position;

    /// <summary>On the map for this action; once back in the pool it belongs to nobody.</summary>
    public bool IsOf(SkillAction action) => ReferenceEquals(Action, action);

    public override void Initialize(Creature owner, Skill skill, SkillAction action, Vector3 start, Vector3 end, Creature target)
    {
        base.Initialize(owner, skill, action, start, end, target);
        m_Targets.Clear();
        Action = action;
        Center = (Start + End) / 2 + Vector3.UnitY * ArcHeight;
        Direction = (end - start).Normalized();
        (Speed, Duration) = (ObjectData.speed, ObjectData.lifetime);
        m_CurTime = m_Cycle = 0;
        m_StartFrame = Time.Frame;
        if (ActionData.objectType == SkillObjectType.Laser) ApplyLaser();
        UnitManager.Instance.AddSkillObject(this);
    }

    public void OnUpdate(float deltaTime)
    {
        // Somebody has taken it back earlier in this frame.
        if (Action is null) return;
        m_CurTime += deltaTime;
        m_Cycle += deltaTime;
        Move(deltaTime);
        ApplyPeriodically();
        if (ObjectData.destroyTiming == DestroyTiming.DurationEnded && m_CurTime >= Duration) Despawn();
        if (ActionData.objectType == SkillObjectType.Laser) DrawLaser();
    }

    /// <summary>Most go on by their own rule when their skill is cancelled.</summary>
    public override void Cancel()
    {
        if (ActionData.destroyOnCancel) Despawn();
    }

    public void Despawn()
    {
        if (Action is null) return;
        if (!string.IsNullOrEmpty(ObjectData.prefabOnDestroy)) Effect.SkillEffect(ObjectData.prefabOnDestroy, Position);
        Release();
    }

    public void Release()
    {
        Action = null;
        UnitManager.Instance.RemoveSkillObject(this);
        ObjectManager.Skill.Despawn(this);
    }

    protected override void WhenCreated()
    {
        m_Collider = Get<Collider>();
        m_Rigidbody = Get<Body>();
        m_LineRenderer = InChildren<TrailRenderer>(inactive: true);
        Util.SetLayer(SceneObject, Layers.Entity);
        ListenToClip();
    }

    protected override void WhenEnabled() => ShowTrail(true);

    protected override void WhenDisabled() => ShowTrail(false);

    void ShowTrail(bool isOn)
    {
        if (m_LineRenderer == null) return;
        m_LineRenderer.Clear();
        m_LineRenderer.Enabled = isOn;
    }

    void Move(float deltaTime)
    {
        if (ObjectData.movementType == MovementType.Direct)
        {
            // Straight flights last half as long as their row says.
            m_CurTime += deltaTime;
            m_Rigidbody?.MoveTo(m_Rigidbody.Position + Direction.XY() * (Speed * deltaTime));
        }
        else if (ObjectData.movementType == MovementType.Curve)
        {
            if (m_CurTime >= Duration) ApplyCurved();
            else FollowArc(m_CurTime / Duration);
        }
    }

    void FollowArc(float way)
    {
        var point = Util.Bezier(Start.XY(), Center.XY(), End.XY(), way).WithZ();
        Util.LookAt(this, point);
        Transform.Position = point;
    }
}
