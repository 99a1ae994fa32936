/*
 * Answers the questions of the leaderboard, tournament and user battle plugins with neutral
 * values. The classes keep no state, and where no items are due they share Nothing, which gives an
 * empty selection instead of null. Only the battle plugin works with its input: CalcMyGroupIndex
 * turns a ranking into a group and a point, and FindMatchingGroupRange picks the opponents' tag
 * from such a pair.
 */
namespace KOL.Base;

/// <summary>Gives nothing.</summary>
public class DefaultLeaderboardPlugin : IKolLeaderboardServicePlugin
{
    public KolItemSelection SelectLeaderboardScoreUpdatedRewards(string seasonId, string tierIdOld, string tierIdNew, long rankOld, long rankNew, long scoreOld, long scoreNew) => Nothing();
    public KolItemSelection SelectLeaderboardSeasonFinishedRewards(string seasonId, string tierId, long rank, long score) => Nothing();

    /// <summary>
    /// A new object for each call, so a caller that adds to its selection doesn't change another's.
    /// </summary>
    internal static KolItemSelection Nothing() => new() { Items = [] };
}

/// <summary>Everybody is in one group, and nobody gets anything.</summary>
public class DefaultTournamentServicePlugin<U> : IKolTournamentServicePlugin<U> where U : KolUserGameData
{
    public string CalcMyGroupIndex(U myUserGameData, long lastTournamentRank, long lastTournamentScore) => "default";
    public KolItemSelection SelectTournamentScoreUpdatedRewards(string seasonId, long rank, long score) => DefaultLeaderboardPlugin.Nothing();
    public KolItemSelection SelectTournamentSeasonFinishRewards(string seasonId, long rank, long score) => DefaultLeaderboardPlugin.Nothing();
}

/// <summary>Players meet those of their league. Battles cost nothing and bring nothing.</summary>
public class DefaultUserBattleServicePlugin<U> : IKolUserBattleServicePlugin<U> where U : KolUserGameData
{
    /// <summary>
    /// Tier "1" with rank 3 gives group "1" and point 3. Without a ranking the group is "default"
    /// and the point stays 0.
    /// </summary>
    public UserBattleGroupIndex CalcMyGroupIndex(U myUserGameData, RelatedRankingAndScore rankData) =>
        rankData is null ? new UserBattleGroupIndex { GroupId = "default" } : new UserBattleGroupIndex { GroupId = rankData.LeagueTier, GroupPoint = rankData.Rank };

    public UserBattleOpponentRange FindMatchingGroupRange(string myGroupId, long myGroupPoint)
    {
        // Only points 1 to 3 of group "1" are special. Point 4 there, or group "default" with
        // point 0, falls through to "HIGHLEVEL".
        var tag = (myGroupId, myGroupPoint) switch
        {
            ("1", 3) => "ELITE",
            ("1", 1 or 2) => null,
            _ => "HIGHLEVEL",
        };
        // The three ranges are equal but separate objects. They cover all points, so the group
        // affects only the tag.
        return new UserBattleOpponentRange { Ranges = [Anybody(), Anybody(), Anybody()] };

        UserBattleOpponentRangeItem Anybody() => new() { MinPoint = long.MinValue, MaxPoint = long.MaxValue, Tags = tag is null ? null : [tag] };
    }

    public KolItemSelection SelectUserBattleAdmissionTicketConsume() => DefaultLeaderboardPlugin.Nothing();
    public KolItemSelection SelectOpponentsListRefreshTicketConsume() => DefaultLeaderboardPlugin.Nothing();

    public UserBattleTotalReward SelectUserBattleEstimatedRewards(U myData, long myGroupPoint, U opponentData, long opponentGroupPoint)
    {
        // One empty reward serves both sides, and one pair serves all three outcomes. The result
        // is meant for reading, as a change to the shared lists would show everywhere.
        var nothing = new UserBattleReward { RewardsGuaranteed = [], RewardsPotential = [] };
        var both = new UserBattleRewardPair { Mine = nothing, Opponent = nothing };
        return new UserBattleTotalReward { Win = both, Lose = both, Draw = both };
    }
}
