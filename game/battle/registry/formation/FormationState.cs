/// <summary>Who stands where on the battle map, and whose side is being arranged.</summary>
public class FormationState(FormationContainer player1, FormationContainer player2)
{
    readonly Dictionary<Team, FormationContainer> _containers = new() { [Team.Player1] = player1, [Team.Player2] = player2 };
    /// <summary>
    /// One entry per slot, with the same index as in the container's slots. The lengths are fixed
    /// here, so the containers need their slots beforehand.
    /// </summary>
    readonly Dictionary<Team, Unit[]> _units = new() { [Team.Player1] = new Unit[player1.slots.Length], [Team.Player2] = new Unit[player2.slots.Length] };
    Team _currentTeam = Team.Player1;

    public Team CurrentTeam => _currentTeam;
    public FormationContainer CurrentContainer => _containers[_currentTeam];
    public FormationSlot[] CurrentSlots => CurrentContainer.slots;
    /// <summary>
    /// The array itself and not a copy: the drag handler exchanges units directly in it.
    /// </summary>
    public Unit[] CurrentUnits => _units[_currentTeam];

    public void SetTeam(Team team) => _currentTeam = team;

    public void PlaceUnit(Team team, Unit unit, int slotNo) => _units[team][slotNo] = unit;

    /// <summary>
    /// Only empties the slot. The unit is not released, unlike in RemoveAllUnit.
    /// </summary>
    public void RemoveUnit(int slot) => CurrentUnits[slot] = null;

    public void RemoveAllUnit(Team team)
    {
        var units = _units[team];
        for (var i = 0; i < units.Length; i++)
        {
            if (units[i] == null) continue;
            units[i].Release();
            units[i] = null;
        }
    }

    /// <summary>Null where nobody stands or nobody can.</summary>
    public Unit GetUnit(Team team, int slot) => GetUnits(team) is { } units && (uint)slot < units.Length ? units[slot] : null;

    public Unit[] GetUnits(Team team) => _units.GetValueOrDefault(team);

    /// <summary>
    /// An index outside the slots counts as not placed, because GetUnit checks the range.
    /// </summary>
    public bool IsPlaced(int slot) => GetUnit(_currentTeam, slot) != null;

    public FormationSlot[] GetSlots(Team team) => _containers.GetValueOrDefault(team)?.slots;

    /// <summary>
    /// Zero is the answer for a team without a container; a slotNo outside the slots still throws.
    /// </summary>
    public Vector3 GetCreaturePosition(Team team, int slotNo) => GetSlots(team)?[slotNo].Transform.Position ?? Vector3.Zero;

    public Vector3 GetTamerPosition(Team team) => _containers.GetValueOrDefault(team)?.tamer.Position ?? Vector3.Zero;
}
