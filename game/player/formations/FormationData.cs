using Newtonsoft.Json;

/// <summary>Who stands where in a battle, and how the player likes to fight it.</summary>
public partial class FormationData : BaseData
{
    public const int MAX_SLOT = 5;

    // Walked in the order in which the creatures came.
    [JsonProperty] readonly Dictionary<int, SlotInfo> m_SlotInfos = [];
    [JsonProperty] bool m_IsAutoOn;

    [JsonConstructor]
    public FormationData(string key) : base(key) { }

    public FormationData(string group, IReadOnlyList<SlotInfo> slotInfos) : base(group)
    {
        foreach (var slot in slotInfos) m_SlotInfos.Add(slot.slotIndex, slot);
    }

    /// <summary>For repeated battles: go on when the creatures can't grow any more.</summary>
    public bool IsContinueMaxLv { get; set; }
    /// <summary>For repeated battles: go on after a defeat.</summary>
    public bool IsContinueLose { get; set; }
    public bool IsSuperRaid { get; set; }
    /// <summary>The place of the battle's speed among the preset ones.</summary>
    public int TimescaleStep { get; set; }
    /// <summary>Whether the places are marked on the map.</summary>
    [JsonIgnore] public bool ShowSlot { get; set; } = true;

    [JsonIgnore] public IReadOnlyDictionary<int, SlotInfo> SlotInfos => m_SlotInfos;
    [JsonIgnore] public List<SlotInfo> SlotList => GetSlots();

    /// <summary>Repeated battles play by themselves, whatever the player chose.</summary>
    [JsonIgnore] public bool IsAutoOn => m_IsAutoOn || Logic.MultiBattle.IsInMultiBattle();

    [JsonIgnore] public float TimeScale => global::TimeScale.PresetSteps[Math.Clamp(TimescaleStep, 0, global::TimeScale.PresetSteps.Length - 1)];

    public List<SlotInfo> GetSlots() => [.. m_SlotInfos.Values];

    public int GetUsingCount() => m_SlotInfos.Count;

    public int GetMaxEntryCount() => MAX_SLOT;

    public bool Any() => m_SlotInfos.Count > 0;

    public bool HasAvailable() => m_SlotInfos.Count < MAX_SLOT;

    /// <summary>There is a free place and a creature to put there.</summary>
    public bool HasDeployableSlots() => HasAvailable() && m_SlotInfos.Count < User.Creature.GetOwnCreatureCount();

    public bool ToggleAuto() => m_IsAutoOn = !m_IsAutoOn;

    public void SetNextTimescaleStep() => TimescaleStep = (TimescaleStep + 1) % global::TimeScale.PresetSteps.Length;

    /// <summary>The numbers of the creatures, for records of battles.</summary>
    public string GetPartyStringShort() => string.Join(",", m_SlotInfos.Values.Select(slot => slot.unitInfo.key.Replace("Creature_", "")));
}
