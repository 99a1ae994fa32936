using KOL.Vantor.Table;

/// <summary>One series of repeated battles: what the player asked for, and what it has brought so far.</summary>
public partial class MultiBattleData(IPvEStageData pveStageData, IReadOnlyList<CreatureData> participants, bool superRaid, bool continueMaxLv, bool continueLose, bool useGem, int targetCount)
{
    readonly IReadOnlyList<CreatureData> m_Participants = participants;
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
    public int CurrentAttempt { get; private set; }
    /// <summary>It ends after the battle of the moment.</summary>
    public bool IsStop { get; private set; }
    public int TotalEarnedGold { get; private set; }
    public int TotalEarnedXp { get; private set; }

    public IReadOnlyList<RewardData> RewardDatas => m_RewardDatas;

    /// <summary>By the guid of the creature.</summary>
    public IReadOnlyDictionary<string, int> GetXps() => m_Xps;

    public void Stop() => IsStop = true;

    public void AddRewards(IReadOnlyList<RewardData> rewards)
    {
        m_RewardDatas.AddRange(rewards);
        TotalEarnedGold += rewards.Where(static reward => reward.TypeKey == CurrencyKey.Currency_Gold).Sum(static reward => reward.Amount);
    }

    public void AddXp(string guid, int amount)
    {
        if (amount < 1 || string.IsNullOrEmpty(guid)) return;
        m_Xps[guid] = m_Xps.GetValueOrDefault(guid) + amount;
        TotalEarnedXp += amount;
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
