namespace KOL.Vantor.Table;

/// <summary>Ranks stand in order, so the last row is the highest.</summary>
public partial class TableCreatureRank
{
    public override void OnInit(ThreadsafeCacheBuilder cacheBuilder) => CreateIndex(CreatureRankCol.rank);

    public int MaxRank => Values[^1].rank;

    public TableCreatureRankData GetData(int rank) => GetIndexingData(rank);

    public int GetLastMaxLevel() => GetData(MaxRank).maxLevel;

    /// <summary>What a creature of that rank needs for the next one.</summary>
    public string GetNeedCurrencyKey(int rank) => GetData(rank)?.currencyKey;

    /// <summary>What takes a creature to the highest rank at once.</summary>
    public string GetLastCurrencyData() => Values[^1].currencyKey;
}

public partial class TableCreatureRankData
{
    const string Source = "RankLevel";

    /// <summary>How rank and level raise the stats, as new modifiers.</summary>
    public StatModifiers<StatType> GetStatModifiers(int level)
    {
        var growth = new StatModifier(GetMultiplierInternal(level), StatModType.RankLevel, Source);
        var modifiers = new StatModifiers<StatType>();
        modifiers.Add(StatType.AttackDamage, growth);
        modifiers.Add(StatType.HealthPoint, growth);
        modifiers.Add(StatType.Defense, growth);
        return modifiers;
    }

    public float GetMultiplierInternal(int level)
    {
        var (x, y) = (level / growthCoef_A, level / growthCoef_B);
        return growthCoef_C + (x * x + y);
    }
}
