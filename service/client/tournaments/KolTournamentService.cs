/*
 * Turns each call into one request that carries the arguments unchanged, and hands back the task
 * of the inherited InvokeApiWithProgressAsync. The class keeps no scores or boards itself, so the
 * calls need no order here and every one asks again. Nothing is checked beforehand, neither empty
 * ids nor negative scores.
 */
using KOL.Tournament;

namespace qo.Service.Tournament;

/// <summary>Competitions by score, season by season.</summary>
public class KolTournamentService(KolAccount account, KolApiClient api) : KolService(account, api)
{
    public override string GetServiceName() => "Tournament";

    /// <summary>
    /// The scores are increments, not totals: passing 30 twice asks for 60 more in all. BattleInfo
    /// goes along even when only a score is given, and then says a draw with no opponent and an
    /// increment of 0 for them. The statParam describes the opponent, not the player.
    /// </summary>
    public Task<IncreaseMyScoreResponse> IncreaseMyScore(string contentId, string seasonId, long myScoreInc, UserBattleResultType resultType = UserBattleResultType.Draw,
        string opponentProfileId = null, string[] opponentTags = null, long opponentScoreInc = 0, BasicBattleStatTag statParam = null, bool returnChanges = false) =>
        InvokeApiWithProgressAsync<IncreaseMyScoreResponse>(new IncreaseMyScoreRequest
        {
            ContentId = contentId,
            SeasonId = seasonId,
            MyScoreInc = myScoreInc,
            ReturnChanges = returnChanges,
            BattleInfo = new BattleInfo
            {
                ResultType = resultType,
                OpponentProfileId = opponentProfileId,
                OpponentTags = opponentTags,
                OpponentScoreInc = opponentScoreInc,
                OpponentStatParam = statParam,
            },
        }, nameof(IncreaseMyScore));

    /// <summary>
    /// The call's name comes from nameof, so renaming the method also changes the name that is
    /// passed on.
    /// </summary>
    public Task<GetRankBoardResponse> GetRankBoard(string contentId, string seasonId) =>
        InvokeApiWithProgressAsync<GetRankBoardResponse>(new GetRankBoardRequest { ContentId = contentId, SeasonId = seasonId }, nameof(GetRankBoard));

    public Task<GetSeasonFinishResultResponse> GetSeasonFinishResult(string contentId, string seasonId) =>
        InvokeApiWithProgressAsync<GetSeasonFinishResultResponse>(new GetSeasonFinishResultRequest { ContentId = contentId, SeasonId = seasonId }, nameof(GetSeasonFinishResult));

    /// <summary>
    /// Reads without an increment, so asking again adds nothing to the request.
    /// </summary>
    public Task<GetMyScoreResponse> GetMyScore(string contentId, string seasonId) =>
        InvokeApiWithProgressAsync<GetMyScoreResponse>(new GetMyScoreRequest { ContentId = contentId, SeasonId = seasonId }, nameof(GetMyScore));

    /// <summary>Fails: the request has no place on the server yet.</summary>
    public Task<GetOpponentsScoreResponse> GetOpponentsScore(string contentId, string seasonId, string[] opponentProfileIds) =>
        InvokeApiWithProgressAsync<GetOpponentsScoreResponse>(new GetOpponentsScoreRequest { ContentId = contentId, SeasonId = seasonId, ProfileIds = opponentProfileIds }, nameof(GetOpponentsScore));
}
