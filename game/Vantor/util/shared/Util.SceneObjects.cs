namespace Vantor;

public partial class Util
{
    public static void SetActive(SceneObject obj, bool act)
    {
        if (obj != null) obj.Active = act;
    }

    public static void SetActive<T>(T component, bool act) where T : Component
    {
        if (component != null) component.SceneObject.Active = act;
    }

    public static void SetParentActive(SceneObject obj, bool act)
    {
        if (obj != null) SetActive(obj.Parent, act);
    }

    public static void SetParentActive<T>(T component, bool act) where T : Component
    {
        if (component != null) SetParentActive(component.SceneObject, act);
    }

    public static void SetActiveRecursively(SceneObject obj, bool isActive)
    {
        if (obj == null) return;
        obj.Active = isActive;
        foreach (var child in obj.Children) SetActiveRecursively(child, isActive);
    }

    public static void SetLayer(SceneObject obj, int layer)
    {
        if (obj != null) obj.SetLayerOfAll(layer);
    }

    /// <summary>The first below it of that name, depth first.</summary>
    public static Transform FindChild(Transform searchTransform, string name)
    {
        foreach (var child in searchTransform.SceneObject.Children)
        {
            if (child.Name == name) return child.Transform;
            if (FindChild(child.Transform, name) is { } found) return found;
        }
        return null;
    }

    public static string GetPathFromSceneObject(SceneObject obj) => obj.Path;

    public static SceneObject GetSceneObjectFromPath(string path) => World.FindObject(path);

    /// <summary>Whether the pivot is the child itself or stands somewhere above it.</summary>
    public static bool IsDirectLine(Transform child, Transform pivot)
    {
        if (pivot == null) return false;
        for (var at = child; at != null; at = at.Parent)
            if (at == pivot) return true;
        return false;
    }

    public static void Destroy(EngineObject obj) => World.Destroy(obj);

    public static void Destroy(EngineObject obj, float duration) => World.Destroy(obj, duration);
}
