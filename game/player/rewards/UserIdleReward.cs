using KOL.Vantor.Table;
using Newtonsoft.Json;

/// <summary>The camp makes gold and surprises while time passes, in cycles, until the player has to collect them.</summary>
[JsonObject(MemberSerialization.OptIn)]
public partial class UserIdleReward : BaseUser, IDay
{
    [JsonProperty] internal readonly List<IdleRewardProduction> m_Productions = [];

    /// <summary>The start of the cycle that is going on.</summary>
    [JsonProperty] public DateTime lastProductionTime = FixedDateTime.UtcNow;
    [JsonProperty] public DateTime lastCollectTime = FixedDateTime.UtcNow;
    /// <summary>How many are waiting to be collected.</summary>
    [JsonProperty] public int currentCycle;
    [JsonProperty] public int todayCollectCount;

    public TableIdleRewardData TableIdleRewardData => Table.IdleReward.GetData(IdleRewardKey.IdleReward_001);

    public override void Initialize()
    {
        lastProductionTime = lastCollectTime = FixedDateTime.UtcNow;
        currentCycle = todayCollectCount = 0;
    }

    public override void Start() => ProcessOfflineProduction();

    public void StartDay() => todayCollectCount = 0;

    /// <summary>All at once. The cycle that has begun is lost.</summary>
    /// <param name="from">Where the player sees them.</param>
    public void CollectRewards(Vector3? from = null)
    {
        var rewards = GetCurrentRewards();
        if (rewards.Count == 0) return;
        // First: receiving may save, and a save in which they still waited would pay twice.
        foreach (var production in m_Productions) production.Reset();
        currentCycle = 0;
        lastProductionTime = lastCollectTime = FixedDateTime.UtcNow;
        todayCollectCount++;
        RewardManager.Instance.ClearRewards().AddReward(rewards).Summary().OnSequencePlay(from).Receive(RSN.IdleReward, "").Sync();
    }

    /// <summary>A new list.</summary>
    public List<RewardData> GetCurrentRewards() => [.. m_Productions.Where(production => production.amount > 0).Select(production => production.ToRewardData())];

    public bool HasAnyReward() => m_Productions.Exists(production => production.amount > 0);

    public int GetCurrentCycle() => currentCycle;

    /// <summary>Since the last collection, up to the most that is shown.</summary>
    public TimeSpan GetProgressTime()
    {
        var most = TimeSpan.FromSeconds(Table.Define.IDLE_REWARD_MAX_TIME);
        var passed = FixedDateTime.UtcNow - lastCollectTime;
        return passed < most ? passed : most;
    }

    public TimeSpan GetTimeToNextCycle()
    {
        var period = TableIdleRewardData.periodSeconds;
        return TimeSpan.FromSeconds(period - SecondsSinceProduction % period);
    }

    /// <summary>Until nothing more is made.</summary>
    public TimeSpan GetTimeToMaxCycles()
    {
        var row = TableIdleRewardData;
        if (currentCycle >= row.cycleMax) return TimeSpan.Zero;
        return GetTimeToNextCycle() + TimeSpan.FromSeconds((row.cycleMax - currentCycle - 1) * row.periodSeconds);
    }
}
