/// <summary>Adds up rewards of the same item, into the first of each.</summary>
public static class UtilReward
{
    static readonly OrderedDictionary<string, RewardData> s_RewardDatas = [];

    public static List<RewardData> Merge(List<RewardData> rewards)
    {
        s_RewardDatas.Clear();
        foreach (var reward in rewards)
            if (!s_RewardDatas.TryAdd(reward.Key, reward)) s_RewardDatas[reward.Key].Add(reward.Amount);
        return [.. s_RewardDatas.Values];
    }
}
