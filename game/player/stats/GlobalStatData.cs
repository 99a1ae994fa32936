using KOL.Vantor.Table;
using Newtonsoft.Json;

public class GlobalStatData(string key) : BaseData(key)
{
    [JsonIgnore] public TableGlobalStatData Data => Table.GlobalStat.GetData(Key);

    /// <summary>The row's columns stand in the save for its readers. They are never read back.</summary>
    [JsonProperty("Data")] object Columns => Data is { } row ? new { row.stat, row.icon, row.format, row.desc } : null;
}
