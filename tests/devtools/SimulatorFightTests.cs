using Devtools;
using Simulator;

namespace Tests;

/// <summary>From the lobby into a fight and back.</summary>
public class SimulatorFightTests : WorldTests
{
    public SimulatorFightTests()
    {
        Preferences.DeleteAll();
        UtilRandom.Initialize();
        NewPlayer.Begin();
        User.Creature.Add("Creature_10002");
        User.Tutorial.Complete();
        User.Save();
        App.Begin();
        Until(static () => GameManager.Instance?.GetState<FieldState>() is not null);
    }

    public override void Dispose()
    {
        GameManager.Instance?.Release();
        base.Dispose();
    }

    static void Until(Func<bool> done)
    {
        for (var frames = 10_000; !done(); frames--)
        {
            Assert.True(frames > 0, $"Stuck: {UIPopupManager.Instance?.Current}, {GameMode.Current}");
            Loop.RunFrame(0.05f);
        }
    }

    /// <summary>Against nobody it is won at once.</summary>
    [Fact]
    public void AFightIsRecordedUnlessItIsGivenUp()
    {
        PersistentDataManager.Instance.DeleteAll();
        Recorder.Instance.records.Clear();
        var teams = new UISimulatorFormationPopupParam();
        var popup = UIPopupManager.Instance.OpenPopup<UISimulatorFormationPopup>(teams);
        teams.curTeamData.SetAutoFormation();
        popup.OnClickBattleStart();
        Until(static () => GameMode.Current is ModeSimulation);
        Simulator.Logic.Start();
        Until(static () => UIPopupManager.Instance.IsOpen<UISimulatorFormationPopup>());
        Assert.Empty(Recorder.Instance.records);

        popup = UIPopupManager.Instance.GetPopup<UISimulatorFormationPopup>();
        popup.OnClickLastTeams();
        popup.OnClickBattleStart();
        Until(static () => UIPopupManager.Instance.IsOpen<UISimulatorFormationPopup>());
        Assert.Equal(Team.Player1, Assert.Single(Recorder.Instance.records).winner);
    }
}
