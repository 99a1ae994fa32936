using System.Runtime.InteropServices;

namespace Engine;

/// <summary>Buttons, texts and windows for developers, above everything else. Override <c>DrawDebug</c> of a component and ask for them there, in each frame anew.</summary>
/// <remarks>
/// They stand below each other from the upper left corner of the picture, in pixels times <see cref="Matrix"/>; y grows downwards here.
/// A group lasts to the end of its using block: <c>using (DebugGui.Row()) { DebugGui.Label("Speed"); ... }</c>. A widget is known by
/// its place in its group, and answers to the pointer from its second frame on. Widths and heights of 0 are what it needs.
/// </remarks>
public static partial class DebugGui
{
    static readonly List<DebugNode> nodes = [];
    static int count, group = -1;
    static Component? asked;

    /// <summary>From the units of the following widgets to pixels, both from the upper left corner down. Starts anew in each DrawDebug.</summary>
    public static Matrix3x2 Matrix { get; set; } = Matrix3x2.Identity;

    static ReadOnlySpan<DebugNode> Nodes => CollectionsMarshal.AsSpan(nodes)[..count];

    /// <summary>A part of the picture with widgets below each other. What doesn't fit is cut off.</summary>
    public static Scope Area(Rect place, DebugStyle? style = null)
    {
        var node = Open(DebugKind.Column, style ?? DebugStyle.None);
        node.Floats = true;
        node.Area = place;
        return default;
    }

    /// <summary>A part of the picture that can be pulled about by its title. Keep its place in a field.</summary>
    public static Scope Window(string title, ref Rect place, DebugStyle? style = null)
    {
        Area(place, style ?? DebugStyle.Window);
        var window = nodes[group];
        if (Add(DebugKind.Title, DebugStyle.Title, title).Id == DebugPointer.Held) place = window.Area = new Rect(place.Min + DebugPointer.Pulled, place.Size);
        return default;
    }

    /// <summary>Widgets below each other.</summary>
    public static Scope Column(DebugStyle? style = null, float width = 0, float height = 0)
    {
        Open(DebugKind.Column, style ?? DebugStyle.None, width, height);
        return default;
    }

    /// <summary>Widgets beside each other.</summary>
    public static Scope Row(DebugStyle? style = null, float width = 0, float height = 0)
    {
        Open(DebugKind.Row, style ?? DebugStyle.None, width, height);
        return default;
    }

    /// <summary>A column that is moved by wheel and pointer. Keep its position in a field. Without a height it takes the room that is left.</summary>
    public static Scope Scroll(ref Vector2 position, float width = 0, float height = 0, DebugStyle? style = null)
    {
        var node = Open(DebugKind.Scroll, style ?? DebugStyle.None, width, height);
        if (node.Id == DebugPointer.Scrolling) position = DebugPointer.ScrolledTo;
        node.Scrolled = position;
        node.Stretches = height == 0;
        return default;
    }

    /// <summary>Closes the group that was opened last, where no using block does it.</summary>
    public static void End()
    {
        if (group < 0 || nodes[group].Parent < 0) throw new InvalidOperationException("DebugGui.End was called without a group that is open.");
        Close();
    }

    public readonly struct Scope : IDisposable
    {
        public void Dispose() => End();
    }

    /// <summary>The middle of the widget with this text, as <see cref="Input.MovePointer"/> takes it; null when it can't be seen.</summary>
    public static Vector2? Find(string text)
    {
        foreach (var node in Nodes)
            if (node.Text.Text == text && node.Clip.Size is { X: > 0, Y: > 0 }) return new Vector2(node.Clip.Center.X, Screen.Height - node.Clip.Center.Y);
        return null;
    }

    internal static bool TakesPointer => DebugPointer.IsTaken;
    internal static bool IsWriting => DebugPointer.Writing != 0;

    internal static void Listen() => DebugPointer.Step(Nodes);

    internal static void Step()
    {
        count = 0;
        World.DrawDebug();
        DebugLayout.Arrange(Nodes);
    }

    internal static void Draw(DrawList to) => DebugPaint.Draw(to, Nodes);

    internal static void Reset()
    {
        count = 0;
        group = -1;
        DebugPointer.Reset();
    }

    /// <summary>All widgets of a component stand in a group of their own, so that they don't change when others come and go.</summary>
    internal static void Ask(Component component)
    {
        asked = component;
        Matrix = Matrix3x2.Identity;
        var screen = Open(DebugKind.Column, DebugStyle.None);
        screen.Area = new Rect(Vector2.Zero, Screen.Size);
        Lifecycle.Call(component, static c => c.DrawDebug());
        while (group >= 0) Close();
        asked = null;
    }

    static DebugNode Open(DebugKind kind, DebugStyle style, float width = 0, float height = 0)
    {
        var node = Add(kind, style, "", width, height);
        group = count - 1;
        return node;
    }

    static void Close()
    {
        nodes[group].End = count;
        group = nodes[group].Parent;
    }

    static DebugNode Add(DebugKind kind, DebugStyle style, string text, float width = 0, float height = 0)
    {
        if (asked is null) throw new InvalidOperationException("DebugGui was called outside of a component's DrawDebug: call it there.");
        if (count == nodes.Count) nodes.Add(new DebugNode());
        var node = nodes[count++];
        node.Kind = kind;
        node.Style = style;
        node.Text.Set(text, style);
        node.ToPixels = Matrix;
        node.Parent = group;
        node.End = count;
        node.Children = 0;
        node.Floats = node.Stretches = false;
        node.Wanted = new Vector2(width, height);
        node.Content = node.Scrolled = default;
        node.Id = group < 0 ? (ulong)asked.GetHashCode() << 32 : IdOf(nodes[group]);
        return node;
    }

    static ulong IdOf(DebugNode inside) => (inside.Id ^ (ulong)++inside.Children) * 0x100000001b3;
}
