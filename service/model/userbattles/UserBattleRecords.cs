/*
 * Describes what is asked and answered around battles between users. GetOpponents offers
 * opponents, DoBattleStart takes the profile id of one and returns a BattleId, and DoBattleFinish
 * sends that id back with the result and the play records, to get old and new scores, ranks and
 * tiers. Two more requests look back, one at battles and one at the rewards of seasons. Each
 * request carries ContentId and SeasonId itself, so none relies on an earlier one for them.
 */
using System.Runtime.Serialization;

namespace KOL.UserBattle;

[DataContract]
public class GetOpponentsRequest : KolRequest<GetOpponentsResponse>
{
    [DataMember(Order = 2)] public string ContentId { get; set; }
    [DataMember(Order = 3)] public string SeasonId { get; set; }
    /// <summary>A lost battle whose winner is to be fought again.</summary>
    [DataMember(Order = 4)] public string RevengeBattleId { get; set; }
    /// <summary>Others than last time.</summary>
    [DataMember(Order = 5)] public bool Reset { get; set; }
    [DataMember(Order = 6)] public bool GetRanking { get; set; }
    [DataMember(Order = 7)] public string BoardTag { get; set; }
}

[DataContract]
public class DoBattleStartRequest : KolRequest<DoBattleStartResponse>
{
    [DataMember(Order = 2)] public string ContentId { get; set; }
    [DataMember(Order = 3)] public string SeasonId { get; set; }
    [DataMember(Order = 4)] public string OpponentProfileId { get; set; }
    /// <summary>
    /// Only the flag goes along here; the id of the lost battle has its place in
    /// GetOpponentsRequest.RevengeBattleId.
    /// </summary>
    [DataMember(Order = 5)] public bool IsRevengeBattle { get; set; }
}

[DataContract]
public class DoBattleStartResponse : KolResponse, IKolGameRuleDataUpdatedResponse
{
    /// <summary>
    /// The caller has to keep this until the battle is over, as DoBattleFinishRequest carries it
    /// back.
    /// </summary>
    [DataMember(Order = 2)] public string BattleId { get; set; }
    [DataMember(Order = 3)] public List<GameRuleDataUpdated> GameRuleDataUpdated { get; set; }
}

[DataContract]
public class DoBattleFinishRequest : KolRequest<DoBattleFinishResponse>
{
    [DataMember(Order = 2)] public string ContentId { get; set; }
    [DataMember(Order = 3)] public string SeasonId { get; set; }
    [DataMember(Order = 4)] public string BattleId { get; set; }
    /// <summary>
    /// Stated by the sender, like the score gains below. ValidateUserBattleResultRequest has
    /// members for the same result, records and gains.
    /// </summary>
    [DataMember(Order = 5)] public UserBattleResultType ResultType { get; set; }
    [DataMember(Order = 6)] public byte[] PlayRecords { get; set; }
    [DataMember(Order = 7)] public UserBattleClientResult Mine { get; set; }
    [DataMember(Order = 8)] public UserBattleClientResult Opponent { get; set; }
    [DataMember(Order = 9)] public BattleStatTag MyStatParam { get; set; }
    /// <summary>
    /// Both sides use BattleStatTag here, whereas ValidateUserBattleResultResponse has a
    /// BasicBattleStatTag for the opponent.
    /// </summary>
    [DataMember(Order = 10)] public BattleStatTag OpponentStatParam { get; set; }
}

/// <summary>
/// Holds the score gain alone. UserBattleValidationItem has the gain as well, but adds game data
/// and group values, which a finish request doesn't send.
/// </summary>
[DataContract]
public class UserBattleClientResult
{
    [DataMember(Order = 1)] public long ScoreInc { get; set; }
}

[DataContract]
public class DoBattleFinishResponse : KolResponse, IKolGameRuleDataUpdatedResponse, IKolNewSeedResponse
{
    [DataMember(Order = 2)] public UserBattleResult Result { get; set; }
    /// <summary>
    /// Of the two battle steps only the finish brings a seed; DoBattleStartResponse has none.
    /// </summary>
    [DataMember(Order = 3)] public long NewSeed { get; set; }
    [DataMember(Order = 4)] public ContentUsageStat Stats { get; set; }
    [DataMember(Order = 5)] public List<GameRuleDataUpdated> GameRuleDataUpdated { get; set; }
}

/// <summary>
/// Pairs the values from before and after, so the change can be worked out without having kept the
/// old state: ScoreOld 1200 and ScoreNew 1225 make a gain of 25.
/// </summary>
public class UserBattleResult
{
    public long ScoreOld { get; set; }
    public long ScoreNew { get; set; }
    public long RankOld { get; set; }
    public long RankNew { get; set; }
    public string TierOld { get; set; }
    public string TierNew { get; set; }
}

[DataContract]
public class GetBattleHistoryRequest : KolRequest<GetBattleHistoryResponse>
{
    [DataMember(Order = 2)] public string ContentId { get; set; }
    [DataMember(Order = 3)] public string SeasonId { get; set; }
    /// <summary>
    /// A page is asked for by a battle and not by an offset, so the caller has to keep the BattleId
    /// of the last record it got.
    /// </summary>
    [DataMember(Order = 4)] public int MaxCount { get; set; }
    /// <summary>The last battle of the page before.</summary>
    [DataMember(Order = 5)] public string PagingBattleId { get; set; }
}

[DataContract]
public class GetBattleHistoryResponse : KolResponse
{
    [DataMember(Order = 2)] public UserBattleRecord[] Records { get; set; }
}

/// <summary>
/// Keeps both sides in one record, each with game data and with score and rank before and after.
/// The numbers start at 0 here and run to 16 without a gap, so a new member takes 17.
/// </summary>
[DataContract]
public class UserBattleRecord
{
    [DataMember(Order = 0)] public string BattleId { get; set; }
    [DataMember(Order = 1)] public UserBattleResultType ResultType { get; set; }
    [DataMember(Order = 2)] public DateTime StartedAt { get; set; }
    [DataMember(Order = 3)] public DateTime FinishedAt { get; set; }
    [DataMember(Order = 4)] public bool IsChallenger { get; set; }
    /// <summary>
    /// OpponentGameData serves for my own side too; it is the shape without rewards, tags and rank.
    /// </summary>
    [DataMember(Order = 5)] public OpponentGameData MyGameData { get; set; }
    [DataMember(Order = 6)] public OpponentGameData OpponentGameData { get; set; }
    [DataMember(Order = 7)] public long MyScoreOld { get; set; }
    [DataMember(Order = 8)] public long MyScoreNew { get; set; }
    [DataMember(Order = 9)] public long MyRankOld { get; set; }
    [DataMember(Order = 10)] public long MyRankNew { get; set; }
    [DataMember(Order = 11)] public long OpponentScoreOld { get; set; }
    [DataMember(Order = 12)] public long OpponentScoreNew { get; set; }
    [DataMember(Order = 13)] public long OpponentRankOld { get; set; }
    [DataMember(Order = 14)] public long OpponentRankNew { get; set; }
    [DataMember(Order = 15)] public int RewardSeasonIdx { get; set; }
    [DataMember(Order = 16)] public string SeasonId { get; set; }
}

[DataContract]
public class GetBattleRewardHistoryRequest : KolRequest<GetBattleRewardHistoryResponse>
{
    [DataMember(Order = 2)] public string ContentId { get; set; }
    [DataMember(Order = 3)] public string SeasonId { get; set; }
    [DataMember(Order = 4)] public int MaxCount { get; set; }
    [DataMember(Order = 5)] public int CurRewardIdx { get; set; }
}

[DataContract]
public class GetBattleRewardHistoryResponse : KolResponse
{
    [DataMember(Order = 2)] public RewardInfo[] Records { get; set; }
}

[DataContract]
public class RewardInfo
{
    [DataMember(Order = 1)] public string SeasonId { get; set; }
    /// <summary>
    /// UserBattleRecord has this index and a SeasonId too, so battles and rewards can be compared
    /// by the two.
    /// </summary>
    [DataMember(Order = 2)] public int RewardSeasonIdx { get; set; }
    [DataMember(Order = 3)] public long Score { get; set; }
    [DataMember(Order = 4)] public long Rank { get; set; }
}

/// <summary>
/// Implements the same interface as the start and finish responses, but there the list has a number
/// and goes along.
/// </summary>
[DataContract]
public class GetOpponentsResponse : KolResponse, IKolGameRuleDataUpdatedResponse
{
    [DataMember(Order = 2)] public OpponentGameDataWithRewardAndRank[] Opponents { get; set; }
    /// <summary>Never travels.</summary>
    public List<GameRuleDataUpdated> GameRuleDataUpdated { get; set; }
}

/// <summary>
/// Adds nothing to DefaultWebPolicy, but as a type of its own it can be told from the default.
/// </summary>
public class UserBattleWebPolicy : DefaultWebPolicy;
