/*
 * Returns copies of a vector with one coordinate shifted, replaced or zeroed, and measures the
 * radius of a collider.
 */
namespace Vantor;

public static class Vector3Extensions
{
    public static Vector3 AddX(this Vector3 vector, float x) => vector with { X = vector.X + x };

    public static Vector3 AddY(this Vector3 vector, float y) => vector with { Y = vector.Y + y };

    public static Vector3 AddZ(this Vector3 vector, float z) => vector with { Z = vector.Z + z };

    public static Vector3 SetX(this Vector3 vector, float x) => vector with { X = x };

    public static Vector3 SetY(this Vector3 vector, float y) => vector with { Y = y };

    public static Vector3 SetZ(this Vector3 vector, float z) => vector with { Z = z };

    /// <summary>
    /// Z is dropped before the length is taken, so (3, 4, 12) becomes (0.6, 0.8, 0).
    /// </summary>
    public static Vector3 NormalizeXY(this Vector3 vector) => vector.ToXY().Normalized();

    public static Vector3 ToXY(this Vector3 vector) => vector with { Z = 0 };

    public static Vector3 ToXZ(this Vector3 vector) => vector with { Y = 0 };

    /// <summary>How far a collider reaches around its object.</summary>
    public static float Radius(this Collider col)
    {
        if (col == null) return 0;
        // Only the X scale counts. A collider that isn't a circle uses half its width: a width of
        // 4 at scale 2 gives 4.
        return col.Transform.WorldScale.X * (col is CircleCollider circle ? circle.Radius : col.Bounds.Width * 0.5f);
    }
}
