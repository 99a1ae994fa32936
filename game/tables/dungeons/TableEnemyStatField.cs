namespace KOL.Vantor.Table;

public partial class TableEnemyStatFieldData
{
    /// <summary>What the enemies of a field stage get on top of their own stats. A new set each time.</summary>
    public StatModifiers<StatType> StatModifiers => new()
    {
        { StatType.HealthPoint, Change(hpMul, StatModType.Mul) },
        { StatType.AttackDamage, Change(atkMul, StatModType.Mul) },
        { StatType.Defense, Change(defMul, StatModType.Mul) },
        { StatType.Resistance, Change(res, StatModType.Add) },
        { StatType.Accuracy, Change(acc, StatModType.Add) },
        { StatType.AttackSpeed, Change(attackSpeed, StatModType.Add) },
        { StatType.SkillChargeSpeed, Change(skillChargeSpeed, StatModType.Add) },
        { StatType.CriticalRate, Change(criticalRate, StatModType.Add) },
        { StatType.CriticalDamage, Change(criticalDamage, StatModType.Add) },
    };

    static StatModifier Change(float value, StatModType type) => new(value, type, StatSource.Campaign);
}
