namespace Engine;

/// <summary>Where an object is: position, rotation about the z axis in degrees, and scale, all relative to its parent.</summary>
/// <remarks>A negative x scale mirrors the object and all below it. z is carried along and moves nothing on the screen.</remarks>
public class Transform : Component
{
    Vector3 position;
    float rotation;
    Vector3 scale = Vector3.One;
    Matrix3x2 toWorld;
    Matrix3x2 toLocal;
    float worldZ;
    bool moved = true, inverseKnown;

    /// <summary>Grows with each change of the world placement, so that what is derived from it can be kept.</summary>
    public int Version { get; private set; }

    public Transform? Parent
    {
        get => SceneObject.Parent?.Transform;
        set => SetParent(value);
    }

    /// <summary>Keeps the world placement, or the local one when told so.</summary>
    public void SetParent(Transform? parent, bool keepWorldPlacement = true) =>
        SceneObject.SetParent(parent?.SceneObject, keepWorldPlacement);

    public virtual Vector3 LocalPosition
    {
        get => position;
        set
        {
            if (position == value) return;
            position = value;
            MarkMoved();
        }
    }

    public float LocalRotation
    {
        get => rotation;
        set
        {
            if (rotation == value) return;
            rotation = value;
            MarkMoved();
        }
    }

    public Vector3 LocalScale
    {
        get => scale;
        set
        {
            if (scale == value) return;
            scale = value;
            MarkMoved();
        }
    }

    public Vector3 Position
    {
        get
        {
            var m = ToWorld;
            return new Vector3(m.M31, m.M32, worldZ);
        }
        set
        {
            var parent = Parent;
            LocalPosition = parent is null ? value : parent.WorldToLocal(value);
        }
    }

    public float Rotation
    {
        get => AngleOf(ToWorld);
        set
        {
            var parent = Parent;
            if (parent is null)
            {
                LocalRotation = value;
                return;
            }
            var m = parent.ToWorld;
            // Under a mirroring parent the object has to turn the other way.
            LocalRotation = m.GetDeterminant() < 0 ? AngleOf(m) - value : value - AngleOf(m);
        }
    }

    /// <summary>The scale on the screen; x is negative where the object is mirrored.</summary>
    public Vector3 WorldScale
    {
        get
        {
            var m = ToWorld;
            var x = new Vector2(m.M11, m.M12).Length();
            var y = new Vector2(m.M21, m.M22).Length();
            return new Vector3(m.GetDeterminant() < 0 ? -x : x, y, scale.Z);
        }
    }

    /// <summary>The direction that is up for the object.</summary>
    public Vector3 Up
    {
        get
        {
            var m = ToWorld;
            return new Vector3(m.M21, m.M22, 0).Normalized();
        }
    }

    public Matrix3x2 ToWorld
    {
        get
        {
            if (moved) Compute();
            return toWorld;
        }
    }

    public Matrix3x2 ToLocal
    {
        get
        {
            var m = ToWorld;
            if (inverseKnown) return toLocal;
            if (!Matrix3x2.Invert(m, out toLocal)) toLocal = default;
            inverseKnown = true;
            return toLocal;
        }
    }

    public Vector3 LocalToWorld(Vector3 point)
    {
        var at = Vector2.Transform(new Vector2(point.X, point.Y), ToWorld);
        return new Vector3(at, worldZ + point.Z);
    }

    public Vector3 WorldToLocal(Vector3 point)
    {
        var at = Vector2.Transform(new Vector2(point.X, point.Y), ToLocal);
        return new Vector3(at, point.Z - worldZ);
    }

    /// <summary>Placed by this one without being below it, as a canvas is by its camera.</summary>
    internal List<Transform>? Followers;

    internal void MarkMoved()
    {
        Version++;
        // What is below a moved object has been marked with it, unless somebody has looked since.
        if (moved) return;
        moved = true;
        if (SceneObject is null) return;
        foreach (var child in SceneObject.ChildList) child.Transform.MarkMoved();
        if (Followers is null) return;
        foreach (var follower in Followers) follower.MarkMoved();
    }

    internal readonly record struct Placement(Vector3 Position, float Rotation, Vector3 Scale);

    internal virtual Placement TakePlacement() => new(Position, Rotation, WorldScale);

    internal virtual void RestorePlacement(Placement placement)
    {
        Position = placement.Position;
        Rotation = placement.Rotation;
        var parent = Parent;
        if (parent is null)
        {
            LocalScale = placement.Scale;
            return;
        }
        var outer = parent.WorldScale;
        LocalScale = new Vector3(Divide(placement.Scale.X, outer.X), Divide(placement.Scale.Y, outer.Y), placement.Scale.Z);
    }

    /// <summary>The matrix from the space that the object stands in to the world.</summary>
    private protected virtual Matrix3x2 Outer => Parent?.ToWorld ?? Matrix3x2.Identity;

    void Compute()
    {
        // First, because a canvas rectangle can ask its parent for its size here.
        var at = LocalPosition;
        var outer = Outer;
        var parent = Parent;
        var own = rotation == 0
            ? new Matrix3x2(scale.X, 0, 0, scale.Y, at.X, at.Y)
            : Turned(at);
        toWorld = own * outer;
        worldZ = at.Z + (parent is null ? 0 : parent.Position.Z);
        moved = inverseKnown = false;
    }

    Matrix3x2 Turned(Vector3 at)
    {
        var (sin, cos) = MathF.SinCos(rotation * Angles.ToRadians);
        return new Matrix3x2(scale.X * cos, scale.X * sin, -scale.Y * sin, scale.Y * cos, at.X, at.Y);
    }

    static float AngleOf(in Matrix3x2 m)
    {
        // Mirroring turns the x axis around but leaves the y axis, so the angle is read off that one.
        var angle = MathF.Atan2(-m.M21, m.M22) * Angles.ToDegrees;
        return angle == 0 ? 0 : angle;
    }

    static float Divide(float a, float b) => b == 0 ? 0 : a / b;
}
