namespace KOL.Vantor.Table;

/// <summary>What the tables have to say. Nobody listens in the game; the tools install a logger.</summary>
public static class DebugShared
{
    public static IKolLogger kolLogger;

    public static void LogError(string message)
    {
        if (message is not null) kolLogger?.LogError(message);
    }

    public static void LogWarning(string message)
    {
        if (message is not null) kolLogger?.LogWarning(message);
    }

    public static void LogWarning(Exception exception) => LogWarning(exception?.Message);

    public static void LogFormat(string format, string message)
    {
        if (message is not null) kolLogger?.LogFormat(format, message);
    }

    /// <summary>Chatter, which is never kept.</summary>
    public static void Log(string message) { }
}
