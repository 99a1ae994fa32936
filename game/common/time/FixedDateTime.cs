/// <summary>The game clock: the server's time, carried on by the time that passes here. Every date rule reads it.</summary>
public static class FixedDateTime
{
    public static readonly DateTime Epoch = DateTime.UnixEpoch;

    static long s_Timestamp;
    static double s_RealtimeAtTimestampSetup;

    public static long EpochTicks => Epoch.Ticks;

    /// <summary>The server's latest timestamp in Unix milliseconds; -1 until there is one.</summary>
    public static long RawTimestamp { get; set; } = -1;

    /// <summary>Sets the clock to a time of the server, in Unix milliseconds.</summary>
    public static long Timestamp
    {
        set
        {
            RawTimestamp = value;
            s_Timestamp = value - EpochTicks;
            s_RealtimeAtTimestampSetup = RealMilliseconds;
        }
    }

    public static double Realtime => s_Timestamp + EpochTicks;

    public static double RealtimeSinceTimestampSetup => RealMilliseconds - s_RealtimeAtTimestampSetup;

    /// <summary>Fails before the clock has been set; <see cref="RawTimestamp"/> tells.</summary>
    public static DateTime UtcNow => Epoch.AddWholeMilliseconds(Realtime + RealtimeSinceTimestampSetup) + Offset;

    /// <summary>The machine's own clock, moved by the same offset.</summary>
    public static DateTime Now => DateTime.Now + Offset;

    /// <summary>Moves the clock for tests of what comes tomorrow.</summary>
    public static TimeSpan Offset { get; set; }

    public static void AddOffset(TimeSpan span) => Offset += span;

    public static void ResetOffset() => Offset = TimeSpan.Zero;

    // The machine's sleep counts, or the clock would lag after it.
    static double RealMilliseconds => Time.Real * 1000;
}
