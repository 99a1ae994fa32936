namespace Vantor;

public static partial class Util
{
    public static float SqrDistance(Vector3 a, Vector3 b) => Vector3.DistanceSquared(a, b);

    public static Vector2 Direction(Vector2 from, Vector2 to) => (to - from).Normalized();

    public static Vector3 Direction(Vector3 from, Vector3 to) => (to - from).Normalized();

    /// <summary>What a bounce adds to a velocity; e is 0 for a dead stop and 1 for a full bounce.</summary>
    public static Vector2 Deflect(Vector2 direction, Vector2 normal, float e) => -(1 + e) * Vector2.Dot(direction, normal) * normal;

    public static Vector3 Deflect(Vector3 direction, Vector3 normal, float e) => -(1 + e) * Vector3.Dot(direction, normal) * normal;

    /// <summary>A point of the curve from a to c that b pulls towards itself. It stays between the ends.</summary>
    public static Vector2 Bezier(Vector2 a, Vector2 b, Vector2 c, float t)
    {
        t = Math.Clamp(t, 0, 1);
        var m = a + (b - a) * t;
        var n = b + (c - b) * t;
        return m + (n - m) * t;
    }

    /// <summary>Turns the object so that its upper side points there.</summary>
    public static void LookAt(Component component, Vector3 lookPosition)
    {
        var to = lookPosition - component.Transform.Position;
        component.Transform.Rotation = MathF.Atan2(to.Y, to.X) * Angles.ToDegrees - 90;
    }

    /// <summary>Mirrors the object when the point lies to its left.</summary>
    public static void LookAt2D(Transform transform, Vector3 lookPosition) => Flip(transform, lookPosition.X < transform.Position.X);

    public static void Flip(Transform flipTransform, bool flip)
    {
        if (flipTransform != null) flipTransform.LocalScale = FlipX(flipTransform.LocalScale, flip);
    }

    public static Vector3 FlipX(Vector3 scale, bool flip) => scale with { X = flip ? -MathF.Abs(scale.X) : MathF.Abs(scale.X) };

    /// <summary>From edge to edge on the map; below 0 when they overlap.</summary>
    public static float Distance(IRadialObject lhs, IRadialObject rhs) =>
        Vector2.Distance(lhs.Position.XY(), rhs.Position.XY()) - lhs.Radius - rhs.Radius;

    public static bool InDistance(IRadialObject lhs, IRadialObject rhs, float distance) => distance >= Distance(lhs, rhs);
}
