using System.Runtime.Serialization;

namespace KOL.GameProvisioning;

public class GetAllDataRequest : KolRequest<GetAllDataResponse>
{
    /// <summary>Stays empty on the device, where the path names the title.</summary>
    [DataMember(Order = 2)] public string GameTitle { get; set; }
}

public class GetAllDataResponse : KolResponse
{
    [DataMember(Order = 2)] public GameTitleData GameTitleData { get; set; }
    [DataMember(Order = 3)] public IReadOnlyList<GameChannelData> GameChannelDatas { get; set; }
    [DataMember(Order = 4)] public GameChannelConfigData GameChannelConfigData { get; set; }
    [DataMember(Order = 5)] public GameAccountConfigData GameAccountConfigData { get; set; }
    [DataMember(Order = 6)] public List<TournamentContent> TournamentContents { get; set; }
    [DataMember(Order = 7)] public List<UserBattleContent> UserBattleContents { get; set; }
    [DataMember(Order = 8)] public List<LeagueLeaderBoardContent> LeagueLeaderBoardContents { get; set; }
    [DataMember(Order = 9)] public List<SimpleLeaderBoardContent> SimpleLeaderBoardContents { get; set; }
    [DataMember(Order = 10)] public List<SwapLeaderBoardContent> SwapLeaderBoardContents { get; set; }
    [DataMember(Order = 11)] public List<ScheduleData> ScheduleDatas { get; set; }
}
