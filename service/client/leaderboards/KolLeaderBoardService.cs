using KOL.LeaderBoard;

namespace qo.Service.LeaderBoard;

/// <summary>Boards by score, by league, and those where the winner of a battle takes the other's rank.</summary>
public class KolLeaderBoardService(KolAccount account, KolApiClient api) : KolService(account, api)
{
    public override string GetServiceName() => "LeaderBoard";

    public Task<GetSimpleLeaderBoardResponse> GetSimpleLeaderBoard(string contentId, string boardTag, bool topRankers = true, Nearby nearby = null, string subViewId = SimpleDefines.DefaultSubViewName) =>
        InvokeApiWithProgressAsync<GetSimpleLeaderBoardResponse>(
            new GetSimpleLeaderBoardRequest { ContentId = contentId, BoardTag = boardTag, TopRankers = topRankers, NearbyGet = nearby, SubViewId = subViewId }, nameof(GetSimpleLeaderBoard));

    public Task<SetSimpleLeaderBoardSummaryResponse> SetSimpleLeaderBoardSummary(string contentId, string summaryData) =>
        InvokeApiWithProgressAsync<SetSimpleLeaderBoardSummaryResponse>(new SetSimpleLeaderBoardSummaryRequest { ContentId = contentId, SummaryData = summaryData }, nameof(SetSimpleLeaderBoardSummary));

    public Task<GetLeagueLeaderBoardResponse> GetLeagueLeaderBoard(string contentId, string seasonId, string divisionId, bool myRank, bool topRankers, Nearby nearby) =>
        InvokeApiWithProgressAsync<GetLeagueLeaderBoardResponse>(new GetLeagueLeaderBoardRequest
        {
            ContentId = contentId,
            SeasonId = seasonId,
            DivisionId = divisionId,
            Option = new GetLeaderboardOption { GetMyRank = myRank, GetTopRankers = topRankers, GetNearbyRankers = nearby },
        }, nameof(GetLeagueLeaderBoard));

    public Task<GetLeagueLeaderBoardStatusResponse> GetLeagueLeaderBoardStatus(string contentId) =>
        InvokeApiWithProgressAsync<GetLeagueLeaderBoardStatusResponse>(new GetLeagueLeaderBoardStatusRequest { ContentId = contentId }, nameof(GetLeagueLeaderBoardStatus));

    public Task<SetLeagueLeaderBoardSummaryResponse> SetLeagueLeaderBoardSummary(string contentId, string summaryData) =>
        InvokeApiWithProgressAsync<SetLeagueLeaderBoardSummaryResponse>(new SetLeagueLeaderBoardSummaryRequest { ContentId = contentId, SummaryData = summaryData }, nameof(SetLeagueLeaderBoardSummary));

    public Task<GetSwapLeaderBoardResponse> GetSwapLeaderBoard(string contentId, string seasonId, bool topRankers = true, Nearby nearby = null) =>
        InvokeApiWithProgressAsync<GetSwapLeaderBoardResponse>(
            new GetSwapLeaderBoardRequest { ContentId = contentId, SeasonId = seasonId, TopRankers = topRankers, NearbyGet = nearby }, nameof(GetSwapLeaderBoard));

    public Task<GetSwapLeaderBoardStatusResponse> GetSwapLeaderBoardStatus(string contentId) =>
        InvokeApiWithProgressAsync<GetSwapLeaderBoardStatusResponse>(new GetSwapLeaderBoardStatusRequest { ContentId = contentId }, nameof(GetSwapLeaderBoardStatus));

    public Task<SetSwapLeaderBoardSummaryResponse> SetSwapLeaderBoardSummary(string contentId, string summaryData) =>
        InvokeApiWithProgressAsync<SetSwapLeaderBoardSummaryResponse>(new SetSwapLeaderBoardSummaryRequest { ContentId = contentId, SummaryData = summaryData }, nameof(SetSwapLeaderBoardSummary));

    public Task<SelectSwapLeaderBoardRewardTimeResponse> SelectSwapLeaderBoardRewardTime(string contentId, long customRewardTime) =>
        InvokeApiWithProgressAsync<SelectSwapLeaderBoardRewardTimeResponse>(
            new UpdateSwapLeaderBoardRewardTimeRequest { ContentId = contentId, CustomRewardTime = customRewardTime }, nameof(SelectSwapLeaderBoardRewardTime));

    public Task<SetNicknameResponse> SetNickname(string name) => InvokeApiWithProgressAsync<SetNicknameResponse>(new SetNicknameRequest { Name = name }, nameof(SetNickname));

    /// <summary>Fails: the request has no place on the server yet.</summary>
    public Task<GetLeaderBoardInfoResponse> GetLeaderBoardInfo(string contentId) =>
        InvokeApiWithProgressAsync<GetLeaderBoardInfoResponse>(new GetLeaderBoardInfoRequest { ContentId = contentId }, nameof(GetLeaderBoardInfo));
}
