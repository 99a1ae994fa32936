namespace KOL.Base;

/// <summary>The game service's clock: the machine's time, moved by what the server told. The two offsets are independent.</summary>
public static class TimeUtility
{
    public static long CurrentTimestampOffsetInMillis { get; set; }

    public static TimeSpan CurrentTimeSpanOffset { get; set; }

    public static long CurrentTimestampInMillis => DateTime.UtcNow.ToUnixTimestampMS() + CurrentTimestampOffsetInMillis;

    public static DateTime Now() => DateTime.UtcNow + CurrentTimeSpanOffset;
}
