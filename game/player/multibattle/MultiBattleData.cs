/*
 * Gathers the options, counters and earnings of a repeated battle. Logic.MultiBattle creates it,
 * counts an attempt whenever a token is consumed, and asks HasFinished whether to go on. Rewards
 * and experience are added through AddRewards and AddXp, which keep the totals in step with the
 * details. GetResults then reads all of it for the summary.
 */
using KOL.Vantor.Table;

/// <summary>One series of repeated battles: what the player asked for, and what it has brought so far.</summary>
public partial class MultiBattleData(IPvEStageData pveStageData, IReadOnlyList<CreatureData> participants, bool superRaid, bool continueMaxLv, bool continueLose, bool useGem, int targetCount)
{
    /// <summary>
    /// Empty places in the team are dropped first. Grouping by guid keeps the last of any
    /// duplicates, where ToDictionary alone would throw.
    /// </summary>
    readonly Dictionary<string, MultiBattleCreatureInfo> m_CreatureInfos = MultiBattleCreatureInfo.Create([.. participants.Where(static creature => creature is not null)])
        .GroupBy(static info => info.CreatureData.Guid).ToDictionary(static same => same.Key, static same => same.Last());
    readonly List<RewardData> m_RewardDatas = [];
    readonly Dictionary<string, int> m_Xps = [];

    public IPvEStageData PvEStageData { get; } = pveStageData;
    /// <summary>Go on when no creature can grow any more.</summary>
    public bool ContinueMaxLv { get; } = continueMaxLv;
    public bool ContinueLose { get; } = continueLose;
    /// <summary>Buy energy with gems when it runs out.</summary>
    public bool UseGem { get; } = useGem;
    public int TargetCount { get; private set; } = targetCount;
    public bool SuperRaid { get; } = superRaid;
    /// <summary>
    /// With a TargetCount of 3, the third AddAttempt makes HasFinished true for that battle,
    /// whatever its outcome.
    /// </summary>
    public int CurrentAttempt { get; private set; }
    /// <summary>It ends after the battle of the moment.</summary>
    public bool IsStop { get; private set; }
    public int TotalEarnedGold { get; private set; }
    public int TotalEarnedXp { get; private set; }

    public int TotalUsedGem { get; private set; }
    public int WinCount { get; private set; }
    public int LoseCount { get; private set; }

    /// <summary>By the guid of the creature.</summary>
    public IReadOnlyDictionary<string, int> GetXps() => m_Xps;

    public IReadOnlyDictionary<string, MultiBattleCreatureInfo> GetCreatureInfos() => m_CreatureInfos;

    /// <summary>Boxes first, then everything else added up.</summary>
    public IReadOnlyList<RewardData> GetRewardDatas()
    {
        // Both lists are built before the Clear below; a lazy query would read the emptied list.
        var boxes = m_RewardDatas.Where(static reward => reward.Type == ItemType.ArtifactBox).ToList();
        var others = m_RewardDatas.Where(static reward => reward.Type != ItemType.ArtifactBox).GroupBy(static reward => reward.Key)
            .Select(static same => RewardData.Create(same.Key, same.Sum(static reward => reward.Amount))).ToList();
        // The merged list replaces the single entries, so 100 and 50 of one key become 150, and
        // asking again gives the same sums.
        m_RewardDatas.Clear();
        m_RewardDatas.AddRange([.. boxes, .. others]);
        return m_RewardDatas;
    }

    public void AddAttempt() => CurrentAttempt++;

    public void OnBattleComplete(bool isVictory)
    {
        if (isVictory) WinCount++;
        else LoseCount++;
    }

    /// <summary>
    /// A guid outside the team is ignored.
    /// </summary>
    public void UpdateCreatureLevel(string guid, int newLevel) => m_CreatureInfos.GetValueOrDefault(guid)?.OnLevelUp(newLevel);

    /// <summary>With gems, if the player allowed it. Nothing is said when they are short.</summary>
    public void TryPurchaseEnergy(Price retryPrice)
    {
        // The price only serves to find its currency; its amount doesn't change what is bought,
        // which is one energy drink per call.
        if (!UseGem || User.Currency.GetCurrencyData(retryPrice.currencyKey)?.Data is null) return;
        var price = new Price(CurrencyKey.Currency_Gem, Table.Define.CURRENCY_ENERGY_PRICE);
        PurchaseManager.Instance.Purchase(price, RSN.BuyEnergy, "", result =>
        {
            // Energy and TotalUsedGem change only after a successful payment, so the total holds
            // gems really spent.
            if (result != PurchaseResult.Success) return;
            Logic.Shop.PurchaseEnergy(RewardData.Create(ItemKey.Item_EnergyDrink, 1), 1, showSummary: true);
            TotalUsedGem += price.price;
        }, PurchaseFailResponse.None);
    }

    /// <summary>For the summary, which keeps a series that is over.</summary>
    public void Clear()
    {
        // The options and IsStop stay. With both counts at 0, HasFinished is true from here on.
        CurrentAttempt = TargetCount = TotalEarnedXp = TotalEarnedGold = TotalUsedGem = WinCount = LoseCount = 0;
        m_RewardDatas.Clear();
        m_Xps.Clear();
        m_CreatureInfos.Clear();
    }

    public void Stop() => IsStop = true;

    public void AddRewards(IReadOnlyList<RewardData> rewards)
    {
        if (rewards is null) return;
        m_RewardDatas.AddRange(rewards);
        // Sums only the rewards just passed in, so merging in GetRewardDatas can't count gold
        // twice.
        TotalEarnedGold += rewards.Where(static reward => reward.TypeKey == CurrencyKey.Currency_Gold).Sum(static reward => reward.Amount);
    }

    public void AddXp(string guid, int amount)
    {
        // Amounts below 1 are dropped, so the totals never fall.
        if (amount < 1 || string.IsNullOrEmpty(guid)) return;
        m_Xps[guid] = m_Xps.GetValueOrDefault(guid) + amount;
        TotalEarnedXp += amount;
        // A creature outside the team has no info here, but its experience still counts in m_Xps
        // and the total.
        m_CreatureInfos.GetValueOrDefault(guid)?.AddXp(amount);
    }

    /// <summary>Whether nothing follows this battle.</summary>
    public bool HasFinished(BattleResult result) =>
        result is null
        || result.IsPlayerDefeat() && !ContinueLose
        || result.IsAllMaxLevel() && !ContinueMaxLv
        || result.IsNotEnoughEnergy()
        || CurrentAttempt >= TargetCount
        || IsStop;
}
