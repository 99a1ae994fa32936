/*
 * Checks the toast for a change of combat power: its text and arrows, and that a new toast
 * replaces the old one. The base class stops game time, so the toast has to run and end without
 * it.
 */
namespace Tests;

public class CombatPowerToastTests : LobbyWidgetTests
{
    static UICombatPower[] Shown => [.. World.FindAll<UICombatPower>()];

    [Theory]
    [InlineData(120.5f, "+120.50", true, false)]
    [InlineData(-3, "-3.00", false, true)]
    [InlineData(0, "0.00", false, false)]
    public void ItFollowsTheChange(float gap, string text, bool isUp, bool isDown)
    {
        UICombatPower.Show(1000, gap);
        var toast = Assert.Single(Shown);
        Assert.Equal((text, isUp, isDown), (toast.textGap.Text, toast.goUp.Active, toast.goDown.Active));
    }

    [Fact]
    public void ANewOneTakesThePlaceOfTheLastAndGoes()
    {
        UICombatPower.Show(1000, 1);
        Loop.Run(2);
        UICombatPower.Show(2000, 2);
        Loop.Run(1);
        Assert.Equal("2000.00", Assert.Single(Shown).textPower.Text);
        // Three seconds after its own start the second toast is gone.
        Loop.Run(2);
        Assert.Empty(Shown);
        UICombatPower.Show(3000, 3);
        Loop.Run(1);
        // One shown after another has gone must be fully visible again.
        Assert.Equal(1, Assert.Single(Shown).canvasGroup.Alpha);
    }
}
