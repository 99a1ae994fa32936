namespace KOL.GameProvisioning;

/// <summary>What the service told about the title last.</summary>
public static class KolGameProvisioning
{
    /// <summary>Null until the first answer.</summary>
    public static KolGameProvisioningData Data { get; private set; }

    public static void Initialize(KolGameProvisioningData data) => Data = data;
}

public class KolGameProvisioningData
{
    public GameTitleData GameTitleData { get; set; }
    public GameAccountConfigData AccountConfig { get; set; }
    public GameChannelConfigData GameChannelConfig { get; set; }
    public List<GameChannelData> GameChannelDataList { get; set; }
    public Dictionary<string, TournamentContent> TournamentContents { get; set; }
    public Dictionary<string, UserBattleContent> UserBattleContents { get; set; }
    public Dictionary<string, SimpleLeaderBoardContent> SimpleLeaderBoardContents { get; set; }
    public Dictionary<string, LeagueLeaderBoardContent> LeagueLeaderBoardContents { get; set; }
    public Dictionary<string, SwapLeaderBoardContent> SwapLeaderBoardContents { get; set; }
    public Dictionary<string, ScheduleData> ScheduleDatas { get; set; }

    public static KolGameProvisioningData CreateFromApiResponse(GetAllDataResponse response) => new()
    {
        GameTitleData = response.GameTitleData,
        AccountConfig = response.GameAccountConfigData,
        GameChannelConfig = response.GameChannelConfigData,
        GameChannelDataList = [.. response.GameChannelDatas],
        TournamentContents = ById(response.TournamentContents),
        UserBattleContents = ById(response.UserBattleContents),
        SimpleLeaderBoardContents = ById(response.SimpleLeaderBoardContents),
        LeagueLeaderBoardContents = ById(response.LeagueLeaderBoardContents),
        SwapLeaderBoardContents = ById(response.SwapLeaderBoardContents),
        ScheduleDatas = response.ScheduleDatas?.ToDictionary(schedule => schedule.ScheduleId),
    };

    static Dictionary<string, T> ById<T>(List<T> contents) where T : IContentBase => contents?.ToDictionary(content => content.ContentId);
}
