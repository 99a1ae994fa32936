/// <summary>What a creature's growth does to its stats: made before the creature changes, completed after it by <see cref="SetNextStatSystem"/>.</summary>
public class UIDisplayDiffStat
{
    static readonly IReadOnlyList<StatType> m_DisplayStats =
    [
        StatType.AttackDamage, StatType.HealthPoint, StatType.Defense, StatType.AttackSpeed,
        StatType.SkillChargeSpeed, StatType.CriticalDamage, StatType.Resistance, StatType.Accuracy,
    ];

    readonly UnitStatSystem m_BeforeStat = new();
    readonly UnitStatSystem m_AfterStat = new();
    CreatureData m_CreatureData;

    public UIDisplayDiffStat(CreatureData creatureData) => Initialize(creatureData);

    /// <summary>Begins anew with another creature.</summary>
    public void Initialize(CreatureData creatureData)
    {
        m_CreatureData = creatureData;
        Take(m_BeforeStat);
    }

    public void SetNextStatSystem() => Take(m_AfterStat);

    /// <summary>Those that changed, in the order in which screens list them.</summary>
    public List<StatType> GetDiffStat() => [.. m_DisplayStats.Where(type => GetBeforeStatValue(type) != GetAfterStatValue(type))];

    public float GetBeforeStatValue(StatType type) => m_BeforeStat[type].CreatureValue;

    public float GetAfterStatValue(StatType type) => m_AfterStat[type].CreatureValue;

    void Take(UnitStatSystem stats)
    {
        stats.Initialize();
        stats.Base(m_CreatureData.BaseStat);
        stats.Add(m_CreatureData.CalcGrowthStatModifiers());
    }
}
