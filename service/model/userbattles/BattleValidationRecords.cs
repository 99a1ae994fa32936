/*
 * Carries a battle that has been played to where its result is checked, and the outcome back. The
 * request holds the reported result, the play records and a UserBattleValidationItem for each
 * side. The response says whether the result is valid and has room for new group values and stat
 * tags of both sides.
 */
using System.Runtime.Serialization;

namespace KOL.Base;

[DataContract]
public class ValidateUserBattleResultRequest : KolRequest<ValidateUserBattleResultResponse>
{
    [DataMember(Order = 2)] public string ContentId { get; set; }
    [DataMember(Order = 2)] public byte[] PlayRecords { get; set; }
    [DataMember(Order = 3)] public UserBattleResultType ResultType { get; set; }
    [DataMember(Order = 4)] public UserBattleValidationItem Mine { get; set; }
    [DataMember(Order = 5)] public UserBattleValidationItem Opponent { get; set; }
    [DataMember(Order = 6)] public string BattleInputParam { get; set; }
}

/// <summary>
/// One shape serves both Mine and Opponent, so a member added here is carried twice in a request.
/// </summary>
[DataContract]
public class UserBattleValidationItem
{
    [DataMember(Order = 1)] public OpponentGameData UserGameData { get; set; }
    [DataMember(Order = 2)] public long ScoreInc { get; set; }
    [DataMember(Order = 3)] public string GroupId { get; set; }
    [DataMember(Order = 4)] public long GroupPoint { get; set; }
}

[DataContract]
public class ValidateUserBattleResultResponse : KolResponse, IKolNewSeedResponse
{
    [DataMember(Order = 2)] public bool IsValid { get; set; }
    [DataMember(Order = 3)] public long NewSeed { get; set; }
    [DataMember(Order = 4)] public List<GameRuleDataUpdated> GameRuleDataUpdated { get; set; }
    [DataMember(Order = 5)] public string BattleOutputParam { get; set; }
    [DataMember(Order = 6)] public string MyNewGroupId { get; set; }
    [DataMember(Order = 7)] public long MyNewGroupPoint { get; set; }
    [DataMember(Order = 8)] public string OpponentNewGroupId { get; set; }
    [DataMember(Order = 9)] public long OpponentNewGroupPoint { get; set; }
    /// <summary>
    /// The two sides have different types here, unlike Mine and Opponent in the request.
    /// </summary>
    [DataMember(Order = 10)] public BattleStatTag MyBattleStatTag { get; set; }
    [DataMember(Order = 11)] public BasicBattleStatTag OpponentBattleStatTag { get; set; }
}
