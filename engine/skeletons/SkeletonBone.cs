namespace Engine;

/// <summary>A joint that parts of the drawing hang on.</summary>
/// <param name="At">Its place in the drawing, in canvas units from the point between the feet. Nothing is turned in the drawing.</param>
public sealed record SkeletonBone(string Name, int Index, SkeletonBone? Parent, Vector2 At);
