using Simulator;

namespace Devtools;

/// <summary>Both teams of the simulator, and what can be done with the one that is edited.</summary>
public class UISimulatorFormationPopupParam
{
    public readonly Teams teams = new();

    public TeamData curTeamData => teams.GetCurData();

    public FormationData CurTeamFormation => curTeamData.formation;

    public void OnRemove(int slot) => CurTeamFormation.Remove(slot);

    public void OnRemoveAll(Team team) => teams[team].formation.RemoveAll();

    public void OnPlace(CreatureData creature, int slot) => CurTeamFormation.Place(slot, SlotInfo.Convert(slot, creature));

    public void OnSwap(int from, int to) => CurTeamFormation.Swap(from, to);

    /// <summary>One that is there leaves.</summary>
    public void OnTryInsert(CreatureData creature) => CurTeamFormation.TryInsert(UnitInfo.Convert(creature), out _);
}
