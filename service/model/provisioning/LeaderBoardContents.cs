using System.Runtime.Serialization;

namespace KOL.Base
{
    public enum LeaderBoardType
    {
        Simple = 0,
        League = 1,
        Swap = 2,
    }

    /// <summary>What a leaderboard can keep separate rankings by.</summary>
    public enum UserTagType
    {
        ChannelId = 0,
        Provider = 1,
        MarketId = 2,
        Country = 3,
        City = 4,
        CountryL2 = 5,
    }
}

namespace KOL.GameProvisioning
{
    [DataContract]
    public class SimpleLeaderBoardContent : IContentBase
    {
        [DataMember(Order = 1)] public string ContentId { get; set; }
        [DataMember(Order = 2)] public string Description { get; set; }
        [DataMember(Order = 3)] public DateTime StartAt { get; set; }
        [DataMember(Order = 4)] public DateTime EndAt { get; set; }
        [DataMember(Order = 5)] public UserTagType[] SeparateByUserTags { get; set; }
        [DataMember(Order = 6)] public int TopRankerCount { get; set; }
        [DataMember(Order = 7)] public int TopRankerCacheTermSec { get; set; }
        [DataMember(Order = 8)] public SubViewInfo[] SubViews { get; set; }
        [DataMember(Order = 9)] public int SummaryUpdateSec { get; set; }
        [DataMember(Order = 10)] public int SummaryUpdateCount { get; set; }
    }

    [DataContract]
    public class SubViewInfo
    {
        [DataMember(Order = 1)] public string SubViewId { get; set; }
        [DataMember(Order = 2)] public UserTagType[] UserTagNames { get; set; }
        [DataMember(Order = 3)] public int TopRankerCount { get; set; }
        [DataMember(Order = 4)] public int TopRankerCacheTermSec { get; set; }
    }

    /// <summary>Ranks the results of a user battle: the winner takes the loser's place.</summary>
    [DataContract]
    public class SwapLeaderBoardContent : IContentBase
    {
        [DataMember(Order = 1)] public string ContentId { get; set; }
        [DataMember(Order = 2)] public string UserBattleContentId { get; set; }
        [DataMember(Order = 3)] public string Description { get; set; }
        [DataMember(Order = 4)] public DateTime StartAt { get; set; }
        [DataMember(Order = 5)] public DateTime EndAt { get; set; }
        [DataMember(Order = 6)] public UserTagType[] SeparateByUserTags { get; set; }
        [DataMember(Order = 7)] public int TopRankerCount { get; set; }
        [DataMember(Order = 8)] public int TopRankerCacheTermSec { get; set; }
        [DataMember(Order = 9)] public SeasonSettingInfo SeasonSetting { get; set; }
        [DataMember(Order = 10)] public SwapRewardSetting RewardSetting { get; set; }
    }

    [DataContract]
    public class SwapRewardSetting
    {
        [DataMember(Order = 1)] public SeasonSettingInfo SeasonSetting { get; set; }
        [DataMember(Order = 2)] public int RewardClaimableSeasonCount { get; set; }
        [DataMember(Order = 3)] public int RewardTimeDefaultMin { get; set; }
        [DataMember(Order = 4)] public int RewardDurationMin { get; set; }
        [DataMember(Order = 5)] public bool RewardOnlyActiveTerm { get; set; } = true;
    }
}
