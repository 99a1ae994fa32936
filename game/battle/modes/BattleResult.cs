/// <summary>How a battle against a stage has ended.</summary>
public class BattleResult(bool isVictory, IPvEStageData pveStageData, bool isSuperRaid, IReadOnlyList<CreatureData> participants, IReadOnlyList<RewardData> rewardDatas, float clearTime)
{
    /// <summary>It cost twice the price and brings twice as much.</summary>
    public bool IsSuperRaid { get; } = isSuperRaid;
    public Team Winner { get; } = isVictory ? Team.Player1 : Team.Player2;
    /// <summary>The player's creatures.</summary>
    public IReadOnlyList<CreatureData> Participants { get; } = participants;
    /// <summary>Unpacked already.</summary>
    public IReadOnlyList<RewardData> RewardDatas { get; } = rewardDatas;
    /// <summary>Seconds of game time.</summary>
    public float ClearTime { get; } = clearTime;
    public IPvEStageData PvEStageData { get; } = pveStageData;

    public bool IsVictory() => Winner == Team.Player1;

    public bool IsPlayerDefeat() => !IsVictory();

    public bool IsAllMaxLevel() => Participants.All(static creature => creature.Level.IsMaxLevel());

    /// <summary>The same stage can't be paid for again.</summary>
    public bool IsNotEnoughEnergy() => !PurchaseManager.CanPurchase(PvEStageData.GetEnterPrice(IsSuperRaid));
}
