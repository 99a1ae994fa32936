/// <summary>A creature and its place in a formation.</summary>
public class SlotInfo(int slotIndex, UnitInfo unitInfo)
{
    /// <summary>
    /// One object shared by its users: SetUnitInfo or UpdateSlotIndex called on it would change it
    /// for them all.
    /// </summary>
    public static readonly SlotInfo Empty = new(-1, default);

    public int slotIndex = slotIndex;
    public UnitInfo unitInfo = unitInfo;

    public static SlotInfo Convert(int slotIndex, UnitInfo unitInfo) => new(slotIndex, unitInfo);
    public static SlotInfo Convert(int slotIndex, CreatureData creatureData) => new(slotIndex, UnitInfo.Convert(creatureData));

    /// <summary>
    /// Only the unit decides. A slot with a valid index but an empty unit counts as empty.
    /// </summary>
    public static bool IsNullOrEmpty(SlotInfo info) => info is null || UnitInfo.IsNullOrEmpty(info.unitInfo);

    public void SetUnitInfo(UnitInfo info) => unitInfo = info;

    public void UpdateSlotIndex(int i) => slotIndex = i;
}
