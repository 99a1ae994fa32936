/*
 * Keeps the fields and dungeons of a mode as lists of keyed entries. Each entry looks its table
 * row up again whenever Data is read.
 */
using KOL.Vantor.Table;
using Newtonsoft.Json;

/// <summary>What the player did in a mode of battle.</summary>
[JsonObject(MemberSerialization.OptIn)]
public class GameModeData(string key) : BaseData(key)
{
    /// <summary>
    /// Json.NET takes the name in the save from the field, so respelling it would lose stored
    /// entries.
    /// </summary>
    [JsonProperty] readonly List<CampaignModeData> m_Campagins = [];
    [JsonProperty] readonly List<DungeonModeData> m_Dungeons = [];

    [JsonProperty] public override string Key { get; set; } = key;

    public TableModeData Data => Table.Mode.GetData(Key);
    public IReadOnlyList<CampaignModeData> CampaignDatas => m_Campagins;
    public IReadOnlyList<DungeonModeData> DungeonDatas => m_Dungeons;
}

public abstract class BaseModeData<T>(string key) : BaseData(key)
{
    /// <summary>
    /// Left out of the JSON, because the key is enough to find it.
    /// </summary>
    [JsonIgnore] public abstract T Data { get; }
}

public class CampaignModeData(string key) : BaseModeData<TableFieldData>(key)
{
    public override TableFieldData Data => Table.Field.GetData(Key);
}

public class DungeonModeData(string key) : BaseModeData<TableDungeonData>(key)
{
    public override TableDungeonData Data => Table.Dungeon.GetData(Key);
}
