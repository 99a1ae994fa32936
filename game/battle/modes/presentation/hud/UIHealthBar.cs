/// <summary>The health of a creature. What it has just lost stays pale for a moment and then chips off.</summary>
public partial class UIHealthBar : Component
{
    /// <summary>
    /// The share of the remaining gap that chips off per second, not a fixed width of the bar.
    /// </summary>
    public const float CHIP_SPEED = 2;
    public const float PAUSE_BEFORE_CHIP = 0.33f;

    // Both filled: what it has, and what it had.
    public Image frontHealthBar;
    public Image backHealthBar;

    // Stretched by their anchors; a layout may lack them.
    [MayBeMissing] public RectTransform shieldBarRect;
    [MayBeMissing] public RectTransform damageThresholdRect;
    [MayBeMissing] public UIHealthBarGrid healthBarGrid;

    float m_CurHealth, m_MaxHealth, m_CurShield, m_CurDamageThreshold;
    float m_PauseTime;
    bool m_IsPause = true;

    public Creature Owner { get; private set; }

    /// <summary>
    /// Does not detach from an earlier creature, so Release has to come before a second call. With
    /// null it only clears the owner, and Release then has nothing to do.
    /// </summary>
    public void Initialize(Creature creature)
    {
        Owner = creature;
        if (creature == null) return;
        creature.OnHealthPointChanged += OnHealthPointChanged;
        creature.OnShieldPointChanged += OnShieldPointChanged;
        creature.OnChannelingGaugeChanged += OnChannelingGaugeChanged;
        m_MaxHealth = creature.StatSystem.HealthPoint;
        (m_CurHealth, m_CurShield, m_CurDamageThreshold) = (creature.healthPoint, creature.ShieldPoint, creature.ChannelingGauge);
        // Sets the front and the back bar to the same level, so health lost before the bar
        // appeared does not show as a fresh loss.
        RefreshHealthBar();
        RefreshShieldBar();
        RefreshDamageThresholdBar();
        if (healthBarGrid != null) healthBarGrid.UpdateGrid(m_MaxHealth);
    }

    public void Release()
    {
        if (Owner == null) return;
        Owner.OnHealthPointChanged -= OnHealthPointChanged;
        Owner.OnShieldPointChanged -= OnShieldPointChanged;
        Owner.OnChannelingGaugeChanged -= OnChannelingGaugeChanged;
    }

    public void PlayAnimation(float health, float maxHealth)
    {
        (m_CurHealth, m_MaxHealth) = (health, maxHealth);
        UpdateHealthBar(immediate: false);
    }

    /// <summary>
    /// Moves both bars at once, so nothing chips off. PlayAnimation lowers only the front one on a
    /// loss and leaves the back one for EachFrame to bring down.
    /// </summary>
    public void Refresh(float health, float maxHealth)
    {
        (m_CurHealth, m_MaxHealth) = (health, maxHealth);
        RefreshHealthBar();
    }

    protected override void EachFrame()
    {
        var (back, front) = (backHealthBar.FillAmount, frontHealthBar.FillAmount);
        if (!(back > front)) return;
        if (m_IsPause)
        {
            m_PauseTime -= Time.Step;
            // The frame in which the pause runs out still returns below; chipping begins in the
            // next one.
            m_IsPause = m_PauseTime > 0;
            return;
        }
        // The step shrinks with the gap, so the end comes slowly: with back 1, front 0.6 and a
        // step of 0.02 s, the back loses 0.4 * 2 * 0.02 = 0.016.
        back -= (back - front) * CHIP_SPEED * Time.Step;
        // A frame longer than half a second would carry the back bar past the front one; the front
        // is the lower limit.
        backHealthBar.FillAmount = MathF.Max(back, front);
    }

    void OnHealthPointChanged(Creature target, Creature source, float prev, float curr)
    {
        // Kept from before the update, so that the grid is redrawn only when the highest health
        // has changed.
        var before = m_MaxHealth;
        m_CurHealth = curr;
        m_MaxHealth = target.StatSystem.HealthPoint;
        if (healthBarGrid != null && !Floats.AreClose(before, m_MaxHealth)) healthBarGrid.UpdateGrid(m_MaxHealth);
        UpdateHealthBar(immediate: false);
        // The threshold is drawn as a part of the health and has to move with it; UpdateHealthBar
        // redraws the shield but not this bar.
        RefreshDamageThresholdBar();
    }

    void OnShieldPointChanged(Creature target, Creature source, float prev, float curr)
    {
        m_CurShield = curr;
        RefreshShieldBar();
    }

    void OnChannelingGaugeChanged(Creature target, float prev, float curr)
    {
        m_CurDamageThreshold = curr;
        RefreshDamageThresholdBar();
    }
}
