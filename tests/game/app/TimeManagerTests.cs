/*
 * Checks which new periods are announced, and how time away is counted, when the fixed clock is
 * moved by hand. SetClock places the clock at an instant, the user is begun there, and only then
 * is the clock moved on; heard collects the messages of the bus.
 */
namespace Tests;

public sealed class TimeManagerTests : WorldTests, IEventListener
{
    readonly List<string> heard = [];

    void IEventListener.OnEvent(EventMessage msg) => heard.Add(msg.Msg);

    /// <summary>A save of Sunday, 30 August 2026; the following Tuesday a new week and a new month have begun.</summary>
    [Theory]
    [InlineData("2026-08-30T23:59:00Z", "")]
    [InlineData("2026-08-31T00:00:00Z", "Time.StartDay Time.StartWeek")]
    [InlineData("2026-09-01T00:00:00Z", "Time.StartDay Time.StartWeek Time.StartMonth")]
    [InlineData("2026-08-15T00:00:00Z", "")]
    public void EachNewPeriodIsNoticedOnceWithinTenFrames(string now, string expected)
    {
        SetClock("2026-08-30T20:00:00Z");
        NewPlayer.Begin();
        SceneObject.Create("Clock", new TimeManager());
        EventManager.Add(this);
        // Monday 31 August brings a day and a week, Tuesday 1 September a month as well. The 15th
        // lies before the save and brings nothing.
        SetClock(now);
        Loop.Run(10 / 60f);
        // The further second would bring a repeated message to light.
        Loop.Run(1);
        EventManager.Remove(this);
        Assert.Equal(expected, string.Join(" ", heard));
    }

    [Fact]
    public void TimeAwayCountsFromTheEndOfTheLobby()
    {
        SetClock("2026-08-30T20:00:00Z");
        NewPlayer.Begin();
        var clock = SceneObject.Create("Lobby", new OfflineManager()).Get<OfflineManager>();
        clock.Initialize();
        FixedDateTime.AddOffset(TimeSpan.FromMinutes(5));
        Loop.RunFrame();
        clock.Release();
        FixedDateTime.AddOffset(TimeSpan.FromMinutes(2));
        Loop.RunFrame();
        // The five minutes before Release do not count, the two after it do: 120 seconds, give or
        // take one.
        Assert.Equal(120, clock.OfflineElapsedTime, 1f);
    }

    static void SetClock(string time)
    {
        // An offset left by AddOffset would otherwise still shift the new timestamp.
        FixedDateTime.ResetOffset();
        FixedDateTime.Timestamp = DateTimeOffset.Parse(time).ToUnixTimeMilliseconds();
    }
}
