namespace Engine;

/// <summary>Distances from the four edges of a rectangle. One number stands for all of them.</summary>
public readonly record struct Edges(float Left, float Top, float Right, float Bottom)
{
    public float Width => Left + Right;
    public float Height => Top + Bottom;

    public static implicit operator Edges(float all) => new(all, all, all, all);
}
