/// <summary>Marks how long the very first session is: every ten seconds, and after ten minutes every minute of the first hour.</summary>
public static class AppSession
{
    static readonly ChronographCounter[] m_Counters = [new(10, 0, 600), new(60, 600, 3660)];

    /// <summary>Hears the seconds of each mark.</summary>
    public static Action<int> OnChronographCounted { get; set; }

    public static void OnUpdate()
    {
        if (!LogPrefs.IS_FIRST_SESSION)
        {
            App.OnApplicationUpdate -= OnUpdate;
            return;
        }
        var seconds = (int)Analytics.ScreentimeSinceAppStartup;
        foreach (var counter in m_Counters)
        {
            if (!counter.Count(seconds, out var mark)) continue;
            OnChronographCounted?.Invoke(mark);
            return;
        }
    }
}
