using Newtonsoft.Json;

/// <summary>A place on a field.</summary>
public struct Position(float x, float y)
{
    // Engine numbers count as equal when they differ by less than this part of them.
    const float Tolerance = 0.000001f;

    public float x = x;
    public float y = y;

    /// <summary>Stands for no place at all.</summary>
    [JsonIgnore] public readonly bool IsZero => IsNearlyZero(x) && IsNearlyZero(y);

    public static implicit operator Vector3(Position position) => new(position.x, position.y, 0);

    public static implicit operator Position(Vector3 point) => new(point.X, point.Y);

    static bool IsNearlyZero(float number) => Math.Abs(number) < Math.Max(Tolerance * Math.Abs(number), 8 * float.Epsilon);
}
