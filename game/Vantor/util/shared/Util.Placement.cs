namespace Vantor;

public partial class Util
{
    /// <summary>Moves it under the parent, or to the top level, at this place in the world.</summary>
    public static void TransformIdentity(Transform parent, Transform trans, Vector3 position = default, float rotate = 0, Vector3? scale = null)
    {
        Move(parent, trans);
        trans.Position = position;
        trans.Rotation = rotate;
        trans.LocalScale = scale ?? Vector3.One;
    }

    /// <summary>Moves it under the parent, or to the top level, at this place seen from there.</summary>
    public static void TransformIdentityLocal(Transform parent, Transform trans, Vector3 position = default, float rotate = 0, Vector3? scale = null)
    {
        Move(parent, trans);
        trans.LocalPosition = position;
        trans.LocalRotation = rotate;
        trans.LocalScale = scale ?? Vector3.One;
    }

    public static void CopyTransform(Transform src, Transform dest)
    {
        if (src == null || dest == null) return;
        dest.LocalPosition = src.LocalPosition;
        dest.LocalRotation = src.LocalRotation;
        dest.LocalScale = src.LocalScale;
    }

    /// <summary>Puts a fresh copy in its place, under the name of its template.</summary>
    public static void SetInstancingObject(SceneObject obj, SceneObject parent)
    {
        if (obj == null || parent == null) return;
        obj.SetParent(parent, keepWorldPlacement: false);
        obj.Transform.LocalScale = Vector3.One;
        obj.Name = obj.Name.Replace("(Clone)", "");
    }

    // A parent that has ended counts as none.
    static void Move(Transform parent, Transform trans) =>
        trans.SetParent(parent == null ? null : parent, trans is not RectTransform);
}
