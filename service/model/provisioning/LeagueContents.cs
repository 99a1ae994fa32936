using System.Runtime.Serialization;

namespace KOL.GameProvisioning;

[DataContract]
public class LeagueLeaderBoardContent : IContentBase
{
    [DataMember(Order = 1)] public string ContentId { get; set; }
    [DataMember(Order = 2)] public string Description { get; set; }
    [DataMember(Order = 3)] public DateTime StartAt { get; set; }
    [DataMember(Order = 4)] public DateTime EndAt { get; set; }
    [DataMember(Order = 5)] public UserTagType[] SeparateByUserTags { get; set; }
    [DataMember(Order = 6)] public SeasonSettingInfo SeasonSetting { get; set; }
    [DataMember(Order = 7)] public Dictionary<string, DivisionInfo> DivisionInfos { get; set; }
    [DataMember(Order = 8)] public Dictionary<string, DivisionMoveConditionInfo> DivisionMoveConditionInfos { get; set; }
    [DataMember(Order = 9)] public Dictionary<string, TierInfo> TierInfos { get; set; }
    [DataMember(Order = 10)] public Dictionary<string, TierMoveConditionInfo> TierMoveConditionInfos { get; set; }
    [DataMember(Order = 11)] public int RewardClaimableSeasonCount { get; set; }
    [DataMember(Order = 12)] public int RewardDurationMin { get; set; }
}

[DataContract]
public class DivisionInfo
{
    [DataMember(Order = 1)] public int Order { get; set; }
    [DataMember(Order = 2)] public string DivisionId { get; set; }
    [DataMember(Order = 3)] public int InitialScore { get; set; }
    [DataMember(Order = 4)] public string[] InSeasonConditionIds { get; set; }
    [DataMember(Order = 5)] public string[] OutSeasonConditionIds { get; set; }
    [DataMember(Order = 6)] public int TopRankerCount { get; set; }
    [DataMember(Order = 7)] public int TopRankerCacheTermSec { get; set; }
}

[DataContract]
public class DivisionMoveConditionInfo
{
    [DataMember(Order = 1)] public int Order { get; set; }
    [DataMember(Order = 2)] public string DivisionConditionId { get; set; }
    [DataMember(Order = 3)] public ConditionInfo[] Conditions { get; set; }
    [DataMember(Order = 4)] public string NewDivisionId { get; set; }
    [DataMember(Order = 5)] public int NewScore { get; set; }
}

[DataContract]
public class TierInfo
{
    [DataMember(Order = 1)] public int Order { get; set; }
    [DataMember(Order = 2)] public string TierId { get; set; }
    [DataMember(Order = 3)] public string DivisionId { get; set; }
    [DataMember(Order = 4)] public ConditionInfo[] TierCalculations { get; set; }
    [DataMember(Order = 5)] public string[] TierMoveConditionIds { get; set; }
}

[DataContract]
public class TierMoveConditionInfo
{
    [DataMember(Order = 1)] public int Order { get; set; }
    [DataMember(Order = 2)] public string TierConditionId { get; set; }
    [DataMember(Order = 3)] public ConditionInfo Condition { get; set; }
    [DataMember(Order = 4)] public int TargetScore { get; set; }
}

[DataContract]
public class ConditionInfo
{
    [DataMember(Order = 1)] public LeagueConditionType ConType { get; set; }
    [DataMember(Order = 2)] public string ParamValue { get; set; }
    [DataMember(Order = 3)] public ConditionOperator Operator { get; set; }
    [DataMember(Order = 4)] public long Value { get; set; }
}

public enum LeagueConditionType
{
    SCORE = 0,
    RANK = 1,
    RANK_RATIO = 2,
    PARAM = 3,
}

public enum ConditionOperator
{
    EQUAL = 0,
    NOT_EQUAL = 1,
    GREATER_THAN = 2,
    GREATER_THAN_OR_EQUAL = 3,
    LESS_THAN = 4,
    LESS_THAN_OR_EQUAL = 5,
}
