using Newtonsoft.Json;

/// <summary>How far the player is in something that has stages.</summary>
public class StageData(string key) : BaseData(key)
{
    [JsonProperty] public int CurrentLevel { get; private set; }
    [JsonProperty] public int HighestLevel { get; private set; }

    public bool IsHighest() => CurrentLevel == HighestLevel;

    public void SetNextStage() => HighestLevel++;
}
