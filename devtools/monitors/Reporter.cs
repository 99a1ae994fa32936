/*
 * Keeps the latest log lines in a queue and draws them in a window, or as a small button with the
 * count of troubles while closed. While the component is enabled, Take gets each line from
 * EngineLog.Written and puts it in the queue, and DrawDebug reads the same queue. The lock on the
 * queue keeps writers and the drawing apart.
 */
namespace Devtools;

/// <summary>The log inside the game. The boot menu switches it on.</summary>
public class Reporter : Component
{
    const int Most = 300;

    /// <summary>
    /// Indexed by the number of the LogKind in DrawLines, so the order here must follow that of
    /// LogKind.
    /// </summary>
    static readonly DebugStyle[] styles =
    [
        DebugStyle.Label with { TextSize = 15 },
        DebugStyle.Label with { TextSize = 15, TextColor = Color.Hex("#ffd166") },
        DebugStyle.Label with { TextSize = 15, TextColor = Color.Hex("#ff8a80") },
        DebugStyle.Label with { TextSize = 15, TextColor = Color.Hex("#ff8a80") },
    ];

    readonly Queue<(LogKind Kind, string Text)> lines = [];
    Rect place = new(20, 420, 760, 280);
    Vector2 scrolled;
    bool onlyTrouble;
    int troubles;

    public bool IsOpen { get; set; }

    // Lines come from all threads.
    protected override void WhenEnabled() => EngineLog.Written += Take;
    protected override void WhenDisabled() => EngineLog.Written -= Take;

    protected override void DrawDebug()
    {
        if (!IsOpen)
        {
            using (DebugGui.Area(new Rect(10, Screen.Height - 42, 120, 32)))
                IsOpen = DebugGui.Button(troubles > 0 ? $"Log ({troubles})" : "Log");
            return;
        }
        using (DebugGui.Window("Log", ref place))
        {
            using (DebugGui.Row())
            {
                onlyTrouble = DebugGui.Toggle("Only warnings and errors", onlyTrouble);
                DebugGui.Stretch();
                if (DebugGui.Button("Clear")) Clear();
                if (DebugGui.Button("Close")) IsOpen = false;
            }
            using (DebugGui.Scroll(ref scrolled)) DrawLines();
        }
    }

    /// <summary>The latest first.</summary>
    void DrawLines()
    {
        lock (lines)
            foreach (var (kind, text) in lines.Reverse())
                if (!onlyTrouble || kind != LogKind.Info) DebugGui.Label(text, styles[(int)kind]);
    }

    void Clear()
    {
        lock (lines) lines.Clear();
        troubles = 0;
    }

    void Take(LogKind kind, string text, string stack)
    {
        lock (lines)
        {
            lines.Enqueue((kind, text));
            // Runs after the line is added, so the 301st pushes out the oldest. The count of
            // troubles isn't lowered then: it covers what came since the last Clear, not what is
            // still listed.
            if (lines.Count > Most) lines.Dequeue();
            if (kind != LogKind.Info) troubles++;
        }
    }
}
