namespace Engine;

public enum LogKind { Info, Warning, Error, Exception }

/// <summary>The console of the engine. Whoever wants the lines elsewhere listens to <see cref="Written"/>.</summary>
public static class EngineLog
{
    /// <summary>Kind, text and, for exceptions, the stack. Raised on the thread that wrote the line.</summary>
    public static event Action<LogKind, string, string?>? Written;

    /// <summary>Off, the lines still reach the listeners.</summary>
    public static bool ToConsole { get; set; } = true;

    static readonly bool[] capturesStack = [false, false, false, true];

    /// <summary>Whether lines of this kind also bring listeners the stack of whoever wrote them. For exceptions it is their own.</summary>
    public static bool CapturesStack(LogKind kind) => capturesStack[(int)kind];
    public static void CaptureStack(LogKind kind, bool on) => capturesStack[(int)kind] = on;

    public static void Info(string text) => Write(LogKind.Info, text);
    public static void Warning(string text) => Write(LogKind.Warning, text);
    public static void Error(string text) => Write(LogKind.Error, text);

    public static void Exception(Exception error, string where) =>
        Write(LogKind.Exception, $"{error.GetType().Name} in {where}: {error.Message}", error.StackTrace ?? "");

    static void Write(LogKind kind, string text, string? stack = null)
    {
        if (ToConsole)
        {
            var to = kind == LogKind.Info ? Console.Out : Console.Error;
            to.WriteLine(stack is null ? text : $"{text}\n{stack}");
        }
        if (Written is null) return;
        Written(kind, text, !CapturesStack(kind) ? null : stack ?? Environment.StackTrace);
    }
}
