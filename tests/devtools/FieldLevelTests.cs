/*
 * Jumps to the last field with a popup open, waits until the field state has arrived there, and
 * checks that the popup is gone.
 */
using KOL.Vantor.Table;
using Devtools;

namespace Tests;

public class FieldLevelTests : WorldTests
{
    [Fact]
    public void WhoeverJumpsToTheLastFieldLeavesPopupsBehindAndHasTheSymbolsOfAllAreasBefore()
    {
        NewGame.Start(CreatureKey.Creature_10002, seed: 1);
        var last = Table.Field.GetLastFieldLevel();
        UIPopupManager.Instance.OpenPopup<UIOptionPopup>();
        CheatSystem.GoTo(last);
        NewGame.WaitFor(() => GameManager.Instance.GetState<FieldState>()?.Param.Field == last);
        Assert.False(UIPopupManager.Instance.IsAnyPopupOpening);
        // One symbol for each distinct area except the last, which isn't finished yet.
        Assert.Equal(Table.Field.Values.Select(static field => field.area).Distinct().Count() - 1, User.Stage.AreaSymbols.Count);
    }
}
