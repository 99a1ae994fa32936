namespace KOL.Vantor.Table;

public partial class TableEnemyStatData
{
    /// <summary>Nothing else counts for a boss and its helpers: neither their own rows nor growth.</summary>
    public BaseStat BaseStat => new()
    {
        attackDamage = attackDamage,
        healthPoint = healthPoint,
        defense = defense,
        attackSpeed = attackSpeed,
        skillChargeSpeed = skillChargeSpeed,
        criticalRate = criticalRate,
        criticalDamage = criticalDamage,
        resistance = resistance,
        accuracy = accuracy,
        attackRange = attackRange,
        moveSpeed = moveSpeed,
        evasion = evasion,
        precision = precision,
    };
}
