using KOL.UserBattle;

namespace qo.Service.UserBattle;

/// <summary>Battles against what other players have stored.</summary>
public class KolUserBattleService(KolAccount account, KolApiClient api) : KolService(account, api)
{
    public override string GetServiceName() => "UserBattle";

    public Task<GetOpponentsResponse> GetOpponents(string contentId, string seasonId, string revengeBattleId, bool reset) =>
        InvokeApiWithProgressAsync<GetOpponentsResponse>(
            new GetOpponentsRequest { ContentId = contentId, SeasonId = seasonId, RevengeBattleId = revengeBattleId, Reset = reset }, nameof(GetOpponents));

    public Task<DoBattleStartResponse> DoBattleStart(string contentId, string seasonId, string opponentProfileId) =>
        InvokeApiWithProgressAsync<DoBattleStartResponse>(
            new DoBattleStartRequest { ContentId = contentId, SeasonId = seasonId, OpponentProfileId = opponentProfileId }, nameof(DoBattleStart));

    /// <param name="battleResult">How it ended: a <see cref="UserBattleResultType"/>, or a <see cref="DoBattleFinishRequest"/> with the score too. Anything else counts as a victory.</param>
    public Task<DoBattleFinishResponse> DoBattleFinish(string battleId, object battleResult)
    {
        var request = battleResult as DoBattleFinishRequest ?? new DoBattleFinishRequest { ResultType = battleResult as UserBattleResultType? ?? UserBattleResultType.Win };
        request.BattleId = battleId;
        return InvokeApiWithProgressAsync<DoBattleFinishResponse>(request, nameof(DoBattleFinish));
    }

    /// <param name="page">The server pages by battles and doesn't ask for it.</param>
    public Task<GetBattleHistoryResponse> GetBattleHistory(string contentId, string seasonId, int page, int pageSize) =>
        InvokeApiWithProgressAsync<GetBattleHistoryResponse>(new GetBattleHistoryRequest { ContentId = contentId, SeasonId = seasonId, MaxCount = pageSize }, nameof(GetBattleHistory));
}
