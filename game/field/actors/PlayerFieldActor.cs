/// <summary>The tamer whom the player walks over the field, with their pet.</summary>
public class PlayerFieldActor : FieldActor
{
    PetActor m_PetActor;
    Body m_RigidBody;
    Skeleton m_Skeleton;
    IInteractService m_InteractService;

    public IInputService InputService { get; private set; }
    public IStateService FSM { get; private set; }

    static float MOVE_SPEED => Table.Define.TAMER_DEFAULT_MOVE_SPEED;

    public override void Initialize(FieldObjectData fieldObjectData, Vector3 spawnPosition)
    {
        base.Initialize(fieldObjectData, spawnPosition);
        m_Skeleton.Data = ResourceManager.TamerDefault;
        m_Skeleton.SetAttachments(User.Account.UsingSkins);
        FieldActorManager.Instance.SetAsLocalPlayer(this);
        // The map may have changed since the player was last here.
        if (!User.Field.LastPosition.IsZero && PathfindingUtility.Sample(User.Field.LastPosition, out var place)) SetPosition(place);
        // It outlives its scene, and each scene has a joystick of its own.
        InputService.BindController();
        m_PetActor = ObjectManager.Unit.Spawn<PetActor>(RootManager.Root?.Unit);
        m_PetActor.Initialize(this, User.Creature.PetInfo);
        m_InteractService.Reset();
        FSM.Transition<PlayerActorIdleState>();
        if (PathDisplayManager.IsValid()) PathDisplayManager.Instance.SetPlayer(this);
    }

    public override void Release()
    {
        base.Release();
        if (m_PetActor == null) return;
        ObjectManager.Unit.Despawn(m_PetActor);
        m_PetActor = null;
    }

    /// <summary>Walls stop it in the next physics step.</summary>
    public void Move(Vector2 direction, float deltaTime)
    {
        Direction = direction.WithZ();
        m_RigidBody.MoveTo(m_RigidBody.Position + direction * (MOVE_SPEED * deltaTime));
    }

    public virtual void PlayAnimation(string animationName, bool loop)
    {
        if (m_Skeleton.Playing()?.Clip.Name != animationName) m_Skeleton.Play(animationName, loop);
    }

    public virtual void SetFacing(bool faceRight) => Vantor.Util.Flip(m_Skeleton.Transform, !faceRight);

    protected override void WhenCreated()
    {
        m_Skeleton = InChildren<Skeleton>(inactive: true);
        m_RigidBody = InChildren<Body>(inactive: true);
        InputService = new InputService();
        m_InteractService = new InteractService { Player = this };
        FSM = new StateMachine();
        FSM.AddState(new PlayerActorIdleState(this));
        FSM.AddState(new PlayerActorMoveState(this));
    }

    protected override void EachFrame()
    {
        InputService.Update();
        FSM.Update(Time.Step);
        m_InteractService.Update();
    }
}
