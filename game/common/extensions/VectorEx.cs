public static class VectorEx
{
    /// <summary>Degrees from the position to the target, less the offset; 0 is to the right.</summary>
    public static float GetLookAtDegree(this Vector3 pos, Vector3 target, float offset)
    {
        var direction = (target - pos).Normalized();
        return MathF.Atan2(direction.Y, direction.X) * Angles.ToDegrees - offset;
    }

    public static void LookAt(this Transform trf, Vector3 target, float offset) => trf.Rotation = trf.Position.GetLookAtDegree(target, offset);

    /// <summary>A point on the curve from a to c that leans towards b.</summary>
    public static Vector3 Bezier(Vector3 a, Vector3 b, Vector3 c, float t) => (1 - t) * (1 - t) * a + 2 * (1 - t) * t * b + t * t * c;
}
