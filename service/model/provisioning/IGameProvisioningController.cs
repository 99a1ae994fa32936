namespace KOL.GameProvisioning;

/// <summary>What the service that configures a title offers. A device asks for everything at once.</summary>
public interface IGameProvisioningController : IGrpcServiceBase
{
    Task<Result<GetAllDataResponse>> GetAllData(string gameTitle);
    Task<TimeChangerResponse> TimeChanger(TimeChangerRequest request);
    Task<Result<DataResponse<GameTitleData>>> GetData_GameTitleData(GetDataRequest<GameTitleData> request);
    Task<Result<DataResponse<GameChannelData>>> GetDataRequestWithChannel_GameChannelData(GetDataRequestWithChannel<GameChannelData> request);
    Task<Result<DataListResponse<GameChannelData>>> GetDataList_GameChannelData(GetDataListRequest<GameChannelData> request);
    Task<Result<DataResponse<GameChannelConfigData>>> GetDataRequest_GameChannelConfigData(GetDataRequest<GameChannelConfigData> request);
    Task<Result<DataResponse<GameAccountConfigData>>> GetDataRequest_GameAccountConfigData(GetDataRequest<GameAccountConfigData> request);
    Task<Result<GetContentResponse<TournamentContent>>> GetContent_TournamentContent(GetContentRequest<TournamentContent> request);
    Task<Result<GetContentResponse<UserBattleContent>>> GetContent_UserBattleContent(GetContentRequest<UserBattleContent> request);
    Task<Result<GetContentResponse<ContentBase>>> GetContent_ContentBase(GetContentRequest<ContentBase> request);
    Task<Result<GetDatatableSetResponse>> GetDatatableSet(GetDatatableSetRequest request);
    Task<Result<GetContentResponse<SimpleLeaderBoardContent>>> GetContent_SimpleLeaderBoardContent(GetContentRequest<SimpleLeaderBoardContent> request);
    Task<Result<GetContentResponse<LeagueLeaderBoardContent>>> GetContent_LeagueLeaderBoardContent(GetContentRequest<LeagueLeaderBoardContent> request);
    Task<Result<GetContentResponse<SwapLeaderBoardContent>>> GetContent_SwapLeaderBoardContent(GetContentRequest<SwapLeaderBoardContent> request);
    Task<Result<DataListResponse<ScheduleData>>> GetDataList_ScheduleData(GetDataListRequest<ScheduleData> request);
}

public class GameProvisioningWebPolicy : DefaultWebPolicy;
