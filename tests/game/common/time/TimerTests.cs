/*
 * Checks named countdowns on the game clock, delayed calls and repeated actions. A timer is set up
 * through Begin, starts with Build and reports into calls, whose order the tests compare. Pass
 * moves the clock and then runs frames, as a timer notices the time only when a frame looks at it.
 * Timers are found by name, and the tests share one, so a new timer can take the place of an old
 * one.
 */
namespace Tests;

public sealed class TimerTests : WorldTests
{
    const string Name = "tests.timer";

    readonly List<string> calls = [];

    public TimerTests()
    {
        FixedDateTime.ResetOffset();
        FixedDateTime.Timestamp = 1_719_800_000_000;
    }

    /// <summary>
    /// Returns the timer before it is built, so a test can still add to it or replace a callback.
    /// It doesn't run until Build is called.
    /// </summary>
    TimerData Begin(double seconds) => Timer.Create(Name, seconds)
        .AddComplete(() => calls.Add("complete"))
        .AddClose(() => calls.Add("close"));

    /// <summary>Time passes on the game clock, and so many frames are made.</summary>
    static void Pass(double seconds, int frames)
    {
        FixedDateTime.AddOffset(TimeSpan.FromSeconds(seconds));
        for (var i = 0; i < frames; i++) Loop.RunFrame();
    }

    [Fact]
    public void ACountdownGoesOnWhilePausedAndIsLookedAtEvery11thFrame()
    {
        Time.Scale = 0;
        var ticks = new List<double>();
        Begin(100).AddEvent(ticks.Add).AddEvent(ticks.Add).Build();
        // Build reports at once, before a frame has run.
        Assert.Equal(2, ticks.Count);
        // Sixty seconds have passed, but ten frames are one too few for the next look.
        Pass(60, 10);
        Assert.Equal(2, ticks.Count);
        Pass(0, 1);
        // The callback gets the seconds that have passed, not the 40 that are left.
        Assert.Equal(60, ticks[2], 1.0);
        Assert.Empty(calls);
        Pass(60, 11);
        Assert.Equal(["complete", "close"], calls);
        Assert.False(Timer.Contains(Name));
        // A timer that has ended reports nothing more, however much time passes.
        Pass(500, 30);
        Assert.Equal(4, ticks.Count);
    }

    [Fact]
    public void ALoopClosesOnceAndCompletesOncePerPeriod()
    {
        Begin(100).SetLoop(TimerData.Type.Loop, 2).Build();
        for (var i = 0; i < 5; i++) Pass(110, 11);
        // A loop count of 2 means two more periods after the first, which makes three completions.
        // The last two passes add nothing.
        Assert.Equal(["complete", "close", "complete", "complete"], calls);
        Assert.False(Timer.Contains(Name));
    }

    [Fact]
    public void EndingItClosesWithoutCompleting()
    {
        Begin(100).Build();
        Timer.End(Name);
        Pass(200, 30);
        Assert.Equal(["close"], calls);
    }

    [Fact]
    public void ATimerCanBeBegunAgainFromItsOwnCompletion()
    {
        // SetComplete replaces the callback from Begin, so the first period doesn't add
        // "complete". The new timer has the same name, and the ending of the old one must not
        // remove it.
        Begin(100).SetComplete(() => Begin(50).Build()).Build();
        Pass(110, 11);
        Assert.Equal(["close"], calls);
        Assert.True(Timer.Contains(Name));
        Pass(60, 11);
        Assert.Equal(["close", "complete", "close"], calls);
    }

    [Fact]
    public void APeriodThatIsOverAlreadyLeavesNothingRunning()
    {
        var ticks = 0;
        // The end already lies in the past, yet the timer still reports once, completes and
        // closes.
        Begin(-1).AddEvent(_ => ticks++).Build();
        Pass(10, 30);
        Assert.Equal(["complete", "close"], calls);
        Assert.Equal(1, ticks);
    }

    [Fact]
    public void DelayedCallsCanBeCancelled()
    {
        var delays = DelayCallBackManager.Instance;
        var first = delays.DelayCallback(1, () => calls.Add("first"));
        delays.DelayCallback(1, () => calls.Add("second"));
        // Cancelled after the second call was queued, to show that the handle reaches just its own
        // call.
        delays.CancelDelayCallback(first);
        Assert.Equal(1, first);
        Loop.Run(0.9f);
        Assert.Empty(calls);
        Loop.Run(0.2f);
        Assert.Equal(["second"], calls);
    }

    [Fact]
    public void ALoopedActionEndsWithItsTokenAndNotWithAnError()
    {
        using var cancel = new CancellationTokenSource();
        using var log = new HeardLog(isProvoked: true);
        Time.Scale = 0;
        TaskDelayUtility.LoopAction(1, () =>
        {
            calls.Add("real");
            throw new InvalidOperationException("no room");
        }, ignoreTimeScale: true, cancel.Token);
        TaskDelayUtility.LoopAction(1, () => calls.Add("scaled"), ignoreTimeScale: false, cancel.Token);
        // In 2.5 seconds a period of one second comes round twice. The exception is logged and the
        // loop goes on; the scaled action stands still at a time scale of 0.
        Loop.Run(2.5f);
        cancel.Cancel();
        Loop.Run(2);
        Assert.Equal(["real", "real"], calls);
        // Two errors for two throws: the cancellation itself isn't logged as one.
        Assert.Equal(2, log.Errors.Count);
    }
}
