/*
 * Holds the saved draw counters, per gacha and as three totals. Start has to run before GetData,
 * which throws for an unknown key.
 */
using Newtonsoft.Json;

/// <summary>How the player fared with eggs.</summary>
[JsonObject(MemberSerialization.OptIn)]
public class UserGacha : BaseUser
{
    [JsonProperty] public int totalGachaBasic;
    [JsonProperty] public int totalGachaAdvanced;
    [JsonProperty] public int totalGachaPremium;

    [JsonProperty] internal readonly Dictionary<string, GachaData> m_GachaDatas = [];

    public IReadOnlyDictionary<string, GachaData> GachaDatas => m_GachaDatas;

    public override void Start()
    {
        // TryAdd leaves loaded counters as they are; Start below then adds missing pity groups in
        // the same way.
        foreach (var row in Table.Gacha.Values) m_GachaDatas.TryAdd(row.Key, new GachaData(row.Key));
        foreach (var gacha in m_GachaDatas.Values) gacha.Start();
    }

    public GachaData GetData(string gachaKey) => m_GachaDatas[gachaKey];
}
