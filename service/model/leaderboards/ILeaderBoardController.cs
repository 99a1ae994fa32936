/*
 * Declares the calls for three kinds of leaderboard, simple, league and swap, and a few that
 * belong to no single kind. Each call takes one request and answers with a Result around the
 * response type that the request names as its type argument, so the two have to be changed
 * together.
 */
namespace KOL.LeaderBoard;

/// <summary>What the server offers.</summary>
public interface ILeaderBoardController : IGrpcServiceBase
{
    Task<Result<SetSimpleLeaderBoardSummaryResponse>> SetSimpleLeaderBoardSummary(SetSimpleLeaderBoardSummaryRequest request);
    Task<Result<GetSimpleLeaderBoardResponse>> GetSimpleLeaderBoard(GetSimpleLeaderBoardRequest request);
    Task<Result<GetLeagueLeaderBoardStatusResponse>> GetLeagueLeaderBoardStatus(GetLeagueLeaderBoardStatusRequest request);
    Task<Result<SetLeagueLeaderBoardSummaryResponse>> SetLeagueLeaderBoardSummary(SetLeagueLeaderBoardSummaryRequest request);
    Task<Result<GetLeagueLeaderBoardResponse>> GetLeagueLeaderBoard(GetLeagueLeaderBoardRequest request);
    Task<Result<SetSwapLeaderBoardSummaryResponse>> SetSwapLeaderBoardSummary(SetSwapLeaderBoardSummaryRequest request);
    Task<Result<GetSwapLeaderBoardResponse>> GetSwapLeaderBoard(GetSwapLeaderBoardRequest request);
    Task<Result<GetSwapLeaderBoardStatusResponse>> GetSwapLeaderBoardStatus(GetSwapLeaderBoardStatusRequest request);
    /// <summary>
    /// The response is named Select, not Update, but it is the one that the request's KolRequest
    /// argument names.
    /// </summary>
    Task<Result<SelectSwapLeaderBoardRewardTimeResponse>> UpdateSwapLeaderBoardRewardTime(UpdateSwapLeaderBoardRewardTimeRequest request);
    Task<Result<AddSimpleLeaderBoardScoreResponse>> AddSimpleLeaderBoardScore(AddSimpleLeaderBoardScoreRequest request);
    Task<Result<AddLeagueLeaderBoardScoreResponse>> AddLeagueLeaderBoardScore(AddLeagueLeaderBoardScoreRequest request);
    /// <summary>
    /// No score goes in here: the request names an opponent, whereas the simple and league calls
    /// send an increment.
    /// </summary>
    Task<Result<SetSwapLeaderBoardScoreResponse>> SetSwapLeaderBoardScore(SetSwapLeaderBoardScoreRequest request);
    Task<Result<SetNicknameResponse>> SetNickname(SetNicknameRequest request);
    /// <summary>
    /// One call for different kinds of board: the request's Type tells which is meant.
    /// </summary>
    Task<Result<GetLeaderBoardInfoResponse>> GetLeaderBoardInfo(GetLeaderBoardInfoRequest request);
    Task<Result<GetSwapLeaderBoardRewardTimeResponse>> GetSwapLeaderBoardRewardTime(GetSwapLeaderBoardRewardTimeRequest request);
}
