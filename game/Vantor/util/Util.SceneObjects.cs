namespace Vantor;

public static partial class Util
{
    static Vector2 s_axisRaw;
    static Matrix3x2 s_CachedMatrix;

    public static T GetOrAddComponent<T>(SceneObject obj) where T : Component, new() => obj.GetOrAdd<T>();

    public static bool TryFindObjectOfType<T>(out T t, bool findObjectsInactive = false) where T : class =>
        (t = World.Find<T>(findObjectsInactive)) != null;

    /// <summary>Widgets for developers, up to EndMatrix, are drawn t × mul as large, in the whole picture. There is one such part at a time.</summary>
    public static void BeginMatrix(float t, float mul)
    {
        s_CachedMatrix = DebugGui.Matrix;
        DebugGui.Matrix = Matrix3x2.CreateScale(t * mul);
        DebugGui.Area(new Rect(Vector2.Zero, Screen.Size / mul));
    }

    public static void EndMatrix()
    {
        DebugGui.End();
        DebugGui.Matrix = s_CachedMatrix;
    }

    /// <summary>The direction keys: -1, 0 or 1 to the right and upwards.</summary>
    public static Vector2 GetAxesRaw() => s_axisRaw = Input.Axes;
}
