namespace Simulator;

/// <summary>Who meets in a fight, as they were when it began.</summary>
public class ModeSimulationParam
{
    public readonly Teams Teams = new();
    public readonly BattleStatistics Statics = new();

    public ModeSimulationParam(TeamData blue, TeamData red)
    {
        Teams.Copy(Team.Player1, blue);
        Teams.Copy(Team.Player2, red);
    }

    /// <summary>The fight that was recorded last; null without any.</summary>
    public static ModeSimulationParam Last => Recorder.Instance.Peek() is { } record ? new ModeSimulationParam(record.blueTeam, record.redTeam) : null;

    /// <summary>Begins it. It is recorded if it comes to its end.</summary>
    public void Fight() => Logic.Start(
        new Dictionary<Team, FormationData> { [Team.Player1] = Teams[Team.Player1].formation, [Team.Player2] = Teams[Team.Player2].formation },
        (winner, seconds) => RecordData.Record(Teams[Team.Player1], Teams[Team.Player2], winner, seconds));
}
