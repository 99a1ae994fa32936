/// <summary>Unix milliseconds, midnights of the machine's own time zone, and spans in their largest unit.</summary>
public static class TimeEx
{
    public const int DAY = 86400;
    public const int WEEK = 604800;
    public const int MONTH = 2592000;

    public static readonly DateTime Epoch = DateTime.UnixEpoch;

    public static long ToTimestamp(DateTime t) => (t - Epoch).Ticks / TimeSpan.TicksPerMillisecond;

    public static DateTime ToDateTime(long timestamp) => Epoch.AddMilliseconds(timestamp);

    /// <summary>Midnight where the player lives. For a UTC date the answer is UTC too.</summary>
    public static DateTime GetLastMidnight(DateTime t) => t.Kind == DateTimeKind.Utc
        ? t.ToLocalTime().Date.ToUniversalTime()
        : DateTime.SpecifyKind(t.Date, DateTimeKind.Local);

    public static DateTime GetNextMidnight(DateTime t) => GetLastMidnight(t).AddDays(1);

    public static int ToHour(int sec) => sec / 3600;

    /// <summary>Whole months, weeks or days with their word; empty for less than a day.</summary>
    public static string ToBigestUnit(int sec)
    {
        if (sec >= MONTH) return Count(sec / MONTH, LocalizeKey.Localize_Time_Month);
        if (sec >= WEEK) return Count(sec / WEEK, LocalizeKey.Localize_Time_Week);
        if (sec >= DAY) return Count(sec / DAY, LocalizeKey.Localize_Time_Day);
        return "";
    }

    static string Count(int count, string unit) => $"{count} {Localize.Get(unit)}";
}
