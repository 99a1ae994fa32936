/*
 * Nests rewards in three layers: outcome, then side, then the score range and items of that side.
 * Order fixes a member's place in the serialized form, so writer and reader must agree on it.
 */
using System.Runtime.Serialization;

namespace KOL.Base;

/// <summary>What a battle may bring one side.</summary>
[DataContract]
public class UserBattleReward
{
    [DataMember(Order = 1)] public long ScoreIncMin { get; set; }
    [DataMember(Order = 2)] public long ScoreIncMax { get; set; }
    [DataMember(Order = 3)] public KolItemUpdate[] RewardsGuaranteed { get; set; }
    [DataMember(Order = 4)] public KolItemUpdate[] RewardsPotential { get; set; }
}

[DataContract]
public class UserBattleRewardPair
{
    [DataMember(Order = 1)] public UserBattleReward Mine { get; set; }
    [DataMember(Order = 2)] public UserBattleReward Opponent { get; set; }
}

/// <summary>
/// Holds all outcomes at once, so it can be filled before the battle is decided.
/// </summary>
[DataContract]
public class UserBattleTotalReward
{
    [DataMember(Order = 1)] public UserBattleRewardPair Win { get; set; }
    [DataMember(Order = 2)] public UserBattleRewardPair Lose { get; set; }
    [DataMember(Order = 3)] public UserBattleRewardPair Draw { get; set; }
}
