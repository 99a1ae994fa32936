/*
 * Holds what a creature is in battle and carries it from spawning to its return to the pool.
 * Initialize binds the object to a unit, resets its counters and systems and registers it with the
 * unit manager; OnUpdate then drives the systems, and Release undoes it all. The object can be
 * used again, so each Initialize needs a Release before the next one. Initialize leaves the health
 * alone: BaseStat has to follow to set the stats and fill it. The health bar is made separately
 * and may be missing.
 */
using KOL.Vantor.Table;

/// <summary>A creature in battle: it fights by itself, as its state machine decides.</summary>
public partial class Creature : Unit, ISkillSpawnable
{
    /// <summary>The snapshot that it was made from.</summary>
    public UnitInfo Info { get; private set; }
    public TableCreatureData TableCreatureData { get; private set; }
    /// <summary>The form that it has at its ascension.</summary>
    public TableCreatureEvoData TableCreatureEvoData { get; private set; }
    /// <summary>Of a wild one: how often it is met.</summary>
    public SpawnRate SpawnRate { get; set; }

    /// <summary>
    /// The systems are made once and live as long as the object, so each has to be initialized and
    /// released with every use. Only the state machine is made anew.
    /// </summary>
    public StatusSystem StatusSystem { get; } = new();
    public SkillSystem SkillSystem { get; }
    public BuffSystem BuffSystem { get; }
    public UnitStatSystem StatSystem { get; } = new();
    public TribeRuleSystem TribeRuleSystem { get; } = new();
    public FloatingTextSystem FloatingTextSystem { get; }
    public CreatureStateMachine FSM { get; private set; }

    public UIActorHud UIHealthBar { get; private set; }

    // What stat effects can grow with; counted anew in each battle.
    public int KillCount { get; private set; }
    public int CritDamageGivenCount { get; private set; }
    /// <summary>
    /// Revive starts the other three counts over, but this one goes on until the next Initialize.
    /// </summary>
    public int DamageTakenCount { get; private set; }
    public int ActiveSkillUsageCount;

    public Creature()
    {
        SkillSystem = new SkillSystem(this);
        BuffSystem = new BuffSystem(this);
        FloatingTextSystem = new FloatingTextSystem(this);
    }

    /// <summary>
    /// This and the other table values can be read only after Initialize, which looks up the rows.
    /// </summary>
    public override string Key => TableCreatureData.Key;
    public override string Name => Localize.Get(TableCreatureEvoData.name);
    public string Guid => Info.guid;
    public TribeType Tribe => TableCreatureData.tribe;

    public float Sight => float.MaxValue;
    /// <summary>
    /// A range of 2 at a scale of 1.5 reaches 3.
    /// </summary>
    public float ScaledAttackRange => StatSystem.AttackRange * Transform.LocalScale.X;
    /// <summary>Its living team without itself.</summary>
    public int AllyCount => UnitManager.Instance.GetAllyAliveCount(Team) - 1;

    public override bool Visible
    {
        get => base.Visible;
        set
        {
            base.Visible = value;
            GetSocket(UnitTransformSocket.Flip).SceneObject.Active = value;
        }
    }

    public void Initialize(UnitInfo info, Player player, Team team)
    {
        Initialize(info.key, player, team);
        Info = info;
        TableCreatureData = Table.Creature.GetData(info.key);
        TableCreatureEvoData = Table.CreatureEvo.GetDataByAscend(info.key, info.ascend);
        m_IsDead = false;
        // The ice shield's effect may not exist yet at this point; the setter of the count allows
        // for that.
        ResetPoints();
        KillCount = CritDamageGivenCount = ActiveSkillUsageCount = DamageTakenCount = 0;

        StatusSystem.Initialize();
        StatSystem.Initialize();
        SkillSystem.Initialize();
        BuffSystem.Initialize();
        FloatingTextSystem.Initialize();
        FSM = new CreatureStateMachine();
        FSM.Initialize(this);

        SetMovable(true);
        UnitManager.Instance.Add(this);
        // Release takes these listeners off again. Without that, a reused object would hear each
        // change twice.
        StatusSystem.OnStatusChanged += UpdateStatusView;
        ListenToBuffs();
        // Waits hidden on the body; the setter of IceshieldCount shows it as long as there are
        // charges.
        m_IceshieldObject = ObjectManager.Effect.Spawn<EffectObject>("Effect_Iceshield", SocketBody);
        m_IceshieldObject.SceneObject.Active = false;
    }

    /// <summary>Also works on an object that is back in its pool already, as at the end of a battle.</summary>
    public override void Release()
    {
        base.Release();
        StatusSystem.Release();
        SkillSystem.Release();
        BuffSystem.Release();
        TribeRuleSystem.Release();
        FloatingTextSystem.Release();
        FSM.Release();

        if (UIHealthBar != null)
        {
            UIHealthBar.Release();
            ObjectManager.UI.Despawn(UIHealthBar);
            UIHealthBar = null;
        }
        // Has to come before the despawn: the setter hides the effect through the field that is
        // cleared below.
        IceshieldCount = 0;
        ObjectManager.Effect.Despawn(m_IceshieldObject);
        m_IceshieldObject = null;
        UnitManager.Instance.Remove(this);
        ObjectManager.Unit.Despawn(this);
        SetMovable(false);
        // Comes last, so that listeners still hear what changes during the release, such as the
        // ice shield's charges going to 0.
        ForgetListeners();
    }

    /// <summary>The order counts: who changes state acts in the same frame.</summary>
    public override void OnUpdate(float deltaTime)
    {
        FSM.UpdateState(deltaTime);
        SkillSystem.OnUpdate(deltaTime);
        BuffSystem.OnUpdate(deltaTime);
        FloatingTextSystem.OnUpdate(deltaTime);
    }

    public void SetState(BaseUnitState state, IStateParam stateParam) => FSM.SetState(state, stateParam);

    public void InitializeHealthBar() => UIHealthBar = UIStatusUtility.SpawnHealthBar(this);

    public void ToggleHealthBar(bool enabled)
    {
        if (UIHealthBar != null) UIHealthBar.SceneObject.Active = enabled;
    }

    public void LookAtNearestEnemy()
    {
        // The creature and the team it looks for are handed over as a value, because the static
        // filter can't capture them. Without a living enemy it keeps its direction.
        var nearest = UnitManager.Instance.FindNearestCreature(this, float.MaxValue, (Self: this, Team: TeamSystem.FindTarget(this, true, PrimaryTargetGroup.ENEMY)),
            static (other, enemy) => other.Team == enemy.Team && other != enemy.Self && other.IsAlive());
        if (nearest != null) LookAt(nearest);
    }

    /// <summary>Without the path agent others walk through it.</summary>
    void SetMovable(bool isOn)
    {
        SetAIEnable(isOn);
        SetAvoidanceEnable(isOn);
    }
}
