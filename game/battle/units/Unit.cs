using Vantor;

/// <summary>Somebody on the battle map. Units come from a pool: Initialize and Release bracket each of their lives.</summary>
public abstract partial class Unit : Component, IRadialObject, IKdTransform
{
    public abstract string Key { get; }
    public abstract string Name { get; }

    public Team Team { get; private set; }
    public Player Player { get; private set; }

    /// <summary>From Initialize to Release.</summary>
    public bool IsActive { get; private set; }

    /// <summary>Off while a cut-in holds the fight.</summary>
    public bool IsUpdate { get; private set; }

    public bool IsLocalPlayer => Team == Team.Player1;
    public Team Enemy => TeamSystem.GetOpponent(Team);

    /// <summary>Whom it walks up to or attacks.</summary>
    public virtual Creature ChasingTarget { get; set; }
    public virtual Creature NearestOpponent { get; set; }
    /// <summary>Whom a taunt makes it attack.</summary>
    public virtual Creature ForceTarget { get; set; }
    /// <summary>Who takes a share of its damage.</summary>
    public virtual Creature ProtectionTarget { get; set; }

    /// <summary>The bubble in which it speaks.</summary>
    public UIActorHudTalk UITalk { get; private set; }

    public int Layer
    {
        get => SceneObject.Layer;
        set => Util.SetLayer(SceneObject, value);
    }

    public static bool IsInvalid(Creature creature) => creature == null || !creature.IsActive || creature.healthPoint <= 0;

    public static bool IsValid(Creature creature) => !IsInvalid(creature);

    public static bool IsInvalid(Unit unit) => unit == null || !unit.IsValid();

    public virtual bool IsValid() => this != null && SceneObject.ActiveInHierarchy;

    public void SetUpdate(bool enable) => IsUpdate = enable;

    public virtual void OnUpdate(float deltaTime) { }

    public virtual void Initialize(string key, Player player, Team team)
    {
        IsActive = IsUpdate = true;
        (Player, Team) = (player, team);
        ChasingTarget = null;
        UITalk = UIStatusUtility.SpawnTalk(this);
        Layer = this is Creature ? Layers.Entity : Layers.Default;
        SetForceIdle();
        if (Collider != null) Collider.Enabled = true;
        ResetMeshRenderer();
        EnableAI();
        ResetTween();
        Visible = true;
        Dark = Color.Clear;
        Alpha = 1;
    }

    public virtual void Release()
    {
        if (UITalk != null)
        {
            UITalk.Release();
            ObjectManager.UI.Despawn(UITalk);
            UITalk = null;
        }
        IsActive = false;
        ChasingTarget = null;
    }

    public UIActorHudTalk Talk(string message) => UITalk.SetText(message).Toggle(true);

    protected override void WhenCreated()
    {
        FindFigure();
        FindAgents();
        UnitSocketSystem = new UnitSocketSystem();
        UnitSocketSystem.Initialize(this);
        m_FlipCache = GetSocket(UnitTransformSocket.Flip);
    }

    protected override void WhenDestroyed() => ResetTween();
}
