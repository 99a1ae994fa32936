/// <summary>Attack and health before the last ascension and now.</summary>
public partial class UIGrowthStat : Component
{
    /// <summary>Before and after.</summary>
    public UIText[] textAd;
    public UIText[] textHp;

    readonly UnitStatSystem m_StatSystem = new();

    public CreatureData CreatureData { get; private set; }

    public void Initialize(CreatureData creatureData)
    {
        CreatureData = creatureData;
        Refresh();
    }

    /// <summary>Who has never ascended shows the same twice.</summary>
    public void Refresh()
    {
        Show(0, Math.Max(CreatureData.Ascend.Level - 1, CreatureData.Ascend.GetMinLevel()));
        Show(1, CreatureData.Ascend.Level);
    }

    void Show(int pair, int ascend)
    {
        CreatureUtility.CalcTotalStat(m_StatSystem, CreatureData.Key, CreatureData.Level.Level, CreatureData.RankUp.Level, ascend, null);
        textAd[pair].text = StatUtility.Format(m_StatSystem.AttackDamage, StatFormat.Flat, 0);
        textHp[pair].text = StatUtility.Format(m_StatSystem.HealthPoint, StatFormat.Flat, 0);
    }
}
