/*
 * Keeps one saved record per row of the mode table, under the row's key, and Start adds the
 * missing ones.
 */
using Newtonsoft.Json;

/// <summary>A record for each mode of battle.</summary>
[JsonObject(MemberSerialization.OptIn)]
public class UserGameMode : BaseUser
{
    [JsonProperty] readonly OrderedDictionary<string, GameModeData> m_GameModeDatas = [];

    public override void Start()
    {
        foreach (var row in Table.Mode.Values) m_GameModeDatas.TryAdd(row.Key, new GameModeData(row.Key));
    }
}
