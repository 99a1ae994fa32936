using Newtonsoft.Json;

/// <summary>The quests of one kind. Challenges and missions go on from tier to tier, missions step by step within one.</summary>
[JsonObject(MemberSerialization.OptIn)]
public class QuestContainer
{
    [JsonProperty] internal readonly Dictionary<string, QuestData> m_Datas = [];
    [JsonProperty] int m_Tier = 1;
    [JsonProperty] int m_Step = 1;

    /// <summary>In the order of their rows.</summary>
    public IReadOnlyDictionary<string, QuestData> Datas => m_Datas;
    public int Tier => m_Tier;
    public int Step => m_Step;

    /// <summary>The one for the whole tier, or null.</summary>
    public QuestData MilestoneQuest => Find(0);

    /// <summary>The one of the step, or null behind the last.</summary>
    public QuestData Current => Find(m_Step);

    /// <summary>The game may have gained quests since it was last played.</summary>
    public void Start(MissionKind kind) => AddMissing(kind);

    public void Initialize(MissionKind kind) => Import(kind);

    /// <summary>Begins the tier anew.</summary>
    public void Import(MissionKind kind)
    {
        m_Datas.Clear();
        AddMissing(kind);
        m_Step = 1;
    }

    public bool IsMilestoneClaimed() => MilestoneQuest?.IsClaimed() ?? false;

    public bool CanTierUp(MissionKind kind) => m_Tier < Table.Quest.GetMaxTier(kind);

    public bool IsMilestoneTierClear(int tier) => tier < m_Tier || (tier == m_Tier && (MilestoneQuest?.IsClear() ?? false));

    public void IncrementStep() => m_Step++;

    public void IncrementTier() => m_Tier++;

    void AddMissing(MissionKind kind)
    {
        foreach (var row in Table.Quest.GetDatas(kind))
            if (row.tier == m_Tier) m_Datas.TryAdd(row.Key, new QuestData(row.Key));
    }

    QuestData Find(int index)
    {
        foreach (var quest in m_Datas.Values)
            if (quest.TableQuestData.index == index) return quest;
        return null;
    }
}
