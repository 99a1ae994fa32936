/*
 * Lets a transform be placed under a parent by a call on the transform itself. Both methods
 * forward to Util, which takes the parent first, so the two transforms change places in the call.
 */
namespace Vantor;

public static class TransformExtensions
{
    /// <summary>See <see cref="Util.TransformIdentity"/>.</summary>
    public static void Identity(this Transform trans, Transform parent, Vector3 position = default, float rotate = 0, Vector3? scale = null) =>
        Util.TransformIdentity(parent, trans, position, rotate, scale);

    /// <summary>See <see cref="Util.TransformIdentityLocal"/>.</summary>
    public static void IdentityLocal(this Transform trans, Transform parent, Vector3 position = default, float rotate = 0, Vector3? scale = null) =>
        Util.TransformIdentityLocal(parent, trans, position, rotate, scale);
}
