namespace Engine;

public static class Vectors
{
    /// <summary>Of length 1, or zero when the vector is too short to have a direction.</summary>
    public static Vector3 Normalized(this Vector3 v)
    {
        var length = v.Length();
        return length <= 1e-5f ? Vector3.Zero : v / length;
    }

    public static Vector2 Normalized(this Vector2 v)
    {
        var length = v.Length();
        return length <= 1e-5f ? Vector2.Zero : v / length;
    }

    public static Vector2 XY(this Vector3 v) => new(v.X, v.Y);

    public static Vector3 WithZ(this Vector2 v, float z = 0) => new(v, z);

    /// <summary>Turns from one direction to the other while the length changes evenly. Opposite or missing directions go straight.</summary>
    public static Vector3 Slerp(Vector3 from, Vector3 to, float part)
    {
        var (a, b) = (from.Normalized(), to.Normalized());
        var angle = MathF.Acos(Math.Clamp(Vector3.Dot(a, b), -1, 1));
        var sin = MathF.Sin(angle);
        if (sin < 1e-4f || a == Vector3.Zero || b == Vector3.Zero) return Vector3.Lerp(from, to, part);
        var direction = (a * MathF.Sin((1 - part) * angle) + b * MathF.Sin(part * angle)) / sin;
        return direction * (from.Length() + (to.Length() - from.Length()) * part);
    }
}
