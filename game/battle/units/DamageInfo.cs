/// <summary>How a hit is to be treated. Left as it is, it is a plain one.</summary>
public struct DamageInfo
{
    public bool isCritical;
    public SkillType skillType;
    public DamageType damageType;
    public float damageTypeValue;
    /// <summary>The most that the hit takes; 0 for no limit.</summary>
    public float damageCap;
    public DamageSource damageSource;
    /// <summary>The group of the buff that hits, such as "DOT".</summary>
    public string damageSourceGroupKey;
    public EffectSource effectSource;
}
