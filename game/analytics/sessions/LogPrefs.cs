/// <summary>What is remembered about sessions, on this device.</summary>
/// <remarks>First-time stamps are kept under their own bare texts, so no other setting may be called like one.</remarks>
public static class LogPrefs
{
    const int LoggedSessions = 10;

    public static readonly BoolPrefs didFirstTouchDone = new("ini.didFirstTouchDone", false);
    public static readonly BoolPrefs isPossibleBotInit = new("ini.isPossibleBotInit", false);
    /// <summary>0 undecided, 1 a human, 2 perhaps a bot.</summary>
    public static readonly IntPrefs isPossibleBotType = new("ini.isPossibleBotType", 0);
    public static readonly IntPrefs appSessionCount = new("ini.appSessionCount", 0);
    /// <summary>How long the present session has been on the screen; at the start that of the one before.</summary>
    public static readonly FloatPrefs sessionSeconds = new("ini.sessionSeconds", 0);

    public static int SESSION_COUNT => appSessionCount;
    public static bool IS_FIRST_SESSION => SESSION_COUNT == 1;
    public static bool IS_SESSION_START_LOGABLE => SESSION_COUNT <= LoggedSessions;

    /// <summary>A session that doesn't know how many there were isn't counted, or the count would begin anew.</summary>
    public static void UpdateAppSession()
    {
        if (Preferences.AreKnown) appSessionCount.Value++;
    }

    public static void UpdateAppSessionTime(float seconds) => sessionSeconds.Value = seconds;
}
