/*
 * Keeps a time stamp in UtilPrefs and works out from it how long the player was away. Initialize
 * first measures the gap to the stamp and then starts a loop that renews it until Release cancels
 * the loop. Analytics calls SessionStart again when a long pause ends, and LOG.SESSION_START
 * reports the result.
 */
using System.Globalization;

/// <summary>How long the player was away before the present session. A heartbeat remembers when the game was last seen.</summary>
public static class AppSessionTerm
{
    const float SessionRecordingInterval = 30;
    const string Key = "LastSessionTime";

    static TimeSpan _sessionTerm;
    static CancellationTokenSource _ctr;

    public static TimeSpan SessionTerm => _sessionTerm;

    /// <summary>Now, as long as there was none.</summary>
    public static DateTime LastSessionTime
    {
        // A missing or unreadable stamp reads as the present, so a first start gives a time away
        // of about zero.
        get => long.TryParse(UtilPrefs.GetString(Key, ""), CultureInfo.InvariantCulture, out var milliseconds) ? DateTime.UnixEpoch.AddMilliseconds(milliseconds) : FixedDateTime.UtcNow;
        set => UtilPrefs.SetString(Key, new DateTimeOffset(value).ToUnixTimeMilliseconds().ToString(CultureInfo.InvariantCulture));
    }

    public static void Initialize()
    {
        SessionStart();
        SessionTermRecordStart();
    }

    public static void InitializeSessionTerm() => Initialize();

    public static void SessionStart()
    {
        // Must come before RecordSession, which overwrites the stamp that is subtracted here.
        _sessionTerm = FixedDateTime.UtcNow - LastSessionTime;
        RecordSession();
    }

    public static void SessionTermRecordStart()
    {
        // The token of this source is the loop's only way to end here, so Release has to find it
        // in the field.
        _ctr = new CancellationTokenSource();
        TaskDelayUtility.LoopAction(SessionRecordingInterval, RecordSession, ignoreTimeScale: true, _ctr.Token);
    }

    public static void RecordSession() => LastSessionTime = FixedDateTime.UtcNow;

    public static void Release()
    {
        _ctr?.Cancel();
        _ctr?.Dispose();
        _ctr = null;
    }
}
