/*
 * Lets a game choose the groups, opponents and items of its competitions. Leaderboard choices rest
 * on ids, ranks and scores alone, while grouping for tournaments and battles also reads the
 * player's data, hence the type parameter U.
 */
namespace KOL.Base;

/// <summary>What a game decides in its competitions. A class is registered for a content.</summary>
public interface IKolServicePlugin;

public interface IKolLeaderboardServicePlugin : IKolServicePlugin
{
    /// <summary>
    /// Old and new values come together, so an implementation can tell a tier that was just reached
    /// from one held before.
    /// </summary>
    KolItemSelection SelectLeaderboardScoreUpdatedRewards(string seasonId, string tierIdOld, string tierIdNew, long rankOld, long rankNew, long scoreOld, long scoreNew);
    KolItemSelection SelectLeaderboardSeasonFinishedRewards(string seasonId, string tierId, long rank, long score);
}

/// <summary>
/// Has no members, so a plugin can be held without naming U; calling it takes the generic
/// interface.
/// </summary>
public interface IKolTournamentServicePlugin : IKolServicePlugin;

public interface IKolTournamentServicePlugin<U> : IKolTournamentServicePlugin where U : KolUserGameData
{
    /// <summary>The id of the player's group.</summary>
    string CalcMyGroupIndex(U myUserGameData, long lastTournamentRank, long lastTournamentScore);
    KolItemSelection SelectTournamentScoreUpdatedRewards(string seasonId, long rank, long score);
    KolItemSelection SelectTournamentSeasonFinishRewards(string seasonId, long rank, long score);
}

public interface IKolUserBattleServicePlugin : IKolServicePlugin;

public interface IKolUserBattleServicePlugin<U> : IKolUserBattleServicePlugin where U : KolUserGameData
{
    UserBattleGroupIndex CalcMyGroupIndex(U myUserGameData, RelatedRankingAndScore rankData);
    UserBattleOpponentRange FindMatchingGroupRange(string myGroupId, long myGroupPoint);
    KolItemSelection SelectUserBattleAdmissionTicketConsume();
    KolItemSelection SelectOpponentsListRefreshTicketConsume();
    /// <summary>
    /// Works without a result: the answer holds Win, Lose and Draw, each with the rewards of both
    /// sides.
    /// </summary>
    UserBattleTotalReward SelectUserBattleEstimatedRewards(U myData, long myGroupPoint, U opponentData, long opponentGroupPoint);
}
