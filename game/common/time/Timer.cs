/// <summary>Countdowns by name, on the game clock: neither a pause nor the speed of a battle holds them.</summary>
public static class Timer
{
    const int UsualFrames = 10;

    static readonly Dictionary<string, TimerData> s_TimeDatas = [];

    public static TimerData Create(string tid, TimeSpan timespan) => Create(tid, timespan.TotalSeconds);
    public static TimerData Create(string tid, double duration) => Begin(tid, FixedDateTime.UtcNow, duration, UsualFrames);

    public static TimerData Begin(string tid, DateTime current, TimeSpan timespan, int updateFrame) =>
        Begin(tid, current, timespan.TotalSeconds, updateFrame);

    /// <summary>Sets up a countdown that began then. It runs once built; one that had this name ends.</summary>
    public static TimerData Begin(string tid, DateTime current, double duration, int updateFrame)
    {
        var timer = Fetch(tid) ?? (s_TimeDatas[tid] = new TimerData { Identifier = tid });
        timer.current = current;
        timer.duration = duration;
        timer.refreshFrame = updateFrame;
        timer.Dispose();
        timer.onKill = Kill;
        return timer;
    }

    public static TimerData Fetch(string tid) => s_TimeDatas.GetValueOrDefault(tid);

    public static bool Contains(string tid) => s_TimeDatas.ContainsKey(tid);

    public static void End(string tid)
    {
        if (Fetch(tid) is { } timer) Kill(timer);
    }

    public static void Kill(TimerData timerData)
    {
        s_TimeDatas.Remove(timerData.Identifier);
        timerData.Dispose();
    }
}
