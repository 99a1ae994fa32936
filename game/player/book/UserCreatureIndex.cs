using Newtonsoft.Json;

/// <summary>The collection book: every creature that can be collected, and what the player did with it.</summary>
[JsonObject(MemberSerialization.OptIn)]
public class UserCreatureIndex : BaseUser
{
    [JsonProperty] internal readonly List<CreatureIndexData> m_Datas = [];

    readonly Dictionary<string, CreatureIndexData> m_HashDatas = [];

    public IReadOnlyList<CreatureIndexData> Datas => m_Datas;
    public IReadOnlyDictionary<string, CreatureIndexData> HashDatas => m_HashDatas;

    public int OwnCount => m_Datas.Count(creature => creature.Owned);

    /// <summary>Creatures that the game has gained since the last start come behind the others.</summary>
    public override void Start()
    {
        foreach (var creature in m_Datas) m_HashDatas.Add(creature.Key, creature);
        foreach (var row in Table.Creature.GetIndexDatas())
        {
            if (m_HashDatas.ContainsKey(row.Key)) continue;
            var added = new CreatureIndexData(row.Key);
            m_Datas.Add(added);
            m_HashDatas.Add(added.Key, added);
        }
        foreach (var creature in m_Datas) creature.Start();
    }

    public bool IsNotification() => m_Datas.Exists(creature => creature.HasAnyReward());

    /// <summary>The player got one more of them.</summary>
    public void ReportAdd(string creatureKey) => GetCreatureIndexData(creatureKey).ReportAdd();

    public void ReportEvolution(string creatureKey, int evolutionStep) => GetCreatureIndexData(creatureKey).ReportEvolution(evolutionStep);

    /// <summary>Whether the player ever had one.</summary>
    public bool Contains(string creatureKey) => GetCreatureIndexData(creatureKey).Owned;

    public CreatureIndexData GetCreatureIndexData(string creatureKey) => m_HashDatas[creatureKey];
}
