using Newtonsoft.Json;

/// <summary>What creatures brought while the player was away.</summary>
[JsonObject(MemberSerialization.OptIn)]
public class UserOfflineReward : BaseUser
{
    static readonly TimeSpan longest = TimeSpan.FromHours(1);
    static readonly Random random = new();

    [JsonProperty] readonly List<RewardData> m_RewardDatas = [];
    [JsonProperty] readonly HashSet<string> m_RewardKeys = [];

    [JsonProperty] public DateTime CollectedAt { get; set; }

    public IReadOnlyList<RewardData> RewardDatas => m_RewardDatas;

    /// <summary>Since the last collection, an hour at most.</summary>
    public TimeSpan GetCollectionTime()
    {
        var passed = FixedDateTime.UtcNow - CollectedAt;
        return passed < longest ? passed : longest;
    }

    public void ClearRewardDatas()
    {
        m_RewardDatas.Clear();
        m_RewardKeys.Clear();
    }

    /// <summary>Times from start to end with uneven gaps. The last two are the end.</summary>
    public List<DateTime> CreateIrregularTimeSlices(DateTime start, DateTime end, int sliceCount)
    {
        var times = new List<DateTime> { start };
        var gaps = new double[Math.Max(0, sliceCount - 2)];
        for (var i = 0; i < gaps.Length; i++) gaps[i] = random.NextDouble();
        var sum = gaps.Sum();
        foreach (var gap in gaps)
        {
            var next = times[^1] + (end - start) * (gap / sum);
            // The parts together can be a hair longer than the whole.
            times.Add(next < end ? next : end);
        }
        times.Add(end);
        return times;
    }
}

public class OfflineRewardData(string key) : BaseData<string>(key);
