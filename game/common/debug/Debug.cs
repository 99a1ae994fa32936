/*
 * Accepts calls for assertions, drawing and logging and does nothing with them, so code that makes
 * them compiles and runs without output. Break is the exception and stops in an attached debugger.
 * The calls themselves are still made, so their arguments are evaluated: a text is still put
 * together, and a method called inside an argument still runs.
 */
using System.Diagnostics;

/// <summary>What is written or drawn through this class stays silent; only Break reaches somebody.</summary>
public static class Debug
{
    /// <summary>Holds the program when a developer's debugger watches it.</summary>
    public static void Break()
    {
        // Without the check, Debugger.Break may ask the user to attach a debugger.
        if (Debugger.IsAttached) Debugger.Break();
    }

    /// <summary>
    /// Unlike Break, this doesn't stop even with a debugger attached.
    /// </summary>
    public static void DebugBreak() { }
    public static void ClearDeveloperConsole() { }

    /// <summary>
    /// A false condition has no effect, so the code after an assertion runs either way and can't
    /// take the condition as given.
    /// </summary>
    public static void Assert(bool condition) { }
    public static void Assert(bool condition, string message) { }
    public static void Assert(bool condition, object message) { }
    public static void Assert(bool condition, EngineObject context) { }
    public static void Assert(bool condition, string message, EngineObject context) { }
    public static void Assert(bool condition, object message, EngineObject context) { }
    public static void Assert(bool condition, string format, params object[] args) { }
    public static void AssertFormat(bool condition, string format, params object[] args) { }
    public static void AssertFormat(bool condition, EngineObject context, string format, params object[] args) { }

    /// <summary>
    /// Nothing is kept from these calls, so a duration has no effect either.
    /// </summary>
    public static void DrawLine(Vector3 start, Vector3 end) { }
    public static void DrawLine(Vector3 start, Vector3 end, Color color) { }
    public static void DrawLine(Vector3 start, Vector3 end, Color color, float duration) { }
    public static void DrawLine(Vector3 start, Vector3 end, Color color, float duration, bool depthTest) { }
    public static void DrawRay(Vector3 start, Vector3 direction) { }
    public static void DrawRay(Vector3 start, Vector3 direction, Color color) { }
    public static void DrawRay(Vector3 start, Vector3 direction, Color color, float duration) { }
    public static void DrawRay(Vector3 start, Vector3 direction, Color color, float duration, bool depthTest) { }

    public static void Log(object message) { }
    public static void Log(object message, EngineObject context) { }
    public static void LogWarning(object message) { }
    public static void LogWarning(object message, EngineObject context) { }
    public static void LogError(object message) { }
    public static void LogError(object message, EngineObject context) { }
    /// <summary>
    /// An exception passed here leaves no trace; Dbg.E and the E methods of LogEx do reach the
    /// console.
    /// </summary>
    public static void LogException(Exception exception) { }
    public static void LogException(Exception exception, EngineObject context) { }

    /// <summary>
    /// The format is never parsed, so a placeholder without an argument, which makes string.Format
    /// throw, goes unnoticed here.
    /// </summary>
    public static void LogFormat(string format, params object[] args) { }
    public static void LogFormat(EngineObject context, string format, params object[] args) { }
    public static void LogFormat(LogKind kind, string format, params object[] args) { }
    public static void LogFormat(LogKind kind, EngineObject context, string format, params object[] args) { }
    public static void LogWarningFormat(string format, params object[] args) { }
    public static void LogWarningFormat(EngineObject context, string format, params object[] args) { }
    public static void LogErrorFormat(string format, params object[] args) { }
    public static void LogErrorFormat(EngineObject context, string format, params object[] args) { }
}
