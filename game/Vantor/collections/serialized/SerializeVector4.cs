/*
 * Holds four components in public fields; the implicit conversions copy them from and to a
 * Vector4.
 */
namespace Vantor;

[Serializable]
public struct SerializeVector4(Vector4 v)
{
    public float x = v.X, y = v.Y, z = v.Z, w = v.W;

    public static implicit operator SerializeVector4(Vector4 v) => new(v);

    public static implicit operator Vector4(SerializeVector4 v) => new(v.x, v.y, v.z, v.w);
}
