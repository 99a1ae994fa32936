/*
 * Turns offset and radius into a world circle, measured again after the radius is set.
 */
namespace Engine;

/// <summary>It stays round under any scale: the larger one counts.</summary>
public sealed class CircleCollider : Collider
{
    float radius = 0.5f;

    public float Radius
    {
        get => radius;
        set
        {
            radius = value;
            MarkChanged();
        }
    }

    internal override Shape Measure()
    {
        var m = Transform.ToWorld;
        // The matrix rows' lengths are the scales: with 2 and 3, radius 0.5 becomes 1.5.
        var scale = MathF.Sqrt(Math.Max(m.M11 * m.M11 + m.M12 * m.M12, m.M21 * m.M21 + m.M22 * m.M22));
        return Shape.Circle(Vector2.Transform(Offset, m), radius * scale);
    }
}
