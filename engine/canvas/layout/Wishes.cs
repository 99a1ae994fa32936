/*
 * Asks the running layout elements of an object for their sizes and takes the largest, with a
 * running LayoutHint able to overrule them; without either the answer is 0.
 */
namespace Engine;

/// <summary>How much room an object would like: the most that any of its components asks for.</summary>
static class Wishes
{
    /// <summary>What was set may be squeezed, but not below what the components need.</summary>
    public static float MinWidth(SceneObject o)
    {
        var most = 0f;
        foreach (var component in o.ComponentList)
            if (component.Running && component is ILayoutElement element) most = MathF.Max(most, element.MinWidth);
        // The hint can only lower this: components that need 80 keep 80 under a hint of 200, and
        // under a hint of 50 the least is 50, no more than Width then returns.
        return MathF.Min(most, Hint(o)?.Width ?? most);
    }

    public static float Width(SceneObject o)
    {
        // Only null falls through to the components; 0 counts as set.
        if (Hint(o)?.Width is { } set) return set;
        var most = 0f;
        foreach (var component in o.ComponentList)
            if (component.Running && component is ILayoutElement element) most = MathF.Max(most, element.PreferredWidth);
        return most;
    }

    public static float MinHeight(SceneObject o, float width)
    {
        // A set height is both least and preferred, so unlike a width it offers nothing to
        // squeeze.
        if (Hint(o)?.Height is { } set) return set;
        var most = 0f;
        foreach (var component in o.ComponentList)
            if (component.Running && component is ILayoutElement element) most = MathF.Max(most, element.MinHeight(width));
        return most;
    }

    public static float Height(SceneObject o, float width)
    {
        if (Hint(o)?.Height is { } set) return set;
        var most = 0f;
        foreach (var component in o.ComponentList)
            if (component.Running && component is ILayoutElement element) most = MathF.Max(most, element.PreferredHeight(width));
        return most;
    }

    public static LayoutHint? Hint(SceneObject o) => o.Get<LayoutHint>() is { Running: true } hint ? hint : null;
}
