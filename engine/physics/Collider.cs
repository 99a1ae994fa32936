namespace Engine;

/// <summary>Gives its object a shape that queries, contacts and bodies know.</summary>
public abstract class Collider : Component
{
    Vector2 offset;

    internal int Slot = -1;
    /// <summary>A new number each time it starts running.</summary>
    internal uint Joined;
    /// <summary>Its place in the world, as it was when the set of colliders last looked.</summary>
    internal Shape Shape;

    /// <summary>Solid ones stop bodies that are solid too and stand in the way of paths. Others only notice.</summary>
    public bool IsSolid { get; set; }

    /// <summary>From the object's position, in its own space.</summary>
    public Vector2 Offset
    {
        get => offset;
        set
        {
            offset = value;
            MarkChanged();
        }
    }

    /// <summary>The upright rectangle around it in the world.</summary>
    public Rect Bounds => Measure().Bounds;

    internal abstract Shape Measure();

    internal virtual bool Overlaps(in Shape other) => Shape.Overlaps(other);

    /// <summary>The shortest way for the other shape out of this one.</summary>
    internal virtual bool Blocks(in Shape other, out Vector2 way, out float depth) => other.WayOutOf(Shape, out way, out depth);

    /// <summary>See <see cref="Engine.Shape.Enter"/>.</summary>
    internal virtual float Enter(Vector2 from, Vector2 direction, float length) => Shape.Enter(from, direction);

    protected internal override void WhenEnabled() => Physics.Colliders.Add(this);
    protected internal override void WhenDisabled() => Physics.Colliders.Remove(this);

    private protected void MarkChanged() => Physics.Colliders.MarkChanged(this);
}
