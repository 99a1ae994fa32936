namespace Vantor;

// Directions here are degrees around the upright axis: 0 leads into the depth, 90 to the right. Colliders reach endlessly into the depth.
public partial class Util
{
    /// <summary>An offset in the object's own directions, as one in the world.</summary>
    public static Vector3 GetOffset(Transform trans, Vector3 vOffset) => RotateZ(vOffset, trans.Rotation);

    public static Vector3 GetOffset(SceneObject obj, Vector3 vOffset) => GetOffset(obj.Transform, vOffset);

    /// <summary>The same in the directions in which the main camera looks at the object.</summary>
    public static Vector3 GetScreenOffset(Transform trans, Vector3 vOffset)
    {
        var forward = (trans.Position - Camera.Main.Transform.Position).ToXZ().Normalized();
        var side = Vector3.Cross(forward, Vector3.UnitY).Normalized();
        return side * vOffset.X + Vector3.UnitY * vOffset.Y + forward * vOffset.Z;
    }

    /// <summary>Whether the object's collider, moved by the offset, lies fully outside what the main camera sees.</summary>
    /// <param name="inner">Factors on the distances of the view's edges from the middle of the world.</param>
    public static bool IsOutofView(SceneObject obj, Vector3 offset, Vector3 inner)
    {
        var bounds = obj.Get<Collider>().Bounds;
        var (min, max) = (bounds.Min + offset.XY(), bounds.Max + offset.XY());
        var view = Camera.Main.View;
        return max.X < view.Left * inner.X || min.X > view.Right * inner.X
            || max.Y < view.Bottom * inner.Y || min.Y > view.Top * inner.Y;
    }

    public static bool IsOutofView2D(SceneObject obj, Vector3 offset, Vector3 inner) => IsOutofView(obj, offset, inner);

    /// <summary>The arcs, as first and last degree, in which nothing of these layers stands within the radius.</summary>
    public static List<Vector2> GetPossibleMobSpawnDegree(Transform heroTransform, float radius, int mask)
    {
        if (heroTransform == null) return null;
        var arcs = new List<Vector2>();
        var start = 0;
        for (var degree = 1; degree <= 360; degree++)
        {
            var isFree = IsFree(heroTransform.Position, degree, radius, mask);
            if (isFree && start == 0) start = degree;
            if (start == 0 || (isFree && degree < 360)) continue;
            arcs.Add(new Vector2(start, degree));
            start = 0;
        }
        return arcs;
    }

    /// <summary>A place around the object, so many hundredths away, with nothing between; the middle of the world when there is none.</summary>
    public static Vector3 GetRandomSpawnPosition(Transform heroTransform, float radius, int mask)
    {
        radius *= 0.01f;
        var arcs = GetPossibleMobSpawnDegree(heroTransform, radius, mask);
        if (IsNullOrEmpty(arcs)) return Vector3.Zero;
        var degree = RandomSource.Global.Range(0, arcs.Sum(Width));
        foreach (var arc in arcs)
        {
            if (degree < Width(arc))
            {
                degree += (int)arc.X;
                break;
            }
            degree -= Width(arc);
        }
        var (sin, cos) = MathF.SinCos(degree * Angles.ToRadians);
        return heroTransform.Position + new Vector3(radius * sin, 0, radius * cos);
    }

    static int Width(Vector2 arc) => (int)(arc.Y - arc.X);

    static bool IsFree(Vector3 from, int degree, float radius, int mask)
    {
        var reach = radius * MathF.Sin(degree * Angles.ToRadians);
        return !Physics.Ray(from.XY() + Vector2.UnitY, new Vector2(reach, 0), MathF.Abs(reach), out _, mask);
    }
}
