namespace JPS_B;

/// <summary>A cell. x grows to the east, y to the south.</summary>
public record struct JPSCoord(int _x, int _y)
{
    const float Diagonal = 1.4142135f;

    public static JPSCoord Empty => new(-1, -1);

    public readonly bool IsEmpty() => this == Empty;

    public readonly JPSCoord Add(JPSCoord other) => new(_x + other._x, _y + other._y);

    /// <summary>The length of the shortest way over an empty grid.</summary>
    public readonly float DistanceSqrt(JPSCoord other)
    {
        var (dx, dy) = (Math.Abs(_x - other._x), Math.Abs(_y - other._y));
        return Math.Min(dx, dy) * Diagonal + Math.Abs(dx - dy);
    }
}
