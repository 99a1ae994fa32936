/*
 * Holds the data that plugins and services exchange when they group players and look for
 * opponents. A player's ranking leads to a group id and a point within it, and these lead to the
 * ranges in which opponents are searched.
 */
using System.Runtime.Serialization;

namespace KOL.Base;

public class KolTournamentGroupSelectorParameter : ICompeterGroupParamter
{
    public long LastRank { get; set; }
    public long LastScore { get; set; }
}

public class KolUserBattleCompeterGroupSelectorParameter : ICompeterGroupParamter
{
    /// <summary>
    /// CalcMyGroupIndex of the battle plugins takes the same type, and the default plugin accepts
    /// null for it.
    /// </summary>
    public RelatedRankingAndScore RankData { get; set; }
}

public class RelatedRankingAndScore
{
    public UserBattleType UserBattleType { get; set; }
    public long Rank { get; set; }
    public long Score { get; set; }
    public long NumberOfRankers { get; set; }
    /// <summary>
    /// Becomes the group id in the default battle plugin, with Rank as the group point.
    /// </summary>
    public string LeagueTier { get; set; }
    public string LeagueDivision { get; set; }
}

public class UserBattleGroupIndex
{
    public string GroupId { get; set; }
    public long GroupPoint { get; set; }
}

public class UserBattleGroupAndGameData
{
    public KolUserGameData GameData { get; set; }
    public long GroupPoint { get; set; }
}

/// <summary>Where opponents are looked for.</summary>
public class UserBattleOpponentRange
{
    public UserBattleOpponentRangeItem[] Ranges { get; set; }
    public bool IsPercentage { get; set; }
}

public class UserBattleOpponentRangeItem
{
    /// <summary>
    /// The default battle plugin sets no limit by using the lowest and highest long.
    /// </summary>
    public long MinPoint { get; set; }
    public long MaxPoint { get; set; }
    /// <summary>
    /// Null when the range carries no tag.
    /// </summary>
    public string[] Tags { get; set; }
}

/// <summary>Stays on the server: nothing of it travels.</summary>
[DataContract]
public class CompeterGroupSelectionResult
{
    /// <summary>
    /// Under DataContract only marked members are written, so a DataMember here would make the
    /// value travel.
    /// </summary>
    public string GroupId { get; set; }
    public long GroupPoint { get; set; }
}

/// <summary>What is told when plugins choose the group that a player competes in.</summary>
public interface ICompeterGroupParamter;

/// <summary>The ranking that battles count for.</summary>
public enum UserBattleType
{
    /// <summary>
    /// As the zero value this is also what an unset field holds.
    /// </summary>
    NoRank = 0,
    Tournament = 1,
    LeagueLeaderBoard = 2,
    SimpleLeaderBoard = 3,
    SwapLeaderBoard = 4,
}
