using System.Runtime.Serialization;

namespace KOL.GameProvisioning;

public interface IContentBase
{
    string ContentId { get; set; }
    string Description { get; set; }
}

[DataContract]
public class ContentBase : IContentBase
{
    [DataMember(Order = 1)] public string ContentId { get; set; }
    [DataMember(Order = 2)] public string Description { get; set; }
    [DataMember(Order = 3)] public string[] CategoryIds { get; set; }
}

[DataContract]
public class TournamentContent : IContentBase
{
    [DataMember(Order = 1)] public string ContentId { get; set; }
    [DataMember(Order = 2)] public string Description { get; set; }
    [DataMember(Order = 3)] public string[] CategoryIds { get; set; }
    [DataMember(Order = 4)] public int MaxEntryGroupSize { get; set; }
    [DataMember(Order = 5)] public DateTime StartAt { get; set; }
    [DataMember(Order = 6)] public DateTime EndAt { get; set; }
    [DataMember(Order = 7)] public SeasonSettingInfo SeasonSetting { get; set; }
    [DataMember(Order = 8)] public int RewardClaimableSeasonCount { get; set; }
    [DataMember(Order = 9)] public int RewardDurationMin { get; set; }
}

/// <summary>Fights against opponents that the server has stored.</summary>
[DataContract]
public class UserBattleContent : IContentBase
{
    [DataMember(Order = 1)] public string ContentId { get; set; }
    [DataMember(Order = 2)] public string Description { get; set; }
    [DataMember(Order = 3)] public string[] CategoryIds { get; set; }
    [DataMember(Order = 4)] public string TournamentContentId { get; set; }
    // Nothing has the number 5.
    [DataMember(Order = 6)] public LeaderBoardType LeaderBoardType { get; set; }
    [DataMember(Order = 7)] public string LeaderBoardContentId { get; set; }
    [DataMember(Order = 8)] public int CacheMin { get; set; }
}
