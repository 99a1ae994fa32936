namespace qo;

/// <summary>Writes lines into the log files of the session, as far as the level lets them through.</summary>
public static class Log
{
    public enum LogLevel
    {
        None = 0,
        Exception = 1,
        Error = 2,
        Warning = 3,
        Info = 4,
    }

    public static LogLevel CurrentLogLevel { get; private set; } = LogLevel.Info;

    static Log()
    {
        _ = LogManager.Instance;
        CurrentLogLevel = KGameServiceSetting.Instance.LogLevel;
    }

    public static void L(string message) => Write(LogLevel.Info, LogKind.Info, message);
    public static void W(string message) => Write(LogLevel.Warning, LogKind.Warning, message);
    public static void E(string message) => Write(LogLevel.Error, LogKind.Error, message);
    public static void LW(string message) => W(message);
    public static void LE(string message) => E(message);

    public static void EX(Exception exception) => Write(LogLevel.Exception, LogKind.Exception, exception.Message + exception.StackTrace);

    public static void L(string format, params object[] args) => Write(LogLevel.Info, LogKind.Info, "L", format, args);
    public static void W(string format, params object[] args) => Write(LogLevel.Warning, LogKind.Warning, "W", format, args);
    public static void E(string format, params object[] args) => Write(LogLevel.Error, LogKind.Error, "E", format, args);
    public static void LW(string format, params object[] args) => W(format, args);
    public static void LE(string format, params object[] args) => E(format, args);

    public static LogLevel GetLogLevel() => CurrentLogLevel;

    public static void SetLogLevel(LogLevel level)
    {
        CurrentLogLevel = level;
        CaptureStacks(level);
    }

    /// <summary>What is logged at this level also says where it came from.</summary>
    internal static void CaptureStacks(LogLevel level)
    {
        EngineLog.CaptureStack(LogKind.Info, level >= LogLevel.Info);
        EngineLog.CaptureStack(LogKind.Warning, level >= LogLevel.Warning);
        EngineLog.CaptureStack(LogKind.Error, level >= LogLevel.Error);
        EngineLog.CaptureStack(LogKind.Exception, level >= LogLevel.Exception);
    }

    static void Write(LogLevel needed, LogKind kind, string message)
    {
        if (CurrentLogLevel >= needed) LogManager.AppendLog(kind, message);
    }

    static void Write(LogLevel needed, LogKind kind, string operation, string format, object[] args)
    {
        if (CurrentLogLevel < needed) return;
        if (args is { Length: > 0 }) LogManager.AppendLogFormat(kind, format, args);
        else LogManager.AppendLog(LogKind.Error, $"DO NOT USE Log.{operation}(format, args) without arguments. Use Log.{operation}(message) instead.");
    }
}
