namespace Engine;

/// <summary>A joint that parts of the drawing hang on.</summary>
public sealed class SkeletonBone(string name, int index, SkeletonBone? parent, Vector2 at)
{
    public string Name { get; } = name;
    public int Index { get; } = index;
    public SkeletonBone? Parent { get; } = parent;

    /// <summary>Its place in the drawing, in canvas units from the point between the feet. Nothing is turned in the drawing.</summary>
    public Vector2 At { get; internal set; } = at;
}
