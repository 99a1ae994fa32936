/// <summary>The numbers that describe a unit in battle.</summary>
public enum StatType
{
    /// <summary>
    /// UnitStatSystem keeps no Stat for this or for Length, so looking up either there throws.
    /// </summary>
    None = 0,
    AttackDamage = 1,
    HealthPoint = 2,
    Defense = 3,
    AttackSpeed = 4,
    SkillChargeSpeed = 5,
    CriticalRate = 6,
    CriticalDamage = 7,
    Resistance = 8,
    Accuracy = 9,
    AttackRange = 10,
    MoveSpeed = 11,
    Evasion = 12,
    Precision = 13,
    DamageTakenModifier = 14,
    HealRecieved = 15,
    Sight = 16,
    /// <summary>
    /// One more than the last stat, so it has to move up when a stat is added.
    /// </summary>
    Length = 17,
}
