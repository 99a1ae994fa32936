/*
 * Lets code ask by name where something is on the screen without holding the object itself. An
 * entry pairs a transform with a camera, given directly or taken from a root canvas, and
 * GetScreenPosition projects the transform's position at the time of the call. Names are unique:
 * adding a taken one throws, as does removing or asking for an unknown one.
 */
namespace qo;

/// <summary>Something whose place on the screen can be asked for by name.</summary>
public class KUIScreenPositionItem
{
    readonly Transform transform;
    readonly KUIRootCanvas rootCanvas;
    Camera camera;

    public KUIScreenPositionItem(Transform t, Camera c) => (transform, camera) = (t, c);

    public KUIScreenPositionItem(Transform t, KUIRootCanvas canvas) => (transform, rootCanvas) = (t, canvas);

    public Transform Transform => transform;

    public Camera Camera
    {
        get
        {
            // The canvas is asked at first use, not at registration. While it has no camera each
            // access asks again; once one is found it is kept, even if the canvas later changes to
            // another.
            if (camera == null && rootCanvas != null) camera = rootCanvas.CurrentUICamera;
            return camera;
        }
    }
}

public partial class KUIManager
{
    readonly Dictionary<string, KUIScreenPositionItem> screenPositionMap = [];

    public void AddUiScreenPosition(string key, Transform t, Camera camera) => Add(key, new KUIScreenPositionItem(t, camera));

    public void AddUiScreenPosition(string key, Transform t, KUIRootCanvas rootCanvas) => Add(key, new KUIScreenPositionItem(t, rootCanvas));

    /// <summary>The entry is gone even when it belonged to another target than the given one, which is an error.</summary>
    public void RemoveUiScreenPosition(string key, Transform target)
    {
        if (!screenPositionMap.Remove(key, out var item)) throw new ArgumentException($"Key:[{key}] doesn't exists.");
        // A null target skips the comparison and removes whatever has the name.
        if (target is not null && !ReferenceEquals(item.Transform, target))
            throw new ArgumentException($"Key:[{key}] is removed, but the value is not as same as target");
    }

    /// <summary>In pixels.</summary>
    public Vector2 GetScreenPosition(string key) =>
        screenPositionMap.TryGetValue(key, out var item) ? item.Camera.WorldToScreen(item.Transform.Position)
        : throw new ArgumentException($"Key:[{key}] doesn't exists.");

    void Add(string key, KUIScreenPositionItem item)
    {
        // On a taken name the earlier entry stays untouched.
        if (!screenPositionMap.TryAdd(key, item)) throw new ArgumentException($"Key:[{key}] already exists.");
    }
}
