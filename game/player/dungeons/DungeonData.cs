using KOL.Vantor.Table;
using Newtonsoft.Json;

/// <summary>How far the player is in a dungeon.</summary>
[JsonObject(MemberSerialization.OptIn)]
public partial class DungeonData(string key) : BaseData(key)
{
    [JsonProperty] readonly List<DungeonStageData> m_DungeonStageDatas = [];

    /// <summary>Where the last battle was.</summary>
    [JsonProperty] public int LastLevel { get; private set; }
    /// <summary>The highest that was cleared.</summary>
    [JsonProperty] public int Level { get; private set; }
    /// <summary>How many clears were of a new level.</summary>
    [JsonProperty] public int Attempt { get; private set; }
    [JsonProperty] DateTime m_ForceOpenedAt = Never;

    [JsonProperty] public override string Key { get; set; } = key;

    public TableDungeonData Data => Table.Dungeon.GetData(Key);
    public DungeonType DungeonType => Data.type;
    public DungeonGroup DungeonGroup => Data.group;
    public int ClearedLevel => Level - 1;

    /// <summary>The first is that of level 1.</summary>
    public IReadOnlyList<DungeonStageData> DungeonStageDatas => m_DungeonStageDatas;

    /// <summary>Dungeons that the tutorial needs are open for the first three days.</summary>
    public void Initialize()
    {
        if (Data.tutorialOpen) m_ForceOpenedAt = FixedDateTime.UtcNow.AddDays(TutorialDays);
    }

    /// <summary>Gives each level its row, and levels that are new in the game a record.</summary>
    public void Start()
    {
        var rows = Table.DungeonStage.GetDatas(DungeonType) ?? [];
        foreach (var row in rows.Skip(m_DungeonStageDatas.Count)) m_DungeonStageDatas.Add(new DungeonStageData(row.Key));
        // The game may have fewer levels than the save.
        for (var i = 0; i < rows.Count; i++) m_DungeonStageDatas[i].Start(rows[i]);
    }

    /// <summary>Null for a level that there isn't.</summary>
    public DungeonStageData GetDungeonStageData(int level) => level >= 1 && level <= m_DungeonStageDatas.Count ? m_DungeonStageDatas[level - 1] : null;

    public DungeonStageData GetDungeonStageData() => GetDungeonStageData(Level);

    public void SetNextLevel(int amount)
    {
        Level += amount;
        Attempt++;
    }

    public void SetLastLevel(int level) => LastLevel = level;

    public void RecordTime(int level, float time) => GetDungeonStageData(level)?.RecordTime(time);

    public bool IsCleared(int level) => Level >= level;
}
