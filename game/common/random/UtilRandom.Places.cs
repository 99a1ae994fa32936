public static partial class UtilRandom
{
    public static Vector2 onUnitCircle => At(Range(0, 6.2831855f));

    /// <summary>On the circle between two angles; 0 is up and 90 to the right.</summary>
    public static Vector2 GetOnUnitArc(float minDegree, float maxDegree) =>
        At(Range(minDegree * Angles.ToRadians, maxDegree * Angles.ToRadians));

    /// <summary>Anywhere around the origin, at a distance between the two.</summary>
    public static Vector3 GetOnUnitCircle(float minRadius, float maxRadius)
    {
        var direction = RandomSource.Global.InsideUnitCircle.Normalized();
        return (direction * Range(minRadius, maxRadius)).WithZ();
    }

    public static Vector2 insideUnitRect => new(Range(-0.5f, 0.5f), Range(-0.5f, 0.5f));

    /// <summary>Inside a rectangle that has its position in its middle.</summary>
    public static Vector2 GetInsideRect(Rect rect) => rect.Min + Inside(rect.Size);

    /// <summary>On one of the four sides of such a rectangle, each as likely as the others.</summary>
    public static Vector2 GetOnRect(Rect rect)
    {
        var (x, y) = (rect.Min.X, rect.Min.Y);
        var inside = Inside(rect.Size);
        return Range(0, 4) switch
        {
            0 => new Vector2(x + inside.X, y + rect.Height / 2),
            1 => new Vector2(x - rect.Width / 2, y + inside.Y),
            2 => new Vector2(x + inside.X, y - rect.Height / 2),
            _ => new Vector2(x + rect.Width / 2, y + inside.Y),
        };
    }

    static Vector2 Inside(Vector2 size) => new(Range(-size.X / 2, size.X / 2), Range(-size.Y / 2, size.Y / 2));

    static Vector2 At(float radians)
    {
        var (sin, cos) = MathF.SinCos(radians);
        return new Vector2(sin, cos);
    }
}
