/// <summary>What a unit's stats start from.</summary>
public struct BaseStat(
    float attackDamage, float healthPoint, float defense, float attackSpeed, float skillChargeSpeed,
    float criticalRate, float criticalDamage, float resistance, float accuracy, float attackRange,
    float moveSpeed, float evasion, float precision, float damageTakenModifier, float healRecieved)
{
    /// <summary>
    /// Each field starts from the parameter of its name, while a default BaseStat has 0 everywhere.
    /// UnitStatSystem.Base copies the numbers into its stats, so a later change here reaches no
    /// unit until Base is called again.
    /// </summary>
    public float attackDamage = attackDamage;
    public float healthPoint = healthPoint;
    public float defense = defense;
    public float attackSpeed = attackSpeed;
    public float skillChargeSpeed = skillChargeSpeed;
    public float criticalRate = criticalRate;
    public float criticalDamage = criticalDamage;
    public float resistance = resistance;
    public float accuracy = accuracy;
    public float attackRange = attackRange;
    public float moveSpeed = moveSpeed;
    public float evasion = evasion;
    public float precision = precision;
    /// <summary>
    /// UnitStatSystem.Base starts this stat and healRecieved at 0, so what is given here doesn't
    /// reach the unit.
    /// </summary>
    public float damageTakenModifier = damageTakenModifier;
    public float healRecieved = healRecieved;
}
