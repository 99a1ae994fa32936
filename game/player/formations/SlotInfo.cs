using Newtonsoft.Json;

/// <summary>A creature and its place in a formation.</summary>
public class SlotInfo(int slotIndex, UnitInfo unitInfo)
{
    public static readonly SlotInfo Empty = new(-1, default);

    public int slotIndex = slotIndex;
    public UnitInfo unitInfo = unitInfo;

    public static SlotInfo Convert(int slotIndex, UnitInfo unitInfo) => new(slotIndex, unitInfo);
    public static SlotInfo Convert(int slotIndex, CreatureData creatureData) => new(slotIndex, UnitInfo.Convert(creatureData));

    /// <summary>Whether the tables know the creature as it is said to have grown, and the formation the place. Records of other players may say anything.</summary>
    [JsonIgnore]
    public bool CanFight =>
        slotIndex is >= 0 and < FormationData.MAX_SLOT && !UnitInfo.IsNullOrEmpty(unitInfo)
        && Table.Creature.GetData(unitInfo.key) is { } creature
        && Table.CreatureEvo.GetDataByAscend(unitInfo.key, unitInfo.ascend) is not null
        && Table.CreatureStat.GetData(creature.statGroupKey, unitInfo.ascend) is not null
        && Table.CreatureRank.GetData(unitInfo.rank) is not null;

    public static bool IsNullOrEmpty(SlotInfo info) => info is null || UnitInfo.IsNullOrEmpty(info.unitInfo);

    public void SetUnitInfo(UnitInfo info) => unitInfo = info;

    public void UpdateSlotIndex(int i) => slotIndex = i;
}
