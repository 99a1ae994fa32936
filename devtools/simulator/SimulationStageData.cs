namespace Simulator;

/// <summary>The stage of a simulated fight, for whatever asks for one: two teams meet as in the arena.</summary>
public class SimulationStageData : IPvPStageData
{
    public string mapPrefab => "Map_Dungeon_000";
    public ModeType modeType => ModeType.Arena;
}
