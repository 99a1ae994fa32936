/// <summary>What a series of repeated battles brought.</summary>
public class MultiBattleResult
{
    public int TotalAttempts { get; set; }
    public int TotalGoldEarned { get; set; }
    public int TotalXpEarned { get; set; }
    public int TotalGemsUsed { get; set; }
    public int WinCount { get; set; }
    public int LoseCount { get; set; }
    /// <summary>
    /// GetResults fills this with a new list, which outlasts a Clear of the series.
    /// </summary>
    public IReadOnlyList<RewardData> RewardDatas { get; set; }
    /// <summary>
    /// The series' own dictionary, so later AddXp or Clear calls show here.
    /// </summary>
    public IReadOnlyDictionary<string, int> CreatureXpData { get; set; }
}
