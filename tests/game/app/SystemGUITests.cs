/*
 * Checks that the curtain of a transition and the cover of a purchase come away again.
 * BeginTransition keeps its handler until the curtain is closed, so nothing runs before the loop
 * does; log notes the handlers in the order they ran, and Covered asks whether the curtain exists.
 */
namespace Tests;

public class SystemGUITests : WorldTests
{
    readonly List<string> log = [];

    static bool Covered => World.Find<UISystemCommonTransition>() != null;

    [Fact]
    public void HandlersRunOnceBehindTheCurtainWhichThenOpens()
    {
        SystemGUI.BeginTransition(() => log.Add("a"));
        SystemGUI.BeginTransition(() =>
        {
            log.Add("b");
            // One EndTransition is enough for both requests, as they share one curtain.
            SystemGUI.EndTransition();
        });
        Assert.True(Covered);
        Assert.Empty(log);
        Loop.Run(2);
        Assert.Equal(["a", "b"], log);
        Assert.False(Covered);
    }

    /// <summary>Who changes the field twice in a row must not wait for ever behind a closed curtain.</summary>
    [Theory]
    [InlineData(0.1f)]
    [InlineData(0.45f)]
    [InlineData(1)]
    public void ATransitionCanFollowAtAnyMoment(float pause)
    {
        void Change(string name) => SystemGUI.BeginTransition(() =>
        {
            log.Add(name);
            SystemGUI.EndTransition();
        });
        // The pause places the second request at different moments of the first transition; both
        // handlers must run at each of them.
        Change("first");
        Loop.Run(pause);
        Change("second");
        Loop.Run(2);
        Assert.Equal(["first", "second"], log);
        Assert.False(Covered);
    }

    [Fact]
    public void AHandlerThatFailsDoesNotLeaveTheScreenCovered()
    {
        // Neither handler calls EndTransition: the first throws and the second only writes to the
        // log, yet the curtain must be gone.
        SystemGUI.BeginTransition(() => throw new NotSupportedException());
        SystemGUI.BeginTransition(() => log.Add("next"));
        Loop.Run(2);
        Assert.Equal(["next"], log);
        Assert.False(Covered);
    }

    [Fact]
    public void APurchaseKeepsAllInputAwayUntilItEnds()
    {
        // Ending without a beginning must do nothing.
        SystemGUI.EndTranscation();
        Assert.Null(World.Find<UISystemInAppPurchases>());
        SystemGUI.BeginTransaction();
        Assert.NotNull(World.Find<UISystemInAppPurchases>());
        SystemGUI.EndTranscation();
        Assert.Null(World.Find<UISystemInAppPurchases>());
    }
}
