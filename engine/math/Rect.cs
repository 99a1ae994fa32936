/*
 * Stores a rectangle as its lower left corner and size, and computes the other edges from them.
 * Contains counts the edges in, while Overlaps doesn't: two rectangles that merely share an edge
 * don't overlap.
 */
namespace Engine;

/// <summary>An upright rectangle; y grows upwards.</summary>
public readonly record struct Rect(Vector2 Min, Vector2 Size)
{
    public Rect(float x, float y, float width, float height) : this(new Vector2(x, y), new Vector2(width, height)) { }

    public static Rect Between(Vector2 min, Vector2 max) => new(min, max - min);

    public Vector2 Max => Min + Size;
    public Vector2 Center => Min + Size * 0.5f;
    public float Left => Min.X;
    public float Bottom => Min.Y;
    public float Right => Min.X + Size.X;
    public float Top => Min.Y + Size.Y;
    public float Width => Size.X;
    public float Height => Size.Y;

    public bool Contains(Vector2 point) => point.X >= Left && point.X <= Right && point.Y >= Bottom && point.Y <= Top;

    public bool Overlaps(in Rect other) => Left < other.Right && Right > other.Left && Bottom < other.Top && Top > other.Bottom;

    /// <summary>What both cover; of size 0 when they don't meet.</summary>
    public Rect Intersect(in Rect other)
    {
        var min = Vector2.Max(Min, other.Min);
        // The outer Max keeps the size from going negative: spans 0 to 1 and 3 to 4 give 3 for
        // both ends.
        return Between(min, Vector2.Max(min, Vector2.Min(Max, other.Max)));
    }

    public Rect Union(in Rect other) => Between(Vector2.Min(Min, other.Min), Vector2.Max(Max, other.Max));

    public Rect Grown(float by) => new(Min - new Vector2(by), Size + new Vector2(by * 2));

    /// <summary>The upright rectangle around this one after the change.</summary>
    public Rect Transformed(in Matrix3x2 m)
    {
        var center = Vector2.Transform(Center, m);
        var half = Size * 0.5f;
        // Absolute values keep the contributions of both sides from cancelling out. A quarter turn
        // of a 4 by 2 rectangle has half (2, 1) and reach (1, 2).
        var reach = new Vector2(
            MathF.Abs(m.M11) * half.X + MathF.Abs(m.M21) * half.Y,
            MathF.Abs(m.M12) * half.X + MathF.Abs(m.M22) * half.Y);
        return Between(center - reach, center + reach);
    }
}
