// Dungeons open on their days of the week, or for a day when somebody opens them.
public partial class DungeonData
{
    const int TutorialDays = 2;

    static readonly DateTime Never = DateTime.SpecifyKind(DateTime.MinValue, DateTimeKind.Utc);
    static readonly TimeSpan ForceOpenTime = TimeSpan.FromHours(24);

    public void ForceOpen() => m_ForceOpenedAt = FixedDateTime.UtcNow;

    public bool IsForceOpened() => m_ForceOpenedAt + ForceOpenTime >= FixedDateTime.UtcNow;

    public bool IsRegularlyOpen() => IsOpenOn(FixedDateTime.UtcNow);

    public bool IsOpen() => IsForceOpened() || IsRegularlyOpen();

    public TimeSpan GetRegularRemainingTime() => IsRegularlyOpen() ? MidnightAfter(FixedDateTime.UtcNow) - FixedDateTime.UtcNow : TimeSpan.Zero;

    /// <summary>A day on which it is open anyway goes on where the forced one ends.</summary>
    public TimeSpan GetRemainingOpenTime()
    {
        if (!IsForceOpened()) return GetRegularRemainingTime();
        var end = m_ForceOpenedAt + ForceOpenTime;
        return (IsOpenOn(end) ? MidnightAfter(end) : end) - FixedDateTime.UtcNow;
    }

    bool IsOpenOn(DateTime time) => (Data.openDayOfWeek & time.DayOfWeek.ToFlags()) != 0;

    static DateTime MidnightAfter(DateTime time) => time.Date.AddDays(1);
}
