using KOL.Vantor.Table;
using Newtonsoft.Json;

/// <summary>Who fights where: one formation for fields, one for the arena and one for each group of dungeons.</summary>
[JsonObject(MemberSerialization.OptIn)]
public class UserFormation : BaseUser
{
    public const int MAX_ENTRY_COUNT = FormationData.MAX_SLOT;

    [JsonProperty] readonly OrderedDictionary<string, FormationData> m_FormationDatas = [];

    // The player's own save, or that of an opponent.
    User owner;

    /// <param name="group">Counts for dungeons alone.</param>
    public FormationData Get(ModeType type, string group) => Get(type, GroupOf(type, group), owner);

    /// <summary>With the creatures as they are now; those that left the player are gone.</summary>
    public FormationData Get(ModeType type, string group, User user)
    {
        if (!m_FormationDatas.TryGetValue(group, out var formation)) m_FormationDatas.Add(group, formation = new FormationData(group));
        formation.UpdateSlotInfos(user);
        return formation;
    }

    public bool ToggleAuto(ModeType type, string group) => Get(type, group).ToggleAuto();

    public int TimescaleStep(ModeType type, string group) => Get(type, group).TimescaleStep;

    public float GetTimescale(ModeType type, string group) => Get(type, group).TimeScale;

    /// <summary>Copies, which changes of the formation leave alone.</summary>
    public List<SlotInfo> GetPlayerSlotInfo(ModeType type, string group) =>
        [.. GetSlotInfos(type, group).Select(slot => new SlotInfo(slot.slotIndex, UnitInfo.Convert(User.Creature.GetCreatureData(slot.unitInfo.guid))))];

    public IReadOnlyList<SlotInfo> GetSlotInfos(ModeType type, string group) => Get(type, group).GetSlots();

    public bool IsFull(ModeType type, string group) => Get(type, group).GetUsingCount() == MAX_ENTRY_COUNT;

    /// <summary>Gives a creature the first free place. False when it has one or there is none.</summary>
    public bool TryDeploy(ModeType type, string group, SlotInfo info)
    {
        var formation = Get(type, group);
        if (!formation.IsEmpty(info) || !formation.HasAvailable() || formation.GetMaxEntryCount() < 1) return false;
        var free = formation.FindFirstEmptySlotIndex();
        info.UpdateSlotIndex(free);
        return formation.TryPlace(free, info);
    }

    internal UserFormation Of(User user)
    {
        owner = user;
        return this;
    }

    static string GroupOf(ModeType type, string group) => type switch
    {
        ModeType.Campaign => ModeKey.Mode_001,
        ModeType.Dungeon => group,
        ModeType.Arena => ModeKey.Mode_003,
        _ => throw new ArgumentOutOfRangeException(nameof(type), type, "This mode has no formations."),
    };
}
