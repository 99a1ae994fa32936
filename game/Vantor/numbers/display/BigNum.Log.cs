/*
 * Writes BigNum messages to the engine's log under a common prefix. Calls are compiled in only
 * where DEBUG is defined; elsewhere their arguments aren't evaluated either, so they mustn't have
 * effects that the program needs.
 */
using System.Diagnostics;

namespace Vantor;

public partial struct BigNum
{
    public const string LOG_PREFIX = "[Vantor BigNum]";

    [Conditional("DEBUG")]
    public static void LogE(string text, params object[] args) => EngineLog.Error(Prefixed(text, args));

    [Conditional("DEBUG")]
    public static void LogI(string text, params object[] args) => EngineLog.Info(Prefixed(text, args));

    [Conditional("DEBUG")]
    public static void LogW(string text, params object[] args) => EngineLog.Warning(Prefixed(text, args));

    /// <summary>
    /// Formats only when there are arguments, so plain text may contain braces.
    /// </summary>
    static string Prefixed(string text, object[] args) => $"{LOG_PREFIX} {(args.Length > 0 ? string.Format(text, args) : text)}";
}
