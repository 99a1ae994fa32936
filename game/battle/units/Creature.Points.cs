// Health, and what stands before it: shield, ice shield and the gauge of a channel.
public partial class Creature
{
    float m_HealthPoint;
    float m_ShieldPoint;
    float m_ChannelingGauge;
    int m_IceshieldCount;
    EffectObject m_IceshieldObject;

    /// <summary>0 or less is dead. As soon as it is above 0 a new life begins.</summary>
    public float healthPoint
    {
        get => m_HealthPoint;
        set
        {
            m_HealthPoint = value;
            if (value > 0) m_IsDead = false;
        }
    }

    public float MaxShieldPoint => StatSystem.HealthPoint;

    public float HealthRate => StatSystem.HealthPoint > 0 ? healthPoint / StatSystem.HealthPoint : 0;

    public float ShieldPoint
    {
        get => m_ShieldPoint;
        set
        {
            var before = m_ShieldPoint;
            m_ShieldPoint = Rmath.Min(value, MaxShieldPoint);
            if (m_ShieldPoint != before) OnShieldPointChanged?.Invoke(this, null, before, m_ShieldPoint);
        }
    }

    /// <summary>Worn down by damage; at 0 the channel breaks.</summary>
    public float ChannelingGauge
    {
        get => m_ChannelingGauge;
        set
        {
            var before = m_ChannelingGauge;
            m_ChannelingGauge = Rmath.Max(value, 0);
            if (!Floats.AreClose(before, m_ChannelingGauge)) OnChannelingGaugeChanged?.Invoke(this, before, m_ChannelingGauge);
        }
    }

    /// <summary>Each charge takes most of one hit.</summary>
    public int IceshieldCount
    {
        get => m_IceshieldCount;
        set
        {
            var before = m_IceshieldCount;
            if (before == value) return;
            m_IceshieldCount = value;
            if (m_IceshieldObject != null) m_IceshieldObject.SceneObject.Active = value > 0;
            OnIceshieldCountChanged?.Invoke(this, before, value);
        }
    }

    public bool IsAlive() => healthPoint > 0;
    public bool IsDead() => healthPoint <= 0;

    /// <summary>Nobody waits to be revived: a revival comes at once or not at all.</summary>
    public bool IsReviveState() => false;

    public bool IsDeadWithNoRevival() => IsDead() && !IsReviveState();

    public override bool IsValid() => base.IsValid() && IsAlive();

    void ResetPoints()
    {
        ShieldPoint = 0;
        ChannelingGauge = 0;
        IceshieldCount = 0;
    }
}
