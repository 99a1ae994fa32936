public static partial class LOG
{
    // Up to how many minutes each class of times goes.
    static readonly int[] minutes = [1, 5, 10, 30, 60, 360, 720];

    public static void SESSION_START() => SESSION_START(LogPrefs.SESSION_COUNT, (float)AppSessionTerm.SessionTerm.TotalSeconds, LogPrefs.sessionSeconds);

    /// <param name="SESSION_TERM">How many seconds the player was away.</param>
    /// <param name="LAST_SESSION_TIME">How many seconds the session before took.</param>
    public static void SESSION_START(int SESSION_COUNT, float SESSION_TERM, float LAST_SESSION_TIME) => Event()
        .ParameterToString_00(nameof(SESSION_COUNT), SESSION_COUNT)
        .ParameterCommonValues()
        .Parameter(nameof(SESSION_TERM), ClassOf(SESSION_TERM))
        .Parameter(nameof(LAST_SESSION_TIME), ClassOf(LAST_SESSION_TIME))
        .Send();

    /// <summary>"01" for less than a minute, up to "08" for twelve hours and more.</summary>
    internal static string ClassOf(float seconds) => STRING_00(1 + minutes.Count(limit => (int)(seconds / 60) >= limit));
}
