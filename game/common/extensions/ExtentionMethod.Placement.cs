namespace Bremik;

/// <summary>Small operations on objects, widgets, collections, numbers and texts.</summary>
/// <remarks>Those that share their name with a standard sequence operation are called through the class, so that a file can use both.</remarks>
public static partial class ExtentionMethod
{
    public static void SetX(this Transform tm, float x) => tm.Position = tm.Position with { X = x };
    public static void SetY(this Transform tm, float y) => tm.Position = tm.Position with { Y = y };
    public static void SetZ(this Transform tm, float z) => tm.Position = tm.Position with { Z = z };
    public static void SetLX(this Transform tm, float x) => tm.LocalPosition = tm.LocalPosition with { X = x };
    public static void SetLY(this Transform tm, float y) => tm.LocalPosition = tm.LocalPosition with { Y = y };
    public static void SetLZ(this Transform tm, float z) => tm.LocalPosition = tm.LocalPosition with { Z = z };

    public static void FlipScaleX(this Transform tm) => tm.LocalScale = tm.LocalScale with { X = -tm.LocalScale.X };
    public static void SetScaleXMinusOne(this Transform tm) => tm.LocalScale = tm.LocalScale with { X = -1 };

    /// <summary>Looks the other way, upright: half a turn about the vertical axis, and back with the next call.</summary>
    public static void FlipRotation(this Transform tm)
    {
        tm.LocalRotation = 0;
        tm.FlipScaleX();
    }

    public static float GetDistanceX(this Transform tm, float targetX) => MathF.Abs(tm.Position.X - targetX);

    public static bool IsRight(this Transform tm, Transform target) => tm.Position.IsRight(target.Position);
    public static bool IsRight(this Vector3 position, Vector3 target) => target.X - position.X > 0;

    /// <summary>Puts the object at the origin of its new parent.</summary>
    public static void SetParentTm(this Transform tm, Transform parent)
    {
        tm.SetParent(parent);
        tm.LocalPosition = Vector3.Zero;
        tm.LocalScale = Vector3.One;
        tm.LocalRotation = 0;
    }

    /// <summary>Also adds a component, whether there is one already or not.</summary>
    public static T SetParentTm<T>(this Transform tm, Transform parent) where T : Component, new()
    {
        tm.SetParentTm(parent);
        return tm.SceneObject.Add(new T());
    }

    public static void SetPosAndInit(this Transform tm, Vector3 position)
    {
        tm.Position = position;
        tm.LocalScale = Vector3.One;
        tm.LocalRotation = 0;
    }

    /// <summary>The first of this name, the object itself included, branch by branch.</summary>
    public static Transform FindInChild(this Transform tm, string name)
    {
        if (tm.SceneObject.Name == name) return tm;
        foreach (var child in tm.SceneObject.Children)
            if (child.Transform.FindInChild(name) is { } found) return found;
        return null;
    }
}
