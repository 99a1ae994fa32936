/// <summary>Two line-ups of a developer's choice.</summary>
public class ModeSimulation(BattleState owner, GameSimulationStateParameter parameter) : GameMode(owner)
{
    public GameSimulationStateParameter Parameter { get; } = parameter;
}
