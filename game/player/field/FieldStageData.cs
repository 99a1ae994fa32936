using KOL.Vantor.Table;
using Newtonsoft.Json;

/// <summary>A battle on the field and whether the player has won it.</summary>
[JsonObject(MemberSerialization.OptIn)]
public class FieldStageData(string key) : BaseData(key)
{
    [JsonProperty] bool m_IsCleared;

    [JsonProperty] public override string Key { get; set; } = key;

    public TableFieldStageData TableFieldStageData => Table.FieldStage.GetData(Key);

    public bool IsClear() => m_IsCleared;

    public void ClearStage() => m_IsCleared = true;
}
