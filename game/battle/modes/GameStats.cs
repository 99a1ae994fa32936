/// <summary>What each creature of a battle has dealt, taken and healed.</summary>
public class GameStats
{
    readonly Dictionary<string, UnitStatisticsData> m_UnitStatDatas = [];

    // The most of each kind that one creature has, once the battle is over.
    public float MaxDamage { get; private set; }
    public float MaxDamaged { get; private set; }
    public float MaxHeal { get; private set; }

    /// <summary>In the order in which they were added: the player's side comes first.</summary>
    public List<UnitStatisticsData> UnitStatDatas => [.. m_UnitStatDatas.Values];

    /// <summary>Notes from now on what the creature does. Each counts once.</summary>
    public void AddUnit(Creature creature)
    {
        if (!m_UnitStatDatas.TryAdd(creature.Guid, new UnitStatisticsData(creature.Info))) return;
        creature.OnDamageGiven += OnGiveDamage;
        creature.OnDamageTaken += OnTakeDamage;
        creature.OnHealTaken += OnTakeHeal;
    }

    /// <summary>What was noted stays.</summary>
    public void StopNoting(Creature creature)
    {
        creature.OnDamageGiven -= OnGiveDamage;
        creature.OnDamageTaken -= OnTakeDamage;
        creature.OnHealTaken -= OnTakeHeal;
    }

    public void OnGiveDamage(Creature target, Creature source, float damage)
    {
        if (Find(source) is { } stats) stats.totalDamageGiven += damage;
    }

    public void OnTakeDamage(Creature target, Creature source, float damage)
    {
        if (Find(target) is { } stats) stats.totalDamageReceived += damage;
    }

    /// <summary>A heal is to the credit of whoever gave it.</summary>
    public void OnTakeHeal(Creature target, Creature source, float heal)
    {
        if (Find(source) is { } stats) stats.totalHealingGiven += heal;
    }

    /// <summary>Null for whom nothing was noted, such as those who were summoned.</summary>
    public UnitStatisticsData GetStatData(string guid) => m_UnitStatDatas.GetValueOrDefault(guid);

    public void CalcMax()
    {
        MaxDamage = Most(static stats => stats.totalDamageGiven);
        MaxDamaged = Most(static stats => stats.totalDamageReceived);
        MaxHeal = Most(static stats => stats.totalHealingGiven);
    }

    /// <summary>Nobody is singled out yet.</summary>
    public string GetBestDealerKey(Team team) => "";

    public void Clear() => m_UnitStatDatas.Clear();

    UnitStatisticsData Find(Creature creature) => creature == null ? null : GetStatData(creature.Guid);

    float Most(Func<UnitStatisticsData, float> kind) => m_UnitStatDatas.Values.Select(kind).DefaultIfEmpty().Max();
}
