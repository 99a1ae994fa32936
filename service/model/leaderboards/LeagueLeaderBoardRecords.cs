/*
 * Holds the requests and responses of the league leaderboard, whose standings belong to a season,
 * a division and a tier. One pair reads the board, one reads the player's own standing in current
 * and previous seasons, one adds score and one stores a summary. StatInfo describes a single
 * standing and is used both for reading and for the before and after of a score change, while
 * GetStatInfo adds the season and usage statistics for the status call.
 */
using System.Runtime.Serialization;

namespace KOL.LeaderBoard;

[DataContract]
public class GetLeagueLeaderBoardRequest : KolRequest<GetLeagueLeaderBoardResponse>
{
    [DataMember(Order = 2)] public string ContentId { get; set; }
    [DataMember(Order = 3)] public string SeasonId { get; set; }
    [DataMember(Order = 4)] public string DivisionId { get; set; }
    /// <summary>
    /// Option has its own wishes for top and nearby rows beside TopRankers and NearbyGet. Nothing
    /// in this class keeps them in step: setting one leaves the others as they are.
    /// </summary>
    [DataMember(Order = 5)] public GetLeaderboardOption Option { get; set; }
    [DataMember(Order = 6)] public bool TopRankers { get; set; }
    [DataMember(Order = 7)] public Nearby NearbyGet { get; set; }
}

[DataContract]
public class GetLeagueLeaderBoardResponse : KolResponse
{
    /// <summary>
    /// A StatInfo, so it has division, tier and number of rankers but no profile or time; the rows
    /// in Top and Nearby are the other way round.
    /// </summary>
    [DataMember(Order = 2)] public StatInfo Mine { get; set; }
    [DataMember(Order = 3)] public List<RankStatInfo> Top { get; set; }
    [DataMember(Order = 4)] public List<RankStatInfo> Nearby { get; set; }
}

/// <summary>Where a player stands.</summary>
[DataContract]
public class StatInfo
{
    [DataMember(Order = 1)] public long Score { get; set; }
    [DataMember(Order = 2)] public string DivisionId { get; set; }
    [DataMember(Order = 3)] public long Rank { get; set; }
    /// <summary>
    /// Called TierId in GetStatInfo, so copying between the two classes by member name would miss
    /// it.
    /// </summary>
    [DataMember(Order = 4)] public string Tier { get; set; }
    [DataMember(Order = 5)] public long NumberOfRankers { get; set; }
}

/// <summary>A row of the board.</summary>
[DataContract]
public class RankStatInfo
{
    [DataMember(Order = 1)] public long Score { get; set; }
    [DataMember(Order = 2)] public DateTime UpdatedAt { get; set; }
    [DataMember(Order = 3)] public long Rank { get; set; }
    [DataMember(Order = 4)] public ProfileMetadata ProfileMetadata { get; set; }
}

[DataContract]
public class GetLeagueLeaderBoardStatusRequest : KolRequest<GetLeagueLeaderBoardStatusResponse>
{
    [DataMember(Order = 2)] public string ContentId { get; set; }
    /// <summary>Rewards that are due come along.</summary>
    [DataMember(Order = 3)] public bool GetReward { get; set; }
}

[DataContract]
public class GetLeagueLeaderBoardStatusResponse : KolResponse
{
    /// <summary>
    /// A list, because one answer can cover several past seasons; each entry tells its own by
    /// SeasonId.
    /// </summary>
    [DataMember(Order = 2)] public List<GetStatInfo> Previous { get; set; }
    [DataMember(Order = 3)] public GetStatInfo Current { get; set; }
}

[DataContract]
public class AddLeagueLeaderBoardScoreRequest : KolRequest<AddLeagueLeaderBoardScoreResponse>
{
    [DataMember(Order = 2)] public string ContentId { get; set; }
    [DataMember(Order = 3)] public string SeasonId { get; set; }
    /// <summary>
    /// An increment and not the new total; the totals before and after come back in OldStat and
    /// NewStat.
    /// </summary>
    [DataMember(Order = 4)] public long MyScoreInc { get; set; }
    [DataMember(Order = 5)] public BattleStatTag MyStatParam { get; set; }
    [DataMember(Order = 6)] public BattleInfo BattleInfo { get; set; }
}

[DataContract]
public class AddLeagueLeaderBoardScoreResponse : KolResponse
{
    /// <summary>
    /// Whole standings and not just scores, so a change of rank, division or tier can be read from
    /// the pair without asking for the board again. The opponent gets a pair of the same form.
    /// </summary>
    [DataMember(Order = 2)] public StatInfo OldStat { get; set; }
    [DataMember(Order = 3)] public StatInfo NewStat { get; set; }
    [DataMember(Order = 4)] public StatInfo OpponentOldStat { get; set; }
    [DataMember(Order = 5)] public StatInfo OpponentNewStat { get; set; }
    [DataMember(Order = 6)] public ContentUsageStat Stats { get; set; }
}

[DataContract]
public class SetLeagueLeaderBoardSummaryRequest : KolRequest<SetLeagueLeaderBoardSummaryResponse>
{
    [DataMember(Order = 2)] public string ContentId { get; set; }
    [DataMember(Order = 3)] public string SummaryData { get; set; }
}

[DataContract]
public class SetLeagueLeaderBoardSummaryResponse : KolResponse;

/// <summary>Where the player stood in a season.</summary>
[DataContract]
public class GetStatInfo
{
    [DataMember(Order = 1)] public string SeasonId { get; set; }
    [DataMember(Order = 2)] public long Score { get; set; }
    [DataMember(Order = 3)] public string DivisionId { get; set; }
    [DataMember(Order = 4)] public long Rank { get; set; }
    [DataMember(Order = 5)] public string TierId { get; set; }
    [DataMember(Order = 6)] public long NumberOfRankers { get; set; }
    /// <summary>
    /// The last member that is part of the contract. The list below has no DataMember, so a
    /// DataContract serializer skips it and the receiving side finds null there until its own code
    /// fills it.
    /// </summary>
    [DataMember(Order = 7)] public ContentUsageStat Stats { get; set; }
    /// <summary>Never travels.</summary>
    public List<GameRuleDataUpdated> GameRuleDataUpdated { get; set; }
}
