/*
 * Copies the four components of a Quaternion into public fields and back, without normalizing
 * them.
 */
namespace Vantor;

[Serializable]
public struct SerializeQuaternion(Quaternion q)
{
    public float x = q.X, y = q.Y, z = q.Z, w = q.W;

    public static implicit operator SerializeQuaternion(Quaternion q) => new(q);

    public static implicit operator Quaternion(SerializeQuaternion q) => new(q.x, q.y, q.z, q.w);
}
