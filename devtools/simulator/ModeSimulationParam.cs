namespace Simulator;

/// <summary>Who meets in a fight, as they were when it began.</summary>
public class ModeSimulationParam
{
    static ModeSimulationParam last;

    public readonly Teams Teams = new();
    public readonly BattleStatistics Statics = new();

    public ModeSimulationParam(TeamData blue, TeamData red)
    {
        Teams.Copy(Team.Player1, blue);
        Teams.Copy(Team.Player2, red);
    }

    /// <summary>What began last, even if it was given up; before the first one the latest that is recorded. Null without any.</summary>
    public static ModeSimulationParam Last
    {
        get => last ?? (Recorder.Instance.Peek() is { } record ? new ModeSimulationParam(record.blueTeam, record.redTeam) : null);
        set => last = value;
    }

    /// <summary>Begins it. It is recorded if it comes to its end.</summary>
    public void Fight()
    {
        Last = this;
        var (blue, red) = (Teams[Team.Player1], Teams[Team.Player2]);
        Logic.Start(new Dictionary<Team, FormationData> { [Team.Player1] = blue.formation, [Team.Player2] = red.formation }, (winner, seconds) => RecordData.Record(blue, red, winner, seconds));
    }
}
