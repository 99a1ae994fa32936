using System.Reflection;

/// <summary>Makes, moves and finds objects. A copy or child that says so also takes the layer of its parent, for itself alone.</summary>
public static class SceneObjectEx
{
    public static void Toggle(this SceneObject obj) => obj.Active = !obj.Active;

    /// <summary>A copy under the parent or, without one, beside the template.</summary>
    public static SceneObject MakeInstance(this SceneObject template, SceneObject parent) =>
        World.Copy(template, (parent != null ? parent : template.Parent)?.Transform);

    public static SceneObject MakeInstanceWithActivate(this SceneObject template, SceneObject parent)
    {
        var copy = template.MakeInstance(parent);
        copy.Active = true;
        return copy;
    }

    public static T MakeInstance<T>(this SceneObject template, SceneObject parent = null) where T : class => template.MakeInstance(parent).Get<T>();
    public static T MakeInstanceWithActivate<T>(this SceneObject template, SceneObject parent) where T : class => template.MakeInstanceWithActivate(parent).Get<T>();

    public static void ResetTransform(this Transform transform, Transform parent = null)
    {
        if (parent != null) transform.SetParent(parent);
        transform.LocalPosition = Vector3.Zero;
        transform.LocalRotation = 0;
        transform.LocalScale = Vector3.One;
    }

    public static void ResetTransform(this SceneObject obj) => obj.Transform.ResetTransform();

    public static void ResetTransform(this SceneObject obj, SceneObject parent)
    {
        obj.Transform.ResetTransform(parent.Transform);
        obj.Layer = parent.Layer;
    }

    /// <summary>A new, empty object.</summary>
    public static Transform AppendChild(this Transform transform, string name)
    {
        var child = new SceneObject(name).Transform;
        child.SetParent(transform);
        return child;
    }

    /// <summary>The child stays where it is in the world.</summary>
    public static void Add3DChild(this SceneObject parent, SceneObject child) => Adopt(parent, child, keepWorldPlacement: true);

    /// <summary>The child keeps its place in relation to its parent.</summary>
    public static void AddUIChild(this SceneObject parent, SceneObject child) => Adopt(parent, child, keepWorldPlacement: false);

    public static SceneObject NewChild(this SceneObject parent, SceneObject template) => Adopt(parent, World.Copy(template), keepWorldPlacement: true);
    public static SceneObject NewUIChild(this SceneObject parent, SceneObject template) => Adopt(parent, World.Copy(template), keepWorldPlacement: false);

    /// <summary>A direct child, or one further down by its path, as in "Panel/Title".</summary>
    public static Transform FindChild(this SceneObject obj, string name)
    {
        var at = obj;
        foreach (var part in name.Split('/'))
            if ((at = at.Children.FirstOrDefault(child => child.Name == part)) is null) return null;
        return at.Transform;
    }

    public static Transform FindChild(this Component component, string name) => component.SceneObject.FindChild(name);

    /// <summary>At any depth; a direct child goes before deeper ones.</summary>
    public static Transform FindDeepChild(this Transform transform, string name)
    {
        if (transform.FindChild(name) is { } direct) return direct;
        foreach (var child in transform.SceneObject.Children)
            if (child.Transform.FindDeepChild(name) is { } found) return found;
        return null;
    }

    public static T AddIf<T>(this SceneObject obj) where T : Component, new() => obj.GetOrAdd<T>();
    public static T AddIf<T>(this SceneObject obj, string childName) where T : Component, new() => obj.FindChild(childName)?.SceneObject.GetOrAdd<T>();

    public static T Get<T>(this SceneObject obj) where T : class => obj.Get<T>();
    public static T Get<T>(this SceneObject obj, string childName) where T : class => obj.FindChild(childName)?.Get<T>();
    public static T Get<T>(this Component component, string childName) where T : class => component.SceneObject.Get<T>(childName);

    public static T GetDeep<T>(this SceneObject obj, string name) where T : class => obj.Transform.FindDeepChild(name)?.Get<T>();
    public static T GetDeep<T>(this Component component, string name) where T : class => component.SceneObject.GetDeep<T>(name);

    /// <summary>Puts the component into the field that is named like its object, whatever the case of the letters.</summary>
    public static void BindObjFieldToComponent<T, K>(this T obj, K component) where K : Component
    {
        const BindingFlags anyField = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic;
        var name = component.SceneObject.Name;
        obj.GetType().GetFields(anyField).FirstOrDefault(field => field.Name.Equals(name, StringComparison.OrdinalIgnoreCase))?.SetValue(obj, component);
    }

    /// <summary>Gives a child its sprite, when T is Image, or its text, when T is UIText.</summary>
    public static SceneObject Set<T>(this SceneObject obj, string childName, object value) where T : class
    {
        var component = obj.Get<T>(childName);
        if (component is Image image && typeof(T) == typeof(Image)) image.Sprite = value as Sprite;
        else if (component is UIText text && typeof(T) == typeof(UIText)) text.text = value as string;
        return obj;
    }

    static SceneObject Adopt(SceneObject parent, SceneObject child, bool keepWorldPlacement)
    {
        child.SetParent(parent, keepWorldPlacement);
        child.Layer = parent.Layer;
        return child;
    }
}
