using UI;

/// <summary>Hands parts of a layout to the fields of its screen: <c>Look.Body(place).As(out popup.textMessage)</c>.</summary>
public static class LayoutParts
{
    public static SceneObject As(this SceneObject part, out SceneObject field) => field = part;

    /// <summary>The first component of the type on it or inside.</summary>
    public static SceneObject As<T>(this SceneObject part, out T field) where T : class
    {
        field = part.InChildren<T>(inactive: true) ?? throw new InvalidOperationException($"{part.Name} has no {typeof(T).Name} inside.");
        return part;
    }

    public static SceneObject As(this SceneObject part, out UIText field)
    {
        part.As(out Label label);
        field = label.SceneObject.GetOrAdd<UIRichText>();
        return part;
    }
}
