/// <summary>The row of a battle's stage.</summary>
public interface IGameStageData
{
    /// <summary>The template of the battle's map.</summary>
    string mapPrefab { get; }
    ModeType modeType { get; }
}

public interface IPvPStageData : IGameStageData;

public interface IPvPArenaStageData : IPvPStageData;
