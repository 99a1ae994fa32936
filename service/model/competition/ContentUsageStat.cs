namespace KOL.Base;

/// <summary>A player's battles against opponents of one tag.</summary>
public class BattleStatItem
{
    public long Wins { get; set; }
    public long Losses { get; set; }
    public long Draws { get; set; }
    public long BestScore { get; set; }
    public long BestRank { get; set; }
    /// <summary>In a row, up to now.</summary>
    public long WinsStreight { get; set; }
}

public class ContentUsageStat(Dictionary<string, BattleStatItem> statWithTag, Dictionary<string, long> stats)
{
    /// <summary>Counts the battles against everybody.</summary>
    public const string DEFAULT_TAG_NAME = "default";

    public Dictionary<string, BattleStatItem> BattleStatsWithTag { get; set; } = statWithTag ?? [];
    public Dictionary<string, long> Stats { get; set; } = stats;
    public BattleStatItem DefaultBattleStats => BattleStatsWithTag[DEFAULT_TAG_NAME];

    /// <summary>Without battles there is nothing to write.</summary>
    public bool ShouldSerializeDefaultBattleStats() => BattleStatsWithTag.ContainsKey(DEFAULT_TAG_NAME);
}
