/*
 * Messages for raising a score, reading scores and boards, and getting the results of seasons.
 * Each request is tied to its response through KolRequest and names its target by ContentId and
 * SeasonId. TournamentUserContext serves both the board and the season results, so a change to it
 * reaches both. Order numbers settle the serialized layout and must stay put when members are
 * added.
 */
using System.Runtime.Serialization;

namespace KOL.Tournament;

[DataContract]
public class IncreaseMyScoreRequest : KolRequest<IncreaseMyScoreResponse>
{
    [DataMember(Order = 2)] public string ContentId { get; set; }
    [DataMember(Order = 3)] public string SeasonId { get; set; }
    [DataMember(Order = 4)] public long MyScoreInc { get; set; }
    [DataMember(Order = 5)] public BattleStatTag MyStatParam { get; set; }
    [DataMember(Order = 6)] public bool ReturnChanges { get; set; }
    [DataMember(Order = 7)] public BattleInfo BattleInfo { get; set; }
}

[DataContract]
public class IncreaseMyScoreResponse : KolResponse
{
    [DataMember(Order = 2)] public IncreaseResult Mine { get; set; }
    [DataMember(Order = 3)] public IncreaseResult Opponent { get; set; }
    [DataMember(Order = 4)] public ContentUsageStat Stats { get; set; }
}

/// <summary>
/// Holds both ends of a change but no difference: a ScoreOld of 120 and a ScoreNew of 150 mean a
/// gain of 30, which the reader works out.
/// </summary>
[DataContract]
public class IncreaseResult
{
    [DataMember(Order = 1)] public long ScoreOld { get; set; }
    [DataMember(Order = 2)] public long ScoreNew { get; set; }
    [DataMember(Order = 3)] public int RankOld { get; set; }
    [DataMember(Order = 4)] public int RankNew { get; set; }
}

[DataContract]
public class GetMyScoreRequest : KolRequest<GetMyScoreResponse>
{
    [DataMember(Order = 2)] public string ContentId { get; set; }
    [DataMember(Order = 3)] public string SeasonId { get; set; }
}

[DataContract]
public class GetMyScoreResponse : KolResponse
{
    [DataMember(Order = 2)] public long Score { get; set; }
    /// <summary>
    /// An int here and in SeasonResult, but a long in OpponentRankInfo, so copying from there needs
    /// a cast.
    /// </summary>
    [DataMember(Order = 3)] public int Rank { get; set; }
    [DataMember(Order = 4)] public long TotalRanker { get; set; }
}

[DataContract]
public class GetRankBoardRequest : KolRequest<GetRankBoardResponse>
{
    [DataMember(Order = 2)] public string ContentId { get; set; }
    [DataMember(Order = 3)] public string SeasonId { get; set; }
}

[DataContract]
public class GetRankBoardResponse : KolResponse
{
    /// <summary>
    /// The rows have no rank member, so a reader has only their place in the array and their Score
    /// to go by.
    /// </summary>
    [DataMember(Order = 2)] public TournamentUserContext[] Ranks { get; set; }
}

/// <summary>A row of the board.</summary>
[DataContract]
public class TournamentUserContext
{
    [DataMember(Order = 1)] public string ProfileId { get; set; }
    [DataMember(Order = 2)] public OpponentGameData Data { get; set; }
    [DataMember(Order = 3)] public long Score { get; set; }
    [DataMember(Order = 4)] public DateTime UpdatedAt { get; set; }
    [DataMember(Order = 5)] public DateTime CreatedAt { get; set; }
}

[DataContract]
public class GetOpponentsScoreRequest : KolRequest<GetOpponentsScoreResponse>
{
    [DataMember(Order = 2)] public string ContentId { get; set; }
    [DataMember(Order = 3)] public string SeasonId { get; set; }
    [DataMember(Order = 4)] public string[] ProfileIds { get; set; }
}

[DataContract]
public class GetOpponentsScoreResponse : KolResponse
{
    /// <summary>
    /// A dictionary can lack an id that was asked for, so look entries up with TryGetValue.
    /// </summary>
    [DataMember(Order = 2)] public Dictionary<string, OpponentRankInfo> RankInfos { get; set; }
}

[DataContract]
public class OpponentRankInfo
{
    [DataMember(Order = 1)] public long Rank { get; set; }
    [DataMember(Order = 2)] public long Score { get; set; }
    [DataMember(Order = 3)] public long NumberOfRankers { get; set; }
}

[DataContract]
public class GetSeasonFinishResultRequest : KolRequest<GetSeasonFinishResultResponse>
{
    [DataMember(Order = 2)] public string ContentId { get; set; }
    [DataMember(Order = 3)] public string SeasonId { get; set; }
    /// <summary>
    /// False unless the caller sets it, so rankers have to be asked for.
    /// </summary>
    [DataMember(Order = 4)] public bool ReturnRankers { get; set; }
}

[DataContract]
public class GetSeasonFinishResultResponse : KolResponse
{
    /// <summary>
    /// A list, though the request names one SeasonId, so readers must cope with several entries or
    /// none.
    /// </summary>
    [DataMember(Order = 2)] public List<SeasonResult> SeasonResults { get; set; }
}

[DataContract]
public class SeasonResult
{
    [DataMember(Order = 1)] public string SeasonId { get; set; }
    /// <summary>
    /// Null unless filled in, so test it before looping.
    /// </summary>
    [DataMember(Order = 2)] public TournamentUserContext[] Rankers { get; set; }
    [DataMember(Order = 3)] public long Score { get; set; }
    [DataMember(Order = 4)] public int Rank { get; set; }
    /// <summary>
    /// 0 when not set, as the type has no null.
    /// </summary>
    [DataMember(Order = 5)] public long RewardMessageId { get; set; }
    [DataMember(Order = 6)] public List<GameRuleDataUpdated> GameRuleDataBlockUpdates { get; set; }
}

/// <summary>
/// Adds nothing to DefaultWebPolicy but a type of its own to refer to.
/// </summary>
public class TournamentWebPolicy : DefaultWebPolicy;
