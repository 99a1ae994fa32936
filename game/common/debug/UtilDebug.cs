using System.Text;

/// <summary>Coloured lines on the console, and circles in the world.</summary>
public static class UtilDebug
{
    public const string END_STATEMENT = "</color></b>";

    static readonly StringBuilder s_stringBuilder = new();
    static (LogKind Kind, bool Captures) m_PreviousStackTraceLogType;

    /// <param name="color">Hexadecimal, without a sign in front.</param>
    public static void Log(string tag, string log, string color, LogKind logType = LogKind.Info)
    {
        s_stringBuilder.Clear().Append("<b><color=#").Append(color).Append(">[").Append(tag).Append(']').Append(END_STATEMENT).Append(' ').Append(log);
        BeginStackTrace(logType);
        EngineLog.Info(s_stringBuilder.ToString());
        EndStackTrace();
    }

    /// <summary>These do nothing.</summary>
    public static void Log(string tag, string log) { }
    public static void Log(string tag, string log, Color color) { }

    /// <summary>Lines of this kind come without their stack until the end is called.</summary>
    public static void BeginStackTrace(LogKind logType)
    {
        m_PreviousStackTraceLogType = (logType, EngineLog.CapturesStack(logType));
        EngineLog.CaptureStack(logType, false);
    }

    public static void EndStackTrace() => EngineLog.CaptureStack(m_PreviousStackTraceLogType.Kind, m_PreviousStackTraceLogType.Captures);

    /// <summary>Starts at the top and turns to the right. Without a duration it is there for one frame.</summary>
    public static void DrawCircle(Vector3 pos, float radius, Color color, int segments, float duration)
    {
        if (segments is <= 0 or int.MaxValue) return;
        var line = new LineRenderer { StartWidth = 0.02f, EndWidth = 0.02f, StartColor = color, EndColor = color };
        for (var i = 0; i <= segments; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 360f / segments * Angles.ToRadians);
            line.Points.Add(pos + new Vector3(sin, cos, 0) * radius);
        }
        // An object that ends now would end before it is drawn.
        World.Destroy(SceneObject.Create("Circle", line), MathF.Max(duration, 0.001f));
    }
}
