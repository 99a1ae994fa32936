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

    /// <summary>Moves all that the object draws to this place in the order of the picture. Sorting orders above 0 become distances in front of it.</summary>
    /// <param name="update">Keeps the distances of the others from the first one, but turned around.</param>
    public static void SetRenderInfo(SceneObject obj, int renderQueue, bool update)
    {
        if (obj == null) return;
        var renderers = obj.AllInChildren<Renderer>();
        if (renderers.Count == 0) return;
        var first = renderers[0].RenderQueue;
        foreach (var renderer in renderers)
        {
            // Of the first itself the distance is 0.
            renderer.RenderQueue = renderQueue + (update ? first - renderer.RenderQueue : 0);
            if (renderer.SortingOrder <= 0) continue;
            renderer.RenderQueue = renderQueue + renderer.SortingOrder;
            renderer.SortingOrder = 0;
        }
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
