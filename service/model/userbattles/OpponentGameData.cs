/*
 * Describes another player as an opponent in three shapes: with profile and game data alone, with
 * rewards and tags too, and with a rank on top. The shapes don't derive from each other;
 * IOpponentGameData lets code treat them alike, but covers only Profile and GameData. Rewards are
 * nested by outcome, then by side, and end in a score range and two strings.
 */
using System.Runtime.Serialization;

namespace KOL.Base;

[DataContract]
public class OpponentGameData : IOpponentGameData
{
    [DataMember(Order = 1)] public ProfileMetadata Profile { get; set; }
    [DataMember(Order = 2)] public GameRuleDataShared GameData { get; set; }
}

/// <summary>With what a battle against the opponent would bring.</summary>
[DataContract]
public class OpponentGameDataWithReward : IOpponentGameData
{
    [DataMember(Order = 1)] public ProfileMetadata Profile { get; set; }
    [DataMember(Order = 2)] public GameRuleDataShared GameData { get; set; }
    [DataMember(Order = 3)] public UserBattleRewardTotalData Reward { get; set; }
    [DataMember(Order = 4)] public string[] Tags { get; set; }
}

/// <summary>
/// The first four members have the same numbers as in OpponentGameDataWithReward, and Rank follows
/// them. A member added to one type doesn't appear in the other.
/// </summary>
[DataContract]
public class OpponentGameDataWithRewardAndRank : IOpponentGameData
{
    [DataMember(Order = 1)] public ProfileMetadata Profile { get; set; }
    [DataMember(Order = 2)] public GameRuleDataShared GameData { get; set; }
    [DataMember(Order = 3)] public UserBattleRewardTotalData Reward { get; set; }
    [DataMember(Order = 4)] public string[] Tags { get; set; }
    [DataMember(Order = 5)] public long Rank { get; set; }
}

/// <summary>
/// Three outcomes with two sides each make six UserBattleRewardData. The most an opponent's score
/// can gain from a draw, for example, is Draw.Opponent.ScoreIncMax.
/// </summary>
[DataContract]
public class UserBattleRewardTotalData
{
    [DataMember(Order = 1)] public UserBattleRewardDataPair Win { get; set; }
    [DataMember(Order = 2)] public UserBattleRewardDataPair Lose { get; set; }
    [DataMember(Order = 3)] public UserBattleRewardDataPair Draw { get; set; }
}

[DataContract]
public class UserBattleRewardDataPair
{
    [DataMember(Order = 1)] public UserBattleRewardData Mine { get; set; }
    [DataMember(Order = 2)] public UserBattleRewardData Opponent { get; set; }
}

/// <summary>The server writes the rewards in a form of its own.</summary>
[DataContract]
public class UserBattleRewardData
{
    [DataMember(Order = 1)] public long ScoreIncMin { get; set; }
    [DataMember(Order = 2)] public long ScoreIncMax { get; set; }
    [DataMember(Order = 3)] public string RewardsGuaranteedStrFormatData { get; set; }
    [DataMember(Order = 4)] public string RewardsPotentialStrFormatData { get; set; }
}

/// <summary>Another player, as battles see them.</summary>
public interface IOpponentGameData
{
    ProfileMetadata Profile { get; set; }
    GameRuleDataShared GameData { get; set; }
}

/// <summary>
/// The result leaves out Reward, Tags and Rank. A null opponent throws, as its properties are read
/// at once.
/// </summary>
public static class OpponentGameDataExtensions
{
    /// <summary>Shares what both have.</summary>
    public static OpponentGameData ToOpponentGameData(this OpponentGameDataWithRewardAndRank opponent) => new() { Profile = opponent.Profile, GameData = opponent.GameData };
}
