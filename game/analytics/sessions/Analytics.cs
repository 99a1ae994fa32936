/// <summary>Tells sessions apart: whoever comes back after five minutes begins a new one.</summary>
public static class Analytics
{
    /// <summary>
    /// Both limits are in seconds, and both must be exceeded: at exactly 300 seconds away the old
    /// session goes on.
    /// </summary>
    const float k_SessionTimeUpdateInterval = 5;
    const float k_SessionTimeout = 300;

    static readonly Chronograph Chronograph = new();

    static double s_SessionTimeUpdateTimestamp;
    static bool s_IsPauseState;
    static double s_AppPauseTimestamp;

    /// <summary>
    /// BeginSession restarts the clock, so both readings count from the start of the present
    /// session once the player has come back from a long absence.
    /// </summary>
    public static float RealtimeSinceAppStartup => Chronograph.Realtime;
    public static float ScreentimeSinceAppStartup => Chronograph.Screentime;

    public static void Initialize()
    {
        App.OnApplicationPaused += OnApplicationPaused;
        App.OnApplicationUpdate += OnApplicationUpdate;
        Chronograph.Start();
        AppSessionTerm.Initialize();
    }

    public static void Release()
    {
        App.OnApplicationPaused -= OnApplicationPaused;
        App.OnApplicationUpdate -= OnApplicationUpdate;
        Chronograph.Stop();
    }

    public static void OnApplicationUpdate()
    {
        // Keeps the setting from being written at each update; at most the last few seconds of
        // screen time are missing from it if the game ends suddenly.
        if (Time.UnscaledNow - s_SessionTimeUpdateTimestamp <= k_SessionTimeUpdateInterval) return;
        s_SessionTimeUpdateTimestamp = Time.UnscaledNow;
        LogPrefs.UpdateAppSessionTime(Chronograph.Screentime);
    }

    public static void OnApplicationPaused(bool pause)
    {
        // Comes before the check for a repeated message, which does no harm, because stopping a
        // stopped stopwatch or starting a running one changes nothing.
        Chronograph.Pause(pause);
        if (pause == s_IsPauseState) return;
        s_IsPauseState = pause;
        if (pause) s_AppPauseTimestamp = Time.Real;
        else if (Time.Real - s_AppPauseTimestamp > k_SessionTimeout) BeginSession();
    }

    /// <summary>
    /// The count and the time away are renewed before the event, so its listeners read those of the
    /// new session. The clock and the saved seconds are reset only after it.
    /// </summary>
    static void BeginSession()
    {
        LogPrefs.UpdateAppSession();
        AppSessionTerm.SessionStart();
        // Whoever hears it still reads how long the old session was.
        EventManager.LogEvent.Send(EventName.App.OnNewSessionFromBackground);
        Chronograph.Restart();
        LogPrefs.UpdateAppSessionTime(0);
    }
}
