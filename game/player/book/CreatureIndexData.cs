using KOL.Vantor.Table;
using Newtonsoft.Json;

/// <summary>A page of the collection book.</summary>
public class CreatureIndexData(string key) : BaseData(key)
{
    /// <summary>The highest form that the player's creatures reached.</summary>
    public int EvolutionStep;

    /// <summary>The player had one, though it may be gone by now.</summary>
    public bool Owned;

    [JsonProperty] readonly List<CreatureIndexMissionData> m_MissionDatas = [];

    [JsonIgnore] public IReadOnlyList<CreatureIndexMissionData> MissionDatas => m_MissionDatas;

    [JsonIgnore] public TableCreatureData TableCreatureData => Table.Creature.GetData(Key);

    /// <summary>The first form.</summary>
    [JsonIgnore] public TableCreatureEvoData TableCreatureEvoData => Table.CreatureEvo.GetDataByAscend(Key, 0);

    /// <summary>Once for a new page: gives it the missions that creatures of this rarity have.</summary>
    public void Start()
    {
        var rarity = TableCreatureData.TableRarityData;
        foreach (var mission in Table.CreatureIndexMission.Values)
            if (GetMaxLevel(mission) > 0 && rarity.GetDestination(Key, mission.type, 1) != 0)
                m_MissionDatas.Add(new CreatureIndexMissionData(mission.Key, Key, mission.type));
    }

    public int GetMaxLevel(TableCreatureIndexMissionData tableCreatureIndexMissionData) =>
        TableCreatureData.TableRarityData.GetMaxLevel(Key, tableCreatureIndexMissionData.type);

    public bool HasAnyReward() => m_MissionDatas.Exists(mission => mission.IsComplete() && !mission.IsClaimed);

    public bool IsNotification() => HasAnyReward();

    public void ReportAdd()
    {
        Owned = true;
        ReportMission(IndexMissionType.Get);
    }

    public void ReportEvolution(int evolutionStep)
    {
        EvolutionStep = Math.Max(EvolutionStep, evolutionStep);
        ReportMission(IndexMissionType.Evolution, EvolutionStep);
    }

    /// <summary>One more. Not all creatures have missions of every type.</summary>
    public void ReportMission(IndexMissionType type)
    {
        if (Find(type) is { } mission) mission.Current++;
    }

    public void ReportMission(IndexMissionType type, int value)
    {
        if (Find(type) is { } mission) mission.Current = value;
    }

    CreatureIndexMissionData Find(IndexMissionType type) => m_MissionDatas.Find(mission => mission.Type == type);
}
