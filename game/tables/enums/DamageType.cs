/// <summary>A special rule of a hit; the number behind it is the hit's damageTypeValue.</summary>
public enum DamageType
{
    Normal = 0,
    IgnoreDef = 1,
    IgnoreShield = 2,
    /// <summary>Times the number when the target carries a buff.</summary>
    BuffReduction = 3,
    /// <summary>Times the number when the target is stunned.</summary>
    StunBonus = 4,
    /// <summary>Times the number when the attacker carries no debuff.</summary>
    NoAppliedDebuffSelf = 5,
    /// <summary>More by the number for each living ally of the attacker.</summary>
    AllyCount = 6,
    /// <summary>More by the number when the target suffers damage over time.</summary>
    DamageAmpOnDotTarget = 7,
}
