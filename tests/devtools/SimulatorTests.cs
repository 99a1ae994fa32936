/*
 * Checks how a simulator team chooses its five strongest creatures and copies them as rows for a
 * sheet, and how the Recorder stores and limits its battles.
 */
using Simulator;

namespace Tests;

public class SimulatorTests : PlayerTests
{
    [Fact]
    public void TheStrongestAreChosenAndCanBeCopiedIntoASheet()
    {
        var team = new TeamData();
        // A creature already placed must not keep its place ahead of stronger ones.
        team.formation.Place(2, SlotInfo.Convert(2, team.owns.GetFirst().Value));
        team.owns["Creature_10002"].Level.SetLevel(10);
        team.SetAutoFormation();
        var chosen = team.ToBattleData().creatures;
        Assert.Equal(team.owns.Values.OrderByDescending(CombatPower.GetCreaturePower).Take(5), chosen);
        team.ToBattleData().ToClipBoard();
        Assert.StartsWith($"\t{chosen[0].Key}\t0\t", Clipboard.Text);
        // Five rows with four tabs each.
        Assert.Equal(5 * 4, Clipboard.Text.Count(static letter => letter == '\t'));
    }

    [Fact]
    public void TheLatestBattlesAreKept()
    {
        var teams = new Teams();
        for (var i = 1; i <= 25; i++) RecordData.Record(teams[Team.Player1], teams[Team.Player2], Team.Player1, i);
        // Emptying the list first proves that the battles come from the store. Of the 25 recorded,
        // the latest 21 remain, with times 5 to 25.
        Recorder.Instance.records.Clear();
        Recorder.Instance.Load();
        Assert.Equal(Enumerable.Range(5, 21), Recorder.Instance.records.Select(static record => (int)record.battleTime));
        Assert.Equal(Table.Creature.Values.Count, Recorder.Instance.Peek().blueTeam.owns.Count);
    }
}
