using Newtonsoft.Json;

/// <summary>A level of a dungeon and the player's best time there.</summary>
[JsonObject(MemberSerialization.OptIn)]
public class DungeonStageData(string key) : BaseData(key)
{
    const float NotCleared = -1;

    /// <summary>In seconds; -1 before the first clear.</summary>
    [JsonProperty] public float BestRecord = NotCleared;

    [JsonProperty] public override string Key { get; set; } = key;

    public IDungeonStageData Data { get; private set; }

    public bool IsFirstClear() => BestRecord == NotCleared;

    public void Start(IDungeonStageData data) => Data = data;

    public void RecordTime(float time)
    {
        if (IsFirstClear() || time <= BestRecord) BestRecord = time;
    }
}
