/*
 * Sends a team from the formation popup into a simulated fight twice, and waits each time until
 * the popup is back. Only the second fight may leave a record.
 */
using Devtools;
using Simulator;

namespace Tests;

/// <summary>From the lobby into a fight and back.</summary>
public class SimulatorFightTests : WorldTests
{
    public SimulatorFightTests() => NewGame.Start("Creature_10002", seed: 1);

    public override void Dispose()
    {
        GameManager.Instance?.Release();
        base.Dispose();
    }

    /// <summary>Against nobody it is won at once.</summary>
    [Fact]
    public void AFightIsRecordedUnlessItIsGivenUp()
    {
        // Records live both in the store and in the Recorder's list, so both are emptied.
        PersistentDataManager.Instance.DeleteAll();
        Recorder.Instance.records.Clear();
        var teams = new UISimulatorFormationPopupParam();
        var popup = UIPopupManager.Instance.OpenPopup<UISimulatorFormationPopup>(teams);
        // Only the team being edited is filled. The other side stays empty.
        teams.curTeamData.SetAutoFormation();
        popup.OnClickBattleStart();
        NewGame.PlayUntil(static () => GameMode.Current is ModeSimulation);
        Simulator.Logic.Start();
        NewGame.PlayUntil(static () => UIPopupManager.Instance.IsOpen<UISimulatorFormationPopup>());
        // The first fight ended through Logic.Start and must not be recorded.
        Assert.Empty(Recorder.Instance.records);

        popup = UIPopupManager.Instance.GetPopup<UISimulatorFormationPopup>();
        // Brings back the line-up of the first fight, which now runs to its end.
        popup.OnClickLastTeams();
        popup.OnClickBattleStart();
        NewGame.PlayUntil(static () => UIPopupManager.Instance.IsOpen<UISimulatorFormationPopup>());
        Assert.Equal(Team.Player1, Assert.Single(Recorder.Instance.records).winner);
    }
}
