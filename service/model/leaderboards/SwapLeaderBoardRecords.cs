/*
 * Holds the requests and responses of the swap leaderboard, where a standing is a rank and no
 * score is kept. A result is reported with the opponent's profile, and the answer shows both
 * players' ranks before and after. The status call returns seasons, the player's rank and periodic
 * rewards, and two further pairs set the reward time for the player and read it for several
 * profiles. The last pair stores a summary.
 */
using System.Runtime.Serialization;

namespace KOL.LeaderBoard;

[DataContract]
public class GetSwapLeaderBoardRequest : KolRequest<GetSwapLeaderBoardResponse>
{
    [DataMember(Order = 2)] public string ContentId { get; set; }
    [DataMember(Order = 3)] public string SeasonId { get; set; }
    [DataMember(Order = 4)] public bool TopRankers { get; set; }
    [DataMember(Order = 5)] public Nearby NearbyGet { get; set; }
}

[DataContract]
public class GetSwapLeaderBoardResponse : KolResponse
{
    /// <summary>
    /// Only the rank and the number of rankers; time and profile are found in the rows of Top and
    /// Nearby.
    /// </summary>
    [DataMember(Order = 2)] public SwapMyStatInfo Mine { get; set; }
    [DataMember(Order = 3)] public List<SwapRankInfo> Top { get; set; }
    [DataMember(Order = 4)] public List<SwapRankInfo> Nearby { get; set; }
}

[DataContract]
public class SwapMyStatInfo
{
    [DataMember(Order = 1)] public long Rank { get; set; }
    [DataMember(Order = 2)] public long NumberOfRankers { get; set; }
}

/// <summary>A row of the board. There are no scores: who wins takes the other's rank.</summary>
[DataContract]
public class SwapRankInfo
{
    [DataMember(Order = 1)] public long Rank { get; set; }
    [DataMember(Order = 2)] public DateTime ScoreUpdatedAt { get; set; }
    [DataMember(Order = 3)] public ProfileMetadata ProfileMetadata { get; set; }
}

[DataContract]
public class SetSwapLeaderBoardScoreRequest : KolRequest<SetSwapLeaderBoardScoreResponse>
{
    [DataMember(Order = 2)] public string ContentId { get; set; }
    [DataMember(Order = 3)] public string SeasonId { get; set; }
    /// <summary>
    /// Takes the place that an increment has in the other boards: a change concerns two players, so
    /// the other one has to be named.
    /// </summary>
    [DataMember(Order = 4)] public string OpponentProfileId { get; set; }
    [DataMember(Order = 5)] public string[] OpponentTags { get; set; }
    [DataMember(Order = 6)] public BattleStatTag MyStatParam { get; set; }
    /// <summary>
    /// Of another type than MyStatParam, so the two sides are not described by the same class.
    /// </summary>
    [DataMember(Order = 7)] public BasicBattleStatTag OpponentStatParam { get; set; }
}

[DataContract]
public class SetSwapLeaderBoardScoreResponse : KolResponse
{
    /// <summary>
    /// If ranks 9 and 4 are swapped, OldStat holds MyRank 9 and OpponentRank 4, and NewStat holds 4
    /// and 9. When nothing moved, both hold the same numbers.
    /// </summary>
    [DataMember(Order = 2)] public SwapStatInfo OldStat { get; set; }
    [DataMember(Order = 3)] public SwapStatInfo NewStat { get; set; }
    [DataMember(Order = 4)] public long NumberOfRankers { get; set; }
    [DataMember(Order = 5)] public ContentUsageStat Stats { get; set; }
}

[DataContract]
public class SwapStatInfo
{
    [DataMember(Order = 1)] public long MyRank { get; set; }
    [DataMember(Order = 2)] public long OpponentRank { get; set; }
}

[DataContract]
public class GetSwapLeaderBoardStatusRequest : KolRequest<GetSwapLeaderBoardStatusResponse>
{
    [DataMember(Order = 2)] public string ContentId { get; set; }
    /// <summary>Rewards that are due come along.</summary>
    [DataMember(Order = 3)] public bool GetReward { get; set; }
}

[DataContract]
public class GetSwapLeaderBoardStatusResponse : KolResponse
{
    [DataMember(Order = 2)] public List<SwapPeriodicReward> Rewards { get; set; }
    /// <summary>
    /// Kept apart from CurRewardSeason, so do not take the season being played for the one being
    /// rewarded.
    /// </summary>
    [DataMember(Order = 3)] public SeasonInfo CurSeason { get; set; }
    [DataMember(Order = 4)] public SeasonInfo CurRewardSeason { get; set; }
    [DataMember(Order = 5)] public long Rank { get; set; }
    [DataMember(Order = 6)] public ContentUsageStat Stats { get; set; }
    [DataMember(Order = 7)] public long NumberOfRankers { get; set; }
    /// <summary>
    /// A plain long, where other times in these records are DateTime, so the type does not tell the
    /// unit. It reads 0 when unset, and UpdateSwapLeaderBoardRewardTimeRequest and
    /// CustomRewardTimeDic use the same form.
    /// </summary>
    [DataMember(Order = 8)] public long CustomRewardTime { get; set; }
    /// <summary>
    /// Travels with the answer, unlike the list of the same element type in the league's
    /// GetStatInfo.
    /// </summary>
    [DataMember(Order = 9)] public List<GameRuleDataUpdated> DataUpdated { get; set; }
}

[DataContract]
public class SwapPeriodicReward
{
    [DataMember(Order = 1)] public SeasonInfo CurSeason { get; set; }
    /// <summary>
    /// The spelling is part of the contract for serializers that write member names, so renaming it
    /// would break the exchange with the other side.
    /// </summary>
    [DataMember(Order = 2)] public DateTime RecivedAt { get; set; }
    [DataMember(Order = 3)] public long Rank { get; set; }
    [DataMember(Order = 4)] public List<GameRuleDataBlockUpdate> GameRuleDataBlockUpdates { get; set; }
}

/// <summary>Chooses when the player's rank is rewarded.</summary>
[DataContract]
public class UpdateSwapLeaderBoardRewardTimeRequest : KolRequest<SelectSwapLeaderBoardRewardTimeResponse>
{
    [DataMember(Order = 2)] public string ContentId { get; set; }
    [DataMember(Order = 3)] public long CustomRewardTime { get; set; }
}

/// <summary>
/// Answers UpdateSwapLeaderBoardRewardTimeRequest despite the different verb, and carries only what
/// KolResponse has.
/// </summary>
[DataContract]
public class SelectSwapLeaderBoardRewardTimeResponse : KolResponse;

[DataContract]
public class GetSwapLeaderBoardRewardTimeRequest : KolRequest<GetSwapLeaderBoardRewardTimeResponse>
{
    [DataMember(Order = 2)] public string ContentId { get; set; }
    [DataMember(Order = 3)] public string[] ProfileIds { get; set; }
}

[DataContract]
public class GetSwapLeaderBoardRewardTimeResponse : KolResponse
{
    /// <summary>
    /// One entry per key, so look up with TryGetValue: a profile that was asked for need not have
    /// an entry.
    /// </summary>
    [DataMember(Order = 2)] public Dictionary<string, long> CustomRewardTimeDic { get; set; }
}

[DataContract]
public class SetSwapLeaderBoardSummaryRequest : KolRequest<SetSwapLeaderBoardSummaryResponse>
{
    [DataMember(Order = 2)] public string ContentId { get; set; }
    [DataMember(Order = 3)] public string SummaryData { get; set; }
}

[DataContract]
public class SetSwapLeaderBoardSummaryResponse : KolResponse;
