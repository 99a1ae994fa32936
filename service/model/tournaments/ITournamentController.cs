/*
 * Declares the tournament calls, each taking one request record and returning a Task whose Result
 * wraps the response type that the request names.
 */
namespace KOL.Tournament;

/// <summary>What the server offers.</summary>
public interface ITournamentController : IGrpcServiceBase
{
    Task<Result<IncreaseMyScoreResponse>> IncreaseMyScore(IncreaseMyScoreRequest request);
    Task<Result<GetRankBoardResponse>> GetRankBoard(GetRankBoardRequest request);
    Task<Result<GetSeasonFinishResultResponse>> GetSeasonFinishResult(GetSeasonFinishResultRequest request);
    Task<Result<GetMyScoreResponse>> GetMyScore(GetMyScoreRequest request);
    Task<Result<GetOpponentsScoreResponse>> GetOpponentsScore(GetOpponentsScoreRequest request);
}
