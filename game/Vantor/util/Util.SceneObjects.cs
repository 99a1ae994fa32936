namespace Vantor;

public static partial class Util
{
    static Vector2 s_axisRaw;

    public static T GetOrAddComponent<T>(SceneObject obj) where T : Component, new() => obj.GetOrAdd<T>();

    public static bool TryFindObjectOfType<T>(out T t, bool findObjectsInactive = false) where T : class =>
        (t = World.Find<T>(findObjectsInactive)) != null;

    /// <summary>The direction keys: -1, 0 or 1 to the right and upwards.</summary>
    public static Vector2 GetAxesRaw() => s_axisRaw = Input.Axes;
}
