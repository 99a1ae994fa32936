/// <summary>A value for each of the two teams.</summary>
public class Teams<T>(T blue, T red)
{
    readonly Dictionary<Team, T> _datas = new() { [Team.Player1] = blue, [Team.Player2] = red };
    Team _currentTeam = Team.Player1;

    public Team CurrentTeam => _currentTeam;

    public T this[Team team]
    {
        get => GetData(team);
        set => _datas[team] = value;
    }

    public void SetCurrent(Team team) => _currentTeam = team;

    /// <summary>
    /// A team without a value yields the default of T instead of an exception, as both do after
    /// Clear.
    /// </summary>
    public T GetData(Team team) => _datas.GetValueOrDefault(team);

    public T GetCurData() => GetData(_currentTeam);

    /// <summary>
    /// Only the values go; the current team stays as it was.
    /// </summary>
    public void Clear() => _datas.Clear();
}
