namespace KOL.Vantor.Table;

public partial class TableGachaData
{
    public enum Alias
    {
        Pity = 0,
    }

    /// <summary>By item group.</summary>
    public IReadOnlyDictionary<string, PityInfo> PityInfos => Cache.Get<Dictionary<string, PityInfo>, Alias>(Alias.Pity);

    public override void OnInit(ThreadsafeCacheBuilder cacheBuilder)
    {
        var infos = new Dictionary<string, PityInfo>();
        var count = Math.Min(pityCounts.Count, Math.Min(pityGroups.Count, pityRateBonus.Count));
        for (var i = 0; i < count; i++) infos[pityGroups[i]] = new PityInfo(pityCounts[i], pityRateBonus[i]);
        cacheBuilder.Set(Alias.Pity, infos);
    }

    /// <summary>-1 for a group that isn't in this gacha.</summary>
    public int GetProbIndexOf(string itemGroup) => groups.IndexOf(itemGroup);

    /// <summary>The weights of the groups, raised for those that the player has waited for.</summary>
    public List<int> GetProbs(IReadOnlyDictionary<string, int> biasMap) => [.. probWeights.Select((weight, i) => weight + biasMap.GetValueOrDefault(groups[i]))];

    public Price GetEggPrice(int count) => priceKeys.Count > 0 && priceAmounts.Count > 0 ? GetPrice(0, count) : default;

    /// <summary>Free when the gacha costs no gold.</summary>
    public Price GetGoldPrice(int count) => priceKeys.IndexOf(CurrencyKey.Currency_Gold) is >= 0 and var gold ? GetPrice(gold, count) : Price.Free;

    public Price[] GetPrice(int count) => [GetEggPrice(count), GetGoldPrice(count)];

    Price GetPrice(int place, int count) => new Price(priceKeys[place], priceAmounts[place]) * count;
}
