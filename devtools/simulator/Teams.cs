namespace Simulator;

/// <summary>Both sides, and the one that is being edited.</summary>
public class Teams
{
    readonly Dictionary<Team, TeamData> _datas = new() { [Team.Player1] = new TeamData(), [Team.Player2] = new TeamData() };

    public Team CurrentTeam { get; private set; } = Team.Player1;

    /// <summary>Null for a side that there isn't.</summary>
    public TeamData this[Team team]
    {
        get => _datas.GetValueOrDefault(team);
        set => _datas[team] = value;
    }

    public TeamData GetData(Team team) => this[team];

    public TeamData GetCurData() => this[CurrentTeam];

    public void SetCurrent(Team team) => CurrentTeam = team;

    public void Copy(Team team, TeamData other) => this[team]?.Copy(other);
}
