namespace Engine;

/// <summary>How a widget for developers looks. Take one of the usual styles and change a copy: <c>DebugStyle.Label with { Bold = true }</c>.</summary>
public sealed record DebugStyle
{
    public float TextSize { get; set; } = 18;
    public bool Bold { get; set; }
    public Color TextColor { get; set; } = Color.White;
    public Align Align { get; set; } = Align.Left;

    /// <summary>Clear draws nothing and leaves the pointer to the game.</summary>
    public Color Fill { get; set; } = Color.Clear;

    /// <summary>Between the edge and what is inside.</summary>
    public float Padding { get; set; }

    /// <summary>Invisible, of any size.</summary>
    public static DebugStyle None { get; } = new();
    public static DebugStyle Label { get; } = new() { Padding = 2 };
    public static DebugStyle Box { get; } = new() { Padding = 6, Fill = new Color(1, 1, 1, 0.1f) };
    public static DebugStyle Button { get; } = new() { Padding = 6, Align = Align.Center, Fill = Color.Hex("#4a5a70") };
    public static DebugStyle Toggle { get; } = new() { Padding = 4 };
    public static DebugStyle Field { get; } = new() { Padding = 6, Fill = Color.Hex("#10151c") };
    public static DebugStyle Slider { get; } = new() { Padding = 4, Fill = Color.Hex("#10151c") };
    public static DebugStyle Window { get; } = new() { Padding = 8, Fill = new Color(0.12f, 0.15f, 0.2f, 0.92f) };
    public static DebugStyle Title { get; } = new() { Padding = 4, Bold = true, Align = Align.Center, Fill = Color.Hex("#2d3a4d") };
}
