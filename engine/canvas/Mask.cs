namespace Engine;

/// <summary>Everything below it is seen only inside its rectangle.</summary>
public sealed class Mask : Component
{
    /// <summary>The next mask above it; kept up to date by the drawing order.</summary>
    internal Mask? Outer;

    public Rect Area
    {
        get
        {
            var own = SceneObject.RectTransform?.WorldRect ?? default;
            return Outer is null ? own : own.Intersect(Outer.Area);
        }
    }
}
