/*
 * Checks that a PretendPlayer presses nothing while lines from the command line still wait to be
 * run. The lines are static, so they are emptied after the test.
 */
using KOL.Vantor.Table;
using Devtools;

namespace Tests;

public class CommandLineTests : WorldTests
{
    [Fact]
    public void PressingBeginsWhenTheLinesAreThrough()
    {
        NewGame.Start(CreatureKey.Creature_10002, seed: 1);
        DeveloperConsole.Layout().Place();
        Take("--do", "AddLevel 1");
        var player = new PretendPlayer(["Menu_Options"]);
        Step(player);
        // Sixty frames pass without the popup, because no CommandLine stands in the world yet to
        // work through "AddLevel 1".
        Assert.False(UIPopupManager.Instance.IsOpen<UIOptionPopup>());
        SceneObject.Create("Lines", new CommandLine());
        Step(player);
        Assert.True(UIPopupManager.Instance.IsOpen<UIOptionPopup>());
    }

    public override void Dispose()
    {
        CommandLine.Lines.Clear();
        Take();
        base.Dispose();
    }

    static void Take(params string[] args) => Assert.True(CommandLine.Take(ref args));

    static void Step(PretendPlayer player)
    {
        for (var left = 60; left > 0; left--)
        {
            player.Step();
            Loop.RunFrame();
        }
    }
}
