/*
 * Keeps a pet close to its tamer on the field. WhenCreated finds the skeleton and body and sets up
 * the states, and has to run before Initialize, which gives the pet its owner, look and place and
 * sets it to idle. From then on each frame updates the current state, which asks IsNear and moves,
 * turns and animates the pet through the methods here. While enabled, the pet also changes its
 * look when the player picks another.
 */
using KOL.Vantor.Table;

/// <summary>The creature that keeps the tamer company on the field.</summary>
public partial class PetActor : Component, ITapTarget
{
    /// <summary>Squared. So near to the tamer it stays where it is.</summary>
    const float Near = 1.2f;

    /// <summary>
    /// Seconds in which one animation blends into the next.
    /// </summary>
    const float SecondsToChange = 0.5f;

    Skeleton m_Skeleton;
    Body m_Rigidbody;

    public PlayerFieldActor Owner { get; private set; }
    public IStateService FSM { get; private set; }
    public TableCreatureEvoData TableCreatureEvoData { get; private set; }

    /// <summary>As fast as the tamer.</summary>
    public static float MOVE_SPEED => Table.Define.TAMER_DEFAULT_MOVE_SPEED;

    public void Initialize(PlayerFieldActor actor, UnitInfo info)
    {
        Owner = actor;
        Dress(info);
        // When no place is found near the tamer, the pet stays where it was created.
        if (PathfindingUtility.Sample(actor.Position + UtilRandom.GetOnUnitCircle(Near, Near), out var place)) Transform.Position = place;
        FSM.Transition<PetActorIdleState>();
    }

    /// <summary>
    /// Compares squares, so 1.2 means about 1.1 units; depth doesn't count.
    /// </summary>
    public bool IsNear(FieldActor actor) => Vector2.DistanceSquared(Transform.Position.XY(), actor.Position.XY()) <= Near;

    public void MovePosition(Vector2 position) => m_Rigidbody.MoveTo(position);

    public void LookDirection(bool faceRight) => Vantor.Util.Flip(m_Skeleton.Transform, !faceRight);

    public void PlayAnimation(string animationName)
    {
        // Play may give back null, and then there is nothing to blend.
        if (m_Skeleton.Play(animationName, loop: true) is { } run) run.Mix = SecondsToChange;
    }

    protected override void WhenCreated()
    {
        m_Skeleton = InChildren<Skeleton>(inactive: true);
        m_Rigidbody = Get<Body>();
        FSM = new StateMachine();
        FSM.AddState(new PetActorIdleState(this));
        FSM.AddState(new PetActorChaseState(this));
    }

    protected override void WhenEnabled() => GameEvent.OnPetChanged += OnPetChanged;

    protected override void WhenDisabled()
    {
        GameEvent.OnPetChanged -= OnPetChanged;
        // A show cut short would otherwise leave the player without lobby and joystick.
        StopShow();
    }

    protected override void EachFrame() => FSM.Update(Time.Step);

    /// <summary>Another one takes its place, just where it is.</summary>
    void OnPetChanged(string petGuid) => Dress(User.Creature.PetInfo);

    /// <summary>
    /// Changes looks and table data; owner, place and state stay as they are.
    /// </summary>
    void Dress(UnitInfo info)
    {
        TableCreatureEvoData = Table.CreatureEvo.GetDataByAscend(info.key, info.ascend);
        m_Skeleton.SetSkeletonAnimation(TableCreatureEvoData.spine, loop: true, "Idle");
    }
}
