namespace Vantor;

public partial class Util
{
    public static Vector3 GetAddVector(Vector3 v, float x, float y, float z) => v + new Vector3(x, y, z);

    /// <summary>A point of the curve from start to arrival that the middle point pulls towards itself. It goes on beyond both ends.</summary>
    public static Vector2 GetBezier(Vector2 _startPos, Vector2 _curvePos, Vector2 _arrivePos, float _time)
    {
        var rest = 1 - _time;
        return rest * rest * _startPos + 2 * rest * _time * _curvePos + _time * _time * _arrivePos;
    }

    public static Vector3 GetBezier(Vector3 _startPos, Vector3 _curvePos, Vector3 _arrivePos, float _time)
    {
        var rest = 1 - _time;
        return rest * rest * _startPos + 2 * rest * _time * _curvePos + _time * _time * _arrivePos;
    }

    public static Vector3 RotateX(Vector3 v, float angle)
    {
        var (sin, cos) = MathF.SinCos(angle * Angles.ToRadians);
        return new Vector3(v.X, v.Y * cos - v.Z * sin, v.Z * cos + v.Y * sin);
    }

    public static Vector3 RotateY(Vector3 v, float angle)
    {
        var (sin, cos) = MathF.SinCos(angle * Angles.ToRadians);
        return new Vector3(v.X * cos + v.Z * sin, v.Y, v.Z * cos - v.X * sin);
    }

    public static Vector3 RotateZ(Vector3 v, float angle)
    {
        var (sin, cos) = MathF.SinCos(angle * Angles.ToRadians);
        return new Vector3(v.X * cos - v.Y * sin, v.Y * cos + v.X * sin, v.Z);
    }

    /// <summary>How far the direction is turned counter-clockwise on the map, from 0 to 360.</summary>
    public static float Vector3AngleWith360(Vector3 forward, Vector3 direction)
    {
        var lengths = MathF.Sqrt(forward.LengthSquared() * direction.LengthSquared());
        var angle = lengths < 1e-15f ? 0 : MathF.Acos(Math.Clamp(Vector3.Dot(forward, direction) / lengths, -1, 1)) * Angles.ToDegrees;
        if (forward.X * direction.Y - forward.Y * direction.X >= 0) return angle;
        // A hair to the right is straight ahead, not a full turn.
        return 360 - angle > 359.9999f ? 360 - angle - 360 : 360 - angle;
    }

    /// <summary>1 when the target lies to the right of forward, seen with this side up; -1 to the left.</summary>
    public static float AngleDir(Vector3 fwd, Vector3 targetDir, Vector3 up)
    {
        var side = Vector3.Dot(Vector3.Cross(fwd, targetDir), up);
        return side < 0 ? -1 : side == 0 ? 0 : 1;
    }

    /// <summary>From straight ahead to a quarter turn counter-clockwise.</summary>
    public static bool IsFront(Vector3 p1, Vector3 p2) => Vector3AngleWith360(p1, p2) <= 90;
}
