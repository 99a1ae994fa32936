namespace Engine;

/// <summary>Pointer and keys as they are in this frame, whatever the widgets make of them.</summary>
/// <remarks>
/// The window, or a test, tells what happened between two frames; the next frame sees it. Touch and mouse are one pointer.
/// A press and its release always fall into two frames, so that neither is missed.
/// </remarks>
public static class Input
{
    enum What : byte { Move, Press, Release, Wheel, KeyDown, KeyUp, Text }

    readonly record struct Report(What What, Vector2 At = default, Key Key = default, string? Text = null);

    static readonly Queue<Report> reports = new();
    static readonly HashSet<Key> down = [];
    static readonly HashSet<Key> pressed = [];
    static readonly List<Stroke> strokes = [];
    static readonly HashSet<Key> wentDown = [];

    /// <summary>Pixels from the lower left corner of the picture.</summary>
    public static Vector2 Pointer { get; private set; }

    /// <summary>Whether anybody has ever pointed at anything.</summary>
    public static bool HasPointer { get; private set; }

    public static bool PointerIsDown { get; private set; }
    public static bool PointerWentDown { get; private set; }
    public static bool PointerWentUp { get; private set; }

    /// <summary>Notches that the wheel turned in this frame; up is positive.</summary>
    public static float Wheel { get; private set; }

    /// <summary>What was typed in this frame.</summary>
    public static string Typed { get; private set; } = "";

    /// <summary>Keys and typed texts of this frame in their order, for whoever writes.</summary>
    public static IReadOnlyList<Stroke> Strokes => strokes;

    public static bool IsDown(Key key) => down.Contains(key);

    /// <summary>Went down in this frame; holding it longer counts once.</summary>
    public static bool WentDown(Key key) => wentDown.Contains(key);

    /// <summary>Went down in this frame, or repeats because it is held.</summary>
    public static bool WasPressed(Key key) => pressed.Contains(key);

    /// <summary>The direction keys without smoothing: -1, 0 or 1 on each axis.</summary>
    public static Vector2 Axes => new(Axis(Key.Left, Key.A, Key.Right, Key.D), Axis(Key.Down, Key.S, Key.Up, Key.W));

    public static void MovePointer(Vector2 to) => reports.Enqueue(new Report(What.Move, to));
    public static void PressPointer() => reports.Enqueue(new Report(What.Press));
    public static void ReleasePointer() => reports.Enqueue(new Report(What.Release));
    public static void TurnWheel(float notches) => reports.Enqueue(new Report(What.Wheel, new Vector2(0, notches)));
    public static void PressKey(Key key) => reports.Enqueue(new Report(What.KeyDown, Key: key));
    public static void ReleaseKey(Key key) => reports.Enqueue(new Report(What.KeyUp, Key: key));
    public static void Type(string text) => reports.Enqueue(new Report(What.Text, Text: text));

    internal static void Step()
    {
        PointerWentDown = PointerWentUp = false;
        Wheel = 0;
        Typed = "";
        pressed.Clear();
        strokes.Clear();
        wentDown.Clear();
        while (reports.TryPeek(out var next) && Fits(next)) Take(reports.Dequeue());
    }

    internal static void Reset()
    {
        reports.Clear();
        down.Clear();
        PointerIsDown = HasPointer = false;
        Pointer = default;
        Step();
    }

    // What follows a press or release of the same kind waits for the next frame, in order.
    static bool Fits(in Report next) => next.What switch
    {
        // What was written before a press is meant for whoever writes until then.
        What.Press => !PointerWentDown && !PointerWentUp && strokes.Count == 0,
        What.Release => !PointerWentDown && !PointerWentUp,
        What.Move => !PointerWentDown && !PointerWentUp,
        // Control or Shift may be let go before the key that they were held for.
        What.KeyUp => pressed.Count == 0,
        _ => true,
    };

    static void Take(in Report report)
    {
        HasPointer |= report.What is What.Move or What.Press;
        switch (report.What)
        {
            case What.Move:
                Pointer = report.At;
                break;
            case What.Press when !PointerIsDown:
                PointerIsDown = PointerWentDown = true;
                break;
            case What.Release when PointerIsDown:
                PointerIsDown = false;
                PointerWentUp = true;
                break;
            case What.Wheel:
                Wheel += report.At.Y;
                break;
            case What.KeyDown:
                if (down.Add(report.Key)) wentDown.Add(report.Key);
                pressed.Add(report.Key);
                AddStroke(report.Key, "");
                break;
            case What.KeyUp:
                down.Remove(report.Key);
                break;
            case What.Text:
                Typed += report.Text;
                AddStroke(Key.None, report.Text!);
                break;
        }
    }

    static void AddStroke(Key key, string text) => strokes.Add(new Stroke(key, text, IsDown(Key.Shift), IsDown(Key.Control)));

    static float Axis(Key less, Key alsoLess, Key more, Key alsoMore) =>
        (IsDown(more) || IsDown(alsoMore) ? 1 : 0) - (IsDown(less) || IsDown(alsoLess) ? 1 : 0);
}
