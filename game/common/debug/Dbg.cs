using System.Diagnostics;
using System.Text;

/// <summary>Lines on the console.</summary>
public static class Dbg
{
    /// <summary>"[header][a][b]".</summary>
    public static string Prefix(string header, params string[] args)
    {
        var text = new StringBuilder().Append('[').Append(header).Append(']');
        foreach (var arg in args) text.Append('[').Append(arg).Append(']');
        return text.ToString();
    }

    public static void I(string str, params object[] args) => EngineLog.Info(Line(str, args));
    public static void L(string str, params object[] args) => EngineLog.Info(Line(str, args));
    public static void W(string str, params object[] args) => EngineLog.Warning(Line(str, args));
    public static void E(string str, params object[] args) => EngineLog.Error(Line(str, args));
    public static void I(Func<string> makeStr) => EngineLog.Info(makeStr());

    /// <summary>Does nothing.</summary>
    public static void A(bool val, string str = null, params object[] args) { }

    /// <summary>The callers from this frame on, at most so many; 0 for all.</summary>
    public static string GetCallStackInfo(int frame, int count)
    {
        var stack = new StackTrace(fNeedFileInfo: true);
        var end = count == 0 ? stack.FrameCount : Math.Min(frame + count, stack.FrameCount);
        var text = new StringBuilder(512);
        // Index 0 of the trace is this method itself. With frame 0 and count 3, the indexes 1 and
        // 2 are written.
        for (var i = frame + 1; i < end; i++)
        {
            var at = stack.GetFrame(i);
            // Without debug symbols the file name is null and the line number 0, which prints as
            // "(at :0)".
            text.Append($"{at.GetMethod()} (at {at.GetFileName()}:{at.GetFileLineNumber()})\n");
        }
        return text.ToString();
    }

    /// <summary>Without arguments a text may hold braces.</summary>
    internal static string Line(string str, object[] args) => args is { Length: > 0 } ? string.Format(str, args) : str;
}
