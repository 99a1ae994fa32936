/*
 * Describes the occasions on which items are given or taken, one class for each, joined only by
 * the empty interface IKolUpdateItemParameter. Whoever receives one has to look at its class to
 * reach the values.
 */
namespace KOL.Base;

public class KolReceivedUpdateItemSelectorParameter : IKolUpdateItemParameter
{
    public KolItemUpdate[] ItemUpdateStrs { get; set; }
    public SendViaMessageBoxInfo viaMessageBox { get; set; }
}

/// <summary>
/// Has the same three fields as KolTournamentScoreIncRewardParameter, so only the class tells the
/// end of a season from a change of score.
/// </summary>
public class KolTournamentSeasonFinishedUpdateItemSelectorParameter : IKolUpdateItemParameter
{
    public string SeasonId { get; set; }
    public long Rank { get; set; }
    public long Score { get; set; }
}

public class KolTournamentScoreIncRewardParameter : IKolUpdateItemParameter
{
    public string SeasonId { get; set; }
    public long Rank { get; set; }
    public long Score { get; set; }
}

/// <summary>
/// Mirrors the arguments of SelectLeaderboardScoreUpdatedRewards and adds DivisionId, which that
/// method doesn't take.
/// </summary>
public class KolLeaderboardScoreIncRewardParameter : IKolUpdateItemParameter
{
    public string SeasonId { get; set; }
    public long OldRank { get; set; }
    public long NewRank { get; set; }
    public string OldTierId { get; set; }
    public string NewTierId { get; set; }
    public long OldScore { get; set; }
    public long NewScore { get; set; }
    public string DivisionId { get; set; }
}

public class KolLeaderboardSeasonFinishedUpdateItemSelectorParameter : IKolUpdateItemParameter
{
    public string SeasonId { get; set; }
    public string TierId { get; set; }
    public long Rank { get; set; }
    public long Score { get; set; }
    public string DivisionId { get; set; }
}

/// <summary>
/// Carries no values: the class alone says what is being paid for.
/// </summary>
public class KolUserBattleConsumAdmissionTicketUpdateItemSelectorParameter : IKolUpdateItemParameter;

public class KolUserBattleOpponentListRefreshTicketConsumeUpdateItemSelectorParameter : IKolUpdateItemParameter;

/// <summary>
/// The player's rank and score are given before and after the battle; for the opponent there is an
/// old rank but no new one.
/// </summary>
public class KolUserBattleFinishedUpdateItemSelectorParameter : IKolUpdateItemParameter
{
    public long OpponentScore { get; set; }
    public long MyOldRank { get; set; }
    public long MyOldScore { get; set; }
    public long MyNewRank { get; set; }
    public long MyNewScore { get; set; }
    public long OpponentOldRank { get; set; }
    public long OpponentOldScore { get; set; }
}

/// <summary>What is told when plugins choose items to give or take.</summary>
public interface IKolUpdateItemParameter;

/// <summary>
/// The numbers are written out, so moving a member doesn't change its value. Zero has no name: a
/// field that was never set matches none of them.
/// </summary>
public enum KolUpdateItemType
{
    /// <summary>The items come along.</summary>
    ItemReceived = 1,
    TournamentSeasonFinish = 2,
    TournamentScoreUpdate = 3,
    LeaderboardScoreUpdate = 4,
    LeaderboardSeasonFinish = 5,
    UserBattleEntranceTicketConsume = 6,
    UserBattleOpponentListRefreshTicketConsume = 7,
}
