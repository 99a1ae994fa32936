/*
 * Checks the experience bar and the boost icons of the tamer widget. The constructor gives the new
 * player 15 experience before it refreshes, so 15 of 30 is where the bar has to end, whatever an
 * animation was told.
 */
namespace Tests;

public class UITamerInfoTests : LobbyWidgetTests
{
    readonly UITamerInfo info;

    public UITamerInfoTests()
    {
        info = Show(new UITamerInfo());
        User.Account.AddExp(15);
        info.Refresh();
    }

    /// <summary>
    /// Turns the fill back into whole points: half of 30 reads as 15.
    /// </summary>
    float Bar => MathF.Round(info.imageExpFill.FillAmount * User.Account.ReuiqredXp);

    /// <summary>After a new level the bar begins at 0. The text says all the while what the player has.</summary>
    [Theory]
    [InlineData(6, 15, 6)]
    [InlineData(24, 15, 0)]
    public void TheBarMovesToWhatThePlayerHas(int from, int to, int start)
    {
        // From 24 to 15 the value falls, which means a new level, so the bar starts at 0 and not
        // at 24.
        info.PlayAnimation(from, to);
        Loop.Run(1.02f);
        Assert.InRange(Bar, start, start + 1);
        Loop.Run(0.15f);
        Assert.InRange(Bar, start + 2, to - 1);
        Assert.Equal("15/30", info.textExp.text);
        Loop.Run(0.3f);
        Assert.Equal(to, Bar);
    }

    [Fact]
    public void ItIsNeverLeftOnTheWay()
    {
        info.PlayAnimation(0, 8);
        Loop.Run(1.2f);
        info.PlayAnimation(2, 15);
        // The second call comes while the first is under way, and the bar stands at once at what
        // the player has, neither at the old goal 8 nor at 2.
        Assert.Equal(15, Bar);
        Loop.Run(1.2f);
        info.SceneObject.Active = false;
        Assert.Equal(15, Bar);
    }

    [Fact]
    public void BoostsComeAndGo()
    {
        Assert.DoesNotContain(info.uiElements, element => element.SceneObject.Active);
        Logic.Boost.AddBoost("Boost_00001", 7200);
        Assert.Single(info.uiElements, element => element.SceneObject.Active);
        info.uiElements[0].OnBoostClick();
        Assert.Contains("2", Toasts);
        Logic.Boost.RemoveBoost("Boost_00001");
        Assert.DoesNotContain(info.uiElements, element => element.SceneObject.Active);
    }
}
