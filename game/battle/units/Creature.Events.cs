// Listeners are called at once, in the order in which they joined, and may change the creature again.
public partial class Creature
{
    /// <summary>Whom it has just killed.</summary>
    public event Action<Creature> OnKill;
    /// <summary>By whom. Whoever revives it now spares it the rest of dying.</summary>
    public event Action<Creature> OnDead;

    // Target, source and amount.
    public event Action<Creature, Creature, float> OnDamageGiven;
    public event Action<Creature, Creature, float> OnDamageTaken;
    public event Action<Creature, Creature, float> OnHealTaken;

    // Target, source, before and after.
    public event Action<Creature, Creature, float, float> OnHealthPointChanged;
    public event Action<Creature, Creature, float, float> OnShieldPointChanged;
    public event Action<Creature, float, float> OnChannelingGaugeChanged;
    public event Action<Creature, int, int> OnIceshieldCountChanged;

    /// <summary>One has come or gone. The buff system forgets its own listeners with each life; these hear of the next one too.</summary>
    public event Action<Buff> OnBuffsChanged;

    void ForgetListeners()
    {
        OnKill = null;
        OnDead = null;
        OnDamageGiven = OnDamageTaken = OnHealTaken = null;
        OnHealthPointChanged = OnShieldPointChanged = null;
        OnChannelingGaugeChanged = null;
        OnIceshieldCountChanged = null;
        OnBuffsChanged = null;
        StatusSystem.OnStatusChanged -= UpdateStatusView;
        BuffSystem.OnBuffAdded -= OnBuffChanged;
        BuffSystem.OnBuffRemoved -= OnBuffChanged;
    }

    /// <summary>To be done again whenever the buff system has started over.</summary>
    void ListenToBuffs()
    {
        BuffSystem.OnBuffAdded += OnBuffChanged;
        BuffSystem.OnBuffRemoved += OnBuffChanged;
    }
}
