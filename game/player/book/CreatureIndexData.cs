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

    /// <summary>Gives it the missions that creatures of this rarity have. A page that was saved keeps how far they are.</summary>
    public void Start()
    {
        foreach (var row in Table.CreatureIndexMission.Values.Where(Has))
            if (!m_MissionDatas.Exists(mission => mission.Key == row.Key)) m_MissionDatas.Add(new CreatureIndexMissionData(row.Key, Key, row.type));
    }

    /// <summary>The game may have other missions, and fewer levels of them, than when it was saved.</summary>
    internal void FitTables()
    {
        m_MissionDatas.RemoveLost(mission => mission.Key, mission => mission.TableCreatureIndexMissionData is { } row && Has(row) ? row : null);
        foreach (var mission in m_MissionDatas)
        {
            var row = mission.TableCreatureIndexMissionData;
            (mission.CreatureKey, mission.Type, mission.Level) = (Key, row.type, Math.Clamp(mission.Level, 1, GetMaxLevel(row)));
        }
    }

    bool Has(TableCreatureIndexMissionData row) => GetMaxLevel(row) > 0 && TableCreatureData.TableRarityData.GetDestination(Key, row.type, 1) != 0;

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
