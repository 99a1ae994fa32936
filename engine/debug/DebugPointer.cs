namespace Engine;

/// <summary>What pointer and keys do to the widgets for developers, as they stood on the last picture.</summary>
static class DebugPointer
{
    static readonly TextEditor editor = new();
    static Vector2 last;
    static bool holdsSeen;

    /// <summary>What lies under the pointer, what it holds and what was pressed and let go in this frame; 0 for nothing.</summary>
    public static ulong Over, Held, Clicked;

    /// <summary>The text field that is written in.</summary>
    public static ulong Writing;

    /// <summary>The scroll area that was moved in this frame, and where to.</summary>
    public static ulong Scrolling;
    public static Vector2 ScrolledTo;

    /// <summary>Of the slider that is held, from 0 to 1.</summary>
    public static float Value;

    /// <summary>How far what is held was pulled in this frame.</summary>
    public static Vector2 Pulled;

    public static int Caret => editor.Caret;

    /// <summary>The pointer belongs to a widget here and not to the game.</summary>
    public static bool IsTaken { get; private set; }

    public static void Step(ReadOnlySpan<DebugNode> nodes)
    {
        Clicked = Scrolling = 0;
        Pulled = default;
        var pixel = new Vector2(Input.Pointer.X, Screen.Height - Input.Pointer.Y);
        var front = Input.HasPointer ? Front(nodes, pixel) : null;
        Over = front is { CanBePressed: true } ? front.Id : 0;
        if (Input.PointerWentDown) Press(front, pixel);
        if (Held != 0) Pull(nodes, pixel);
        if (Input.Wheel != 0 && front is not null) Turn(nodes, front);
        IsTaken = Held != 0 ? holdsSeen : front is { IsSeen: true };
        if (Input.PointerWentUp)
        {
            if (Held == Over) Clicked = Held;
            Held = 0;
        }
    }

    public static void Reset()
    {
        Over = Held = Clicked = Writing = Scrolling = 0;
        IsTaken = false;
    }

    /// <summary>What the field holds after the keys of this frame.</summary>
    public static string Write(string text)
    {
        if (editor.Text != text) editor.Set(text);
        foreach (var stroke in Input.Strokes)
        {
            if (stroke.Key is Key.Enter or Key.Escape)
            {
                Writing = 0;
                break;
            }
            editor.Take(stroke);
        }
        return editor.Text;
    }

    static DebugNode? Front(ReadOnlySpan<DebugNode> nodes, Vector2 pixel)
    {
        for (var i = nodes.Length - 1; i >= 0; i--)
        {
            var node = nodes[i];
            if ((node.CanBePressed || node.IsSeen) && node.Clip.Contains(pixel) && node.Area.Contains(Inside(node, pixel))) return node;
        }
        return null;
    }

    static void Press(DebugNode? front, Vector2 pixel)
    {
        Held = Over;
        holdsSeen = front is { IsSeen: true };
        last = pixel;
        Writing = 0;
        if (front is not { Kind: DebugKind.Field }) return;
        Writing = front.Id;
        editor.Set(front.Text.Text);
        editor.MoveTo(front.Text.IndexAt(Inside(front, pixel).X - front.TextArea.Left), selecting: false);
    }

    static void Pull(ReadOnlySpan<DebugNode> nodes, Vector2 pixel)
    {
        foreach (var node in nodes)
        {
            if (node.Id != Held) continue;
            var at = Inside(node, pixel);
            Pulled = at - Inside(node, last);
            last = pixel;
            Value = Math.Clamp((at.X - node.Inner.Left) / MathF.Max(1, node.Inner.Width), 0, 1);
            if (node.Kind == DebugKind.Scroll && Pulled != Vector2.Zero) Scroll(node, -Pulled);
            return;
        }
        Held = 0;
    }

    static void Turn(ReadOnlySpan<DebugNode> nodes, DebugNode front)
    {
        const float Notch = 60;
        var at = front;
        while (at.Kind != DebugKind.Scroll && at.Parent >= 0) at = nodes[at.Parent];
        if (at.Kind == DebugKind.Scroll) Scroll(at, new Vector2(0, -Input.Wheel * Notch));
    }

    static void Scroll(DebugNode node, Vector2 by)
    {
        Scrolling = node.Id;
        ScrolledTo = Vector2.Clamp(node.Scrolled + by, Vector2.Zero, Vector2.Max(Vector2.Zero, node.Content - node.Inner.Size));
    }

    static Vector2 Inside(DebugNode node, Vector2 pixel) =>
        Matrix3x2.Invert(node.ToPixels, out var back) ? Vector2.Transform(pixel, back) : new Vector2(float.NaN);
}
