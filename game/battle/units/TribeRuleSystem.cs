/// <summary>The advantage that a creature has over some tribes, if any.</summary>
public class TribeRuleSystem
{
    TribeAdvantageType m_AdvantageType;
    float m_AdvantageValue;
    /// <summary>A bit for each tribe.</summary>
    long m_AdvantageFlags;

    public void Initialize(string key)
    {
        var rule = Table.TribeRule.GetData(key);
        m_AdvantageType = rule.advantageType;
        m_AdvantageValue = rule.advantageValue;
        m_AdvantageFlags = 0;
        foreach (var tribe in rule.targets) m_AdvantageFlags |= 1L << (int)tribe;
    }

    public void Release()
    {
        m_AdvantageType = TribeAdvantageType.None;
        m_AdvantageValue = 0;
        m_AdvantageFlags = 0;
    }

    public bool HasAdvantage(TribeType tribe) => (m_AdvantageFlags >> (int)tribe & 1) != 0;

    public TribeAdvantageType GetAdvantageType(TribeType tribe) => HasAdvantage(tribe) ? m_AdvantageType : TribeAdvantageType.None;

    /// <summary>The factor on damage: dealt for an offensive rule, taken for a defensive one.</summary>
    public float GetAdvantageValue(TribeAdvantageType type) => type switch
    {
        TribeAdvantageType.Offensive => m_AdvantageValue,
        TribeAdvantageType.Defensive => 1 - m_AdvantageValue,
        _ => 1,
    };
}
