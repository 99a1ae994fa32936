/*
 * Keeps a saved record for each dungeon key and answers questions about levels, attempts and
 * clears from it. Start must run before lookups by key, since it adds a record for each table row
 * that the save lacks. A victory then goes through OnClearDungeon, which updates level and best
 * time.
 */
using Newtonsoft.Json;

/// <summary>How far the player is in each dungeon.</summary>
[JsonObject(MemberSerialization.OptIn)]
public class UserDungeon : BaseUser
{
    [JsonProperty] internal readonly OrderedDictionary<string, DungeonData> m_DungeonDatas = [];

    [JsonProperty] public int totalEvoClear;
    [JsonProperty] public int totalLimitBreakClear;

    public IReadOnlyDictionary<string, DungeonData> DungeonDatas => m_DungeonDatas;

    public override void Start()
    {
        foreach (var row in Table.Dungeon.Values)
        {
            // A saved record keeps its progress; adding its key again would throw.
            if (m_DungeonDatas.ContainsKey(row.Key)) continue;
            var dungeon = new DungeonData(row.Key);
            dungeon.Initialize();
            m_DungeonDatas.Add(row.Key, dungeon);
        }
        foreach (var dungeon in m_DungeonDatas.Values) dungeon.Start();
    }

    /// <summary>
    /// Throws for a key without a record, whereas GetLevel answers 0 and IsCleared false.
    /// </summary>
    public DungeonData GetDungeonData(string key) => m_DungeonDatas[key];

    public int GetLevel(string key) => m_DungeonDatas.GetValueOrDefault(key)?.Level ?? 0;

    public bool IsCleared(string key, int level) => m_DungeonDatas.TryGetValue(key, out var dungeon) && dungeon.IsCleared(level);

    /// <summary>Whatever the level, the player gets one further at the most.</summary>
    public void OnClearDungeon(string key, int level, float time)
    {
        if (!m_DungeonDatas.TryGetValue(key, out var dungeon)) return;
        if (!dungeon.IsCleared(level)) dungeon.SetNextLevel(1);
        dungeon.RecordTime(level, time);
    }

    public int GetAttempt(string key) => GetDungeonData(key).Attempt;

    public void SetLastStage(string key, int level) => GetDungeonData(key).SetLastLevel(level);

    public int GetLastStage(string key) => GetDungeonData(key).LastLevel;

    public int GetCrystalDungeonMaxLevel() => GetMaxLevel(DungeonGroup.Crystal);

    public int GetRuneDungeonMaxLevel() => GetMaxLevel(DungeonGroup.Rune);

    /// <summary>
    /// The cast to a nullable int makes Max return null for a group without dungeons, which becomes
    /// 0 instead of an exception.
    /// </summary>
    int GetMaxLevel(DungeonGroup group) => m_DungeonDatas.Values.Where(dungeon => dungeon.Data?.group == group).Max(static dungeon => (int?)dungeon.Level) ?? 0;
}
