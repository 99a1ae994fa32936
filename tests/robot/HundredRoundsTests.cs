using KOL.Vantor.Table;

namespace Tests;

/// <summary>Field and battle take turns for hours: whoever plays on must not have more of anything than at the start.</summary>
public class HundredRoundsTests : WorldTests
{
    const string Baker = "FieldObject_010102";

    [Fact]
    public void NothingPilesUpFromMatchToMatch()
    {
        NewGame.Start(CreatureKey.Creature_10002, seed: 1);
        for (var round = 0; round < 10; round++) Round(round);
        var before = Count();
        for (var round = 10; round < 100; round++) Round(round);
        Assert.Equal(before, Count());
    }

    /// <summary>Each is the same fight, won or given up in turns, so only what is left behind can make a difference.</summary>
    static void Round(int round)
    {
        UtilRandom.Seed = 1;
        NewGame.Fight(Baker);
        Loop.Run(1);
        GameMode.Current.Defeat(round % 2 == 0 ? Team.Player2 : Team.Player1);
        NewGame.WaitFor(UIPopupManager.Instance.IsOpen<UIBattleResultPopup>);
        UIPopupManager.Instance.ClearPopup();
        NewGame.WaitFor(static () => GameManager.Instance.GetState<FieldState>() is not null);
        UIPopupManager.Instance.ClearPopup();
        Loop.Run(1);
    }

    static string Count()
    {
        var components = World.FindAll<Component>(inactive: true).GroupBy(static component => component.GetType().Name).OrderBy(static group => group.Key).Select(static group => $"{group.Key}: {group.Count()}");
        var listeners = new[] { EventManager.Default, EventManager.UI, EventManager.Game, EventManager.System, EventManager.LogEvent }.Select(static channel => $"{channel}: {channel.Events.Count}");
        return string.Join("\n", components.Concat(listeners));
    }
}
