using Newtonsoft.Json;

/// <summary>The bonuses that hold for everything a player owns.</summary>
[JsonObject(MemberSerialization.OptIn)]
public class UserGlobalStat : BaseUser
{
    [JsonProperty] internal readonly Dictionary<GlobalStat, GlobalStatData> m_GlobalStatDatas = [];

    public override void Start()
    {
        foreach (var row in Table.GlobalStat.Values) m_GlobalStatDatas.TryAdd(row.stat, new GlobalStatData(row.Key));
    }

    /// <summary>Null for a bonus that the game doesn't have.</summary>
    public GlobalStatData GetGlobalStatData(GlobalStat globalStat) => m_GlobalStatDatas.GetValueOrDefault(globalStat);
}
