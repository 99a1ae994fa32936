namespace Engine;

/// <summary>A rectangle about its offset; it turns with its object.</summary>
public sealed class BoxCollider : Collider
{
    Vector2 size = Vector2.One;

    public Vector2 Size
    {
        get => size;
        set
        {
            size = value;
            MarkChanged();
        }
    }

    internal override Shape Measure() => Shape.Box(new Rect(Offset - size / 2, size), Transform.ToWorld);
}
