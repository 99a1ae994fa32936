using KOL.Vantor.Table;

/// <summary>What came out of an egg.</summary>
public struct GachaResultData(RewardData rewardData, bool isNew)
{
    public RewardData RewardData { get; set; } = rewardData;
    /// <summary>A creature that the player never had before.</summary>
    public bool IsNew { get; set; } = isNew;

    public readonly ItemType ItemType => RewardData.Type;

    /// <summary>Null when it is no creature.</summary>
    public readonly TableCreatureData Data => Table.Creature.GetData(RewardData.TypeKey);
}
