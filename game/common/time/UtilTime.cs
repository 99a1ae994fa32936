/// <summary>Reads the game clock, counts days and writes how much time is left.</summary>
public static class UtilTime
{
    static TimeSpan s_TimeOffset;

    public static DateTime MinValue => DateTime.MinValue;
    public static DateTime MaxValue => DateTime.MaxValue;

    public static DateTime UtcNow => FixedDateTime.UtcNow;

    /// <summary>The number of today, counted from the year 1.</summary>
    public static int UtcDays => DayNumber(UtcNow);

    public static long CurrentUnixTimestamp => GetUnixTimestamp(UtcNow);

    /// <summary>How many midnights have passed since then.</summary>
    public static int GetElapsedDays(DateTime startTime) => UtcDays - DayNumber(startTime);

    public static int DaysBetween(DateTime from, DateTime to) => (to.Date - from.Date).Days;

    /// <summary>Unix seconds. A date that isn't marked as UTC counts as the machine's local time.</summary>
    public static long GetUnixTimestamp(DateTime dateTime) => new DateTimeOffset(dateTime).ToUnixTimeSeconds();

    public static bool DateTimeContains(DateTime dateTime, DateTime start, DateTime end) => start <= dateTime && dateTime < end;

    /// <summary>From the start of the first date to the last second of the other.</summary>
    public static bool DateContains(DateTime dateTime, DateTime start, DateTime end) =>
        DateTimeContains(dateTime, start.Date, end.Date.AddDays(1).AddSeconds(-1));

    public static TimeSpan GetTimeOffset() => s_TimeOffset;
    public static void SetTimeOffset(TimeSpan span) => s_TimeOffset = span;

    public static int ToMinutes(int totalSeconds) => totalSeconds / 60;

    /// <summary>What is left of a period of so many seconds that began then.</summary>
    public static TimeSpan GetTimeSpan(DateTime dateTime, float timespan) => WholeMilliseconds.FromSeconds(timespan) - (UtcNow - dateTime);

    public static bool IsPassTime(DateTime startedAt, float timespan) => UtcNow > startedAt + WholeMilliseconds.FromSeconds(timespan);

    public static TimeSpan GetTimeSpanToUtcNextDay() => GetTimeSpanToUtcDay(1);

    public static TimeSpan GetTimeSpanToUtcDay(int days) => UtcNow.Date.AddDays(days) - UtcNow;

    public static DateTime GetNextDayTimeSpanFrom(DateTime dateTime) => DateTime.SpecifyKind(dateTime.Date.AddDays(1), DateTimeKind.Utc);

    public static string GetDateString(DateTime dateTime) => dateTime.ToString("MM-dd-yyyy");
    public static string GetDateTimeString(DateTime dateTime) => dateTime.ToString("MM-dd-yyyy HH:mm");

    public static string ToString(int leftSeconds) => ToString(TimeSpan.FromSeconds((long)leftSeconds));
    public static string ToString(float leftSeconds) => ToString(WholeMilliseconds.FromSeconds(leftSeconds));
    public static string ToString(double leftSeconds) => ToString(WholeMilliseconds.FromSeconds(leftSeconds));

    /// <summary>"01:02:03:04" for a day, two hours and so on; days and hours only when there are any.</summary>
    public static string ToString(TimeSpan leftTimespan)
    {
        var t = leftTimespan;
        if (t.Days >= 1) return $"{t.Days:D2}:{t.Hours:D2}:{t.Minutes:D2}:{t.Seconds:D2}";
        if (t.Hours >= 1) return $"{t.Hours:D2}:{t.Minutes:D2}:{t.Seconds:D2}";
        if (t.Minutes < 1 && t.Seconds < 1) return "00:00";
        return $"{t.Minutes:D2}:{t.Seconds:D2}";
    }

    public static string GetTimeDetailString(float seconds) => GetTimeDetailString(WholeMilliseconds.FromSeconds(seconds));

    /// <summary>The two largest units, as in "01D 02H".</summary>
    public static string GetTimeDetailString(TimeSpan timeSpan)
    {
        var t = timeSpan;
        if (t.Days >= 1) return $"{t.Days:D2}D {t.Hours:D2}H";
        if (t.Hours >= 1) return $"{t.Hours:D2}H {t.Minutes:D2}M";
        if (t.Minutes >= 1) return $"{t.Minutes:D2}M {t.Seconds:D2}S";
        return $"{t.Seconds}S";
    }

    /// <summary>"02D", "05H 10M" or "59M 03S".</summary>
    public static string FormatTimeRemaining(TimeSpan timeSpan)
    {
        var t = timeSpan;
        if (t.Days >= 1) return $"{t.Days:D2}D";
        return t.Hours < 1 ? $"{t.Minutes:D2}M {t.Seconds:D2}S" : $"{t.Hours:D2}H {t.Minutes:D2}M";
    }

    static int DayNumber(DateTime date) => (int)(date.Ticks / TimeSpan.TicksPerDay);
}
