using KOL.Vantor.Table;
using Newtonsoft.Json;

/// <summary>The creatures of the player.</summary>
[JsonObject(MemberSerialization.OptIn)]
public partial class UserCreature : BaseUser, IDay
{
    [JsonProperty] public int captureCount;
    [JsonProperty] public int deckUpdateCount;
    [JsonProperty] public int totalLimitBreak;
    /// <summary>All ascensions that the player's creatures ever made.</summary>
    [JsonProperty] public int totalEvo;
    [JsonProperty] public int totalGearMaterialAttached;
    [JsonProperty] public int totalGearPowerUp;
    [JsonProperty] public float autoCaptureCandyAmount;

    [JsonProperty] public string startingCreatureGuid = "";
    /// <summary>How often the player bought more room, counted from 1.</summary>
    [JsonProperty] public int slotStep = 1;
    /// <summary>The row of the choice of the first creature, with who got the other two.</summary>
    [JsonProperty] public string startingCreatureKey;

    // In the order in which they came, also after some have left.
    [JsonProperty] internal readonly OrderedDictionary<string, CreatureData> m_CreatureDatas = [];

    readonly List<CreatureData> m_SortedCreatureDatas = [];

    /// <summary>The creature that walks behind the tamer.</summary>
    [JsonProperty] public string PetGuid { get; set; }

    public IReadOnlyDictionary<string, CreatureData> CreatureDatas => m_CreatureDatas;

    public IReadOnlyList<CreatureData> CachedCreatureDatas => m_SortedCreatureDatas;

    public TableStartingCreatureData TableStartingCreatureData =>
        startingCreatureKey is null ? null : Table.StartingCreature.GetData(startingCreatureKey);

    /// <summary>For a pet that has left, the first creature steps in.</summary>
    public UnitInfo PetInfo
    {
        get
        {
            if (!HasCreature(PetGuid)) PetGuid = m_CreatureDatas.GetAt(0).Key;
            return UnitInfo.Convert(GetCreatureData(PetGuid));
        }
    }

    public override void Start()
    {
        m_SortedCreatureDatas.EnsureCapacity(m_CreatureDatas.Count);
        foreach (var creature in m_CreatureDatas.Values)
        {
            m_SortedCreatureDatas.Add(creature);
            creature.Start();
        }
    }

    internal void FitTables()
    {
        slotStep = Math.Clamp(slotStep, 1, Table.CreatureSlot.Values[^1].step);
        foreach (var (guid, creature) in m_CreatureDatas)
        {
            creature.Guid = guid;
            creature.FitTables();
        }
    }

    public void StartDay() { }

    /// <summary>The first one is the starting creature and the pet.</summary>
    public CreatureData Add(string key)
    {
        var added = new CreatureData(key);
        if (GetOwnCreatureCount() == 0)
        {
            startingCreatureKey = Table.StartingCreature.GetDataByCreatureKey(key)?.Key;
            startingCreatureGuid = PetGuid = added.Guid;
        }
        added.Start();
        m_CreatureDatas.Add(added.Guid, added);
        m_SortedCreatureDatas.Add(added);
        User.CreatureIndex.ReportAdd(key);
        CombatPower.OnCreatureChanged(added.Guid);
        return added;
    }

    public void Add(string key, int amount)
    {
        for (var i = 0; i < amount; i++) Add(key);
    }

    /// <summary>Leaves what it wears as it is; CreatureUtility.RemoveCreature takes care of that.</summary>
    public void Remove(string key)
    {
        if (m_CreatureDatas.Remove(key, out var removed)) m_SortedCreatureDatas.Remove(removed);
    }

    /// <summary>Nobody plays without a creature.</summary>
    public void TrySetDefault()
    {
        if (GetOwnCreatureCount() == 0) SetPetGuid(Add(CreatureKey.Creature_10002).Guid);
    }

    public void SetPetGuid(string guid) => PetGuid = guid;

    public bool IsPet(string guid) => PetGuid == guid;

    /// <summary>How many creatures there is room for.</summary>
    public int GetSlotCount() => Table.CreatureSlot.GetData(slotStep).slotCount;

    public void UpgradeSlot() => slotStep++;
}
