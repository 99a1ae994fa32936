namespace Engine;

/// <summary>Where something sits in a larger room: fractions from the left and from the bottom.</summary>
public readonly record struct Align(float X, float Y)
{
    public static Align TopLeft { get; } = new(0, 1);
    public static Align Top { get; } = new(0.5f, 1);
    public static Align TopRight { get; } = new(1, 1);
    public static Align Left { get; } = new(0, 0.5f);
    public static Align Center { get; } = new(0.5f, 0.5f);
    public static Align Right { get; } = new(1, 0.5f);
    public static Align BottomLeft { get; } = new(0, 0);
    public static Align Bottom { get; } = new(0.5f, 0);
    public static Align BottomRight { get; } = new(1, 0);
}
