/// <summary>The stats of a creature in three columns: its own, what its stones add, and both together.</summary>
public partial class UICreatureStats : Component
{
    /// <summary>In the order in which all tables of stats show them.</summary>
    internal static readonly StatType[] m_Types =
    [
        StatType.HealthPoint, StatType.AttackDamage, StatType.Defense, StatType.SkillChargeSpeed, StatType.AttackSpeed,
        StatType.CriticalRate, StatType.CriticalDamage, StatType.Resistance, StatType.Accuracy,
    ];

    public UIStatElement[] baseStatElements;
    public UIStatElement[] artifactStatElements;
    public UIStatElement[] totalStatElements;

    readonly UnitStatSystem m_StatSystem = new();

    public void Refresh(CreatureData creatureData)
    {
        CreatureUtility.CalcTotalStat(m_StatSystem, creatureData);
        Show(baseStatElements, static stat => stat.CreatureValue);
        Show(artifactStatElements, static stat => stat.ArtifactValue);
        Show(totalStatElements, static stat => stat.Value);
    }

    void Show(UIStatElement[] elements, Func<Stat, float> part) =>
        UIUtility.ActivateElements(elements, m_Types, (_, element, type) => element.Initialize(new StatData(type, part(m_StatSystem[type]))));
}
