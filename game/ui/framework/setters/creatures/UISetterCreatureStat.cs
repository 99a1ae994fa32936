/// <summary>How strong a creature is, in short.</summary>
public partial class UISetterCreatureStat : UISetter
{
    public Label textAd;
    public Label textHp;

    readonly UnitStatSystem m_StatSystem = new();

    /// <param name="artifacts">The guids of what it wears.</param>
    public void Set(string creatureKey, int level, int rank, int ascend, IEnumerable<string> artifacts)
    {
        CreatureUtility.CalcTotalStat(m_StatSystem, creatureKey, level, rank, ascend, artifacts?.ToList());
        SetText(textAd, StatUtility.Format(StatType.AttackDamage, m_StatSystem.AttackDamage));
        SetText(textHp, StatUtility.Format(StatType.HealthPoint, m_StatSystem.HealthPoint));
    }
}
