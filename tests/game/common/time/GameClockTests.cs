/*
 * Checks the game clock and the calendar helpers built around it. FixedDateTime starts from a
 * server timestamp, runs on by itself and adds an offset; the constructor sets it to a known
 * Monday at 10:00 UTC. The clock is static, so the offset is cleared before and after each test.
 * The remaining tests check days, weeks, months and the texts for time spans, with values right at
 * their boundaries.
 */
namespace Tests;

public sealed class GameClockTests : WorldTests, IDisposable
{
    static readonly DateTime Monday = new(2024, 7, 1, 10, 0, 0, DateTimeKind.Utc);

    public GameClockTests()
    {
        FixedDateTime.ResetOffset();
        FixedDateTime.Timestamp = new DateTimeOffset(Monday).ToUnixTimeMilliseconds();
    }

    /// <summary>
    /// Naming IDisposable again on the class brings xUnit's call here. The plain Dispose() inside
    /// means the inherited method, since an explicit implementation can't be called by its simple
    /// name, so this doesn't call itself.
    /// </summary>
    void IDisposable.Dispose()
    {
        FixedDateTime.ResetOffset();
        Dispose();
    }

    [Fact]
    public void TheClockRunsOnFromTheServersTimeAndItsOffset()
    {
        // A paused game must not stop the clock: 30 seconds still pass.
        Time.Scale = 0;
        Loop.Run(30);
        FixedDateTime.AddOffset(TimeSpan.FromDays(2));
        Assert.Equal(30, (FixedDateTime.UtcNow - Monday.AddDays(2)).TotalSeconds, 0.01);
        Assert.Equal(DateTimeKind.Utc, FixedDateTime.UtcNow.Kind);
    }

    [Fact]
    public void ForAPlayerItGoesOnWithoutFrames()
    {
        Time.FollowsMachine = true;
        Thread.Sleep(30);
        // The lower limit is a little under the 30 ms slept, as timers are coarse, and the upper
        // one leaves room for a slow machine.
        Assert.InRange((FixedDateTime.UtcNow - Monday).TotalSeconds, 0.025, 20);
    }

    [Fact]
    public void AMidnightThatHasPassedIsADay()
    {
        // Ten hours and a minute earlier is 23:59 of the day before, which counts as one day.
        // Thirteen hours later is 23:00 of the same day and counts as none.
        Assert.Equal(1, UtilTime.GetElapsedDays(Monday.AddHours(-10).AddMinutes(-1)));
        Assert.Equal(0, UtilTime.GetElapsedDays(Monday.AddHours(13)));
    }

    /// <summary>
    /// Midnight on a Monday belongs to the new week: it is its own last Monday, and the next one is
    /// seven days away.
    /// </summary>
    [Theory]
    [InlineData("2024-07-01 10:00", "2024-07-08", "2024-07-01")]
    [InlineData("2024-07-07 23:59", "2024-07-08", "2024-07-01")]
    [InlineData("2024-07-08 00:00", "2024-07-15", "2024-07-08")]
    public void WeeksBeginOnMonday(string day, string next, string last)
    {
        var date = DateTimeUtility.ParseToUTC(day);
        Assert.Equal(DateTimeUtility.ParseToUTC(next), DateTimeUtility.GetNextMonday(date));
        Assert.Equal(DateTimeUtility.ParseToUTC(last), DateTimeUtility.GetLastMonday(date));
    }

    /// <summary>
    /// The # signs around a date are ignored, and a date without an offset is taken as UTC. An
    /// offset is converted: 09:30 at +09:00 is 00:30.
    /// </summary>
    [Theory]
    [InlineData("#2024-07-01 09:30#", "2024-07-01T09:30:00")]
    [InlineData("2024-07-01T09:30:00Z", "2024-07-01T09:30:00")]
    [InlineData("2024-07-01T09:30:00+09:00", "2024-07-01T00:30:00")]
    public void DatesOfTablesAreUtc(string text, string expected)
    {
        var date = DateTimeUtility.ParseToUTC(text);
        Assert.Equal(expected, date.ToString("s"));
        Assert.Equal(DateTimeKind.Utc, date.Kind);
    }

    /// <summary>Read as local time they would shift by the player's time zone.</summary>
    [Fact]
    public void BoundariesOfMonthsAreUtc()
    {
        // ToTimeStamp gives milliseconds as text, GetUnixTimestamp seconds as a number.
        Assert.Equal("1722470400000", DateTimeUtility.ToTimeStamp(DateTimeUtility.GetNextMonthFirst(Monday)));
        Assert.Equal(1719792000, UtilTime.GetUnixTimestamp(DateTimeUtility.GetLastFirstDayInMonth(Monday)));
        Assert.Equal(1719878400, UtilTime.GetUnixTimestamp(UtilTime.GetNextDayTimeSpanFrom(Monday)));
    }

    [Fact]
    public void TheLastSecondOfTheLastDateIsOutside()
    {
        // The times of day of both limits are ignored. The end is at 10:00, yet 23:59:58 on that
        // date is inside, and so is the midnight before the start.
        var end = Monday.AddDays(2);
        Assert.True(UtilTime.DateContains(end.Date.AddSeconds(86398), Monday, end));
        Assert.False(UtilTime.DateContains(end.Date.AddSeconds(86399), Monday, end));
        Assert.True(UtilTime.DateContains(Monday.Date, Monday, end));
    }

    /// <summary>
    /// Each row gives one span in three styles. 59.9996 seconds must carry over to a full minute
    /// and not show as 60 seconds; 90000 seconds are 25 hours, hence one day and one hour.
    /// </summary>
    [Theory]
    [InlineData(-500, "00:00", "-20S", "-08M -20S")]
    [InlineData(0.4, "00:00", "0S", "00M 00S")]
    [InlineData(59.9996, "01:00", "01M 00S", "01M 00S")]
    [InlineData(3660, "01:01:00", "01H 01M", "01H 01M")]
    [InlineData(90000, "01:01:00:00", "01D 01H", "01D")]
    public void TimeIsWritten(double seconds, string clock, string detail, string remaining)
    {
        Assert.Equal(clock, UtilTime.ToString(seconds));
        Assert.Equal(detail, UtilTime.GetTimeDetailString((float)seconds));
        // FormatTimeRemaining gets its span already rounded to milliseconds, so 59.9996 arrives as
        // 60.
        Assert.Equal(remaining, UtilTime.FormatTimeRemaining(TimeSpan.FromSeconds(Math.Round(seconds, 3))));
    }

    /// <summary>
    /// Units are whole and cut off: one second short of 30 days is still 4 weeks, and 30 days make
    /// a month. Less than a day gives no text.
    /// </summary>
    [Theory]
    [InlineData(86399, "")]
    [InlineData(86400, "1 d")]
    [InlineData(2591999, "4 wk")]
    [InlineData(2592000, "1 mo")]
    public void SpansInTheirLargestUnit(int seconds, string text) => Assert.Equal(text, TimeEx.ToBigestUnit(seconds));
}
