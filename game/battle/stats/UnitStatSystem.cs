/// <summary>The stats of a unit in battle.</summary>
public class UnitStatSystem : BaseStatSystem<StatType>
{
    /// <summary>
    /// No field of BaseStat carries a sight, so Base uses this number for each unit.
    /// </summary>
    const float BaseSight = 100;

    /// <summary>
    /// These fields and the dictionary of the base class refer to the same objects: a modifier
    /// added by type is seen through the field, and the other way round. Being readonly, a field
    /// can't drift away from its entry.
    /// </summary>
    public readonly Stat AttackDamage = new();
    public readonly Stat HealthPoint = new();
    public readonly Stat Defense = new();
    public readonly Stat AttackSpeed = new();
    public readonly Stat SkillChargeSpeed = new();
    public readonly Stat CriticalRate = new();
    public readonly Stat CriticalDamage = new();
    public readonly Stat Resistance = new();
    public readonly Stat Accuracy = new();
    public readonly Stat AttackRange = new();
    public readonly Stat MoveSpeed = new();
    public readonly Stat Evasion = new();
    public readonly Stat Precision = new();
    public readonly Stat DamageTakenModifier = new();
    public readonly Stat HealRecieved = new();
    public readonly Stat Sight = new();

    public UnitStatSystem()
    {
        // Each stat has to be registered under its own type. One left out would still take a base
        // value in Base, but Add would pass it over, RemoveAll wouldn't clear it, and a lookup by
        // its type would throw.
        AddStat(StatType.AttackDamage, AttackDamage);
        AddStat(StatType.HealthPoint, HealthPoint);
        AddStat(StatType.Defense, Defense);
        AddStat(StatType.AttackSpeed, AttackSpeed);
        AddStat(StatType.SkillChargeSpeed, SkillChargeSpeed);
        AddStat(StatType.CriticalRate, CriticalRate);
        AddStat(StatType.CriticalDamage, CriticalDamage);
        AddStat(StatType.Resistance, Resistance);
        AddStat(StatType.Accuracy, Accuracy);
        AddStat(StatType.AttackRange, AttackRange);
        AddStat(StatType.MoveSpeed, MoveSpeed);
        AddStat(StatType.Evasion, Evasion);
        AddStat(StatType.Precision, Precision);
        AddStat(StatType.DamageTakenModifier, DamageTakenModifier);
        AddStat(StatType.HealRecieved, HealRecieved);
        AddStat(StatType.Sight, Sight);
    }

    /// <summary>Base values stay.</summary>
    public void Initialize() => RemoveAll();

    /// <summary>The last two and the sight start alike for everybody, whatever the record says.</summary>
    public void Base(BaseStat baseStat)
    {
        // Setting a base value leaves the modifiers in place, so Base may come before or after
        // they are added, and calling it again replaces only the starting numbers.
        AttackDamage.SetBaseValue(baseStat.attackDamage);
        HealthPoint.SetBaseValue(baseStat.healthPoint);
        Defense.SetBaseValue(baseStat.defense);
        AttackSpeed.SetBaseValue(baseStat.attackSpeed);
        SkillChargeSpeed.SetBaseValue(baseStat.skillChargeSpeed);
        CriticalRate.SetBaseValue(baseStat.criticalRate);
        CriticalDamage.SetBaseValue(baseStat.criticalDamage);
        Resistance.SetBaseValue(baseStat.resistance);
        Accuracy.SetBaseValue(baseStat.accuracy);
        AttackRange.SetBaseValue(baseStat.attackRange);
        MoveSpeed.SetBaseValue(baseStat.moveSpeed);
        Evasion.SetBaseValue(baseStat.evasion);
        Precision.SetBaseValue(baseStat.precision);
        // In Cmath 0 is the neutral value here, as the factor is 1 + 0. Kinds that multiply or
        // take a share of the creature value do nothing to a base of 0; ArtifactFlat, Add and Sub
        // are what move this stat and the next.
        DamageTakenModifier.SetBaseValue(0);
        HealRecieved.SetBaseValue(0);
        Sight.SetBaseValue(BaseSight);
    }
}
