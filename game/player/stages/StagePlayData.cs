using KOL.Vantor.Table;

/// <summary>How often a wild creature is met.</summary>
public enum SpawnRate
{
    High = 0,
    Medium = 1,
    Low = 2,
}

/// <summary>An enemy who still stood when a stage was left.</summary>
public class StagePlayData(TableCreatureData tableCreatureData, Vector3 worldPosition, SpawnRate spawnRate)
{
    public TableCreatureData TableCreatureData { get; } = tableCreatureData;
    public Vector3 WorldPosition { get; } = worldPosition;
    public SpawnRate SpawnRate { get; } = spawnRate;
}
