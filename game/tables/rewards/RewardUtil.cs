public static class RewardUtil
{
    /// <summary>Pairs the two lists of a row as far as both go. Empty keys are left out.</summary>
    public static List<RewardData> CreateRewards(IReadOnlyList<string> keys, IReadOnlyList<int> amounts, string contextKey = null)
    {
        var rewards = new List<RewardData>();
        for (var i = 0; i < Math.Min(keys?.Count ?? 0, amounts?.Count ?? 0); i++)
            if (!string.IsNullOrEmpty(keys[i])) rewards.Add(RewardData.Create(keys[i], amounts[i]));
        return rewards;
    }
}
