/*
 * Holds three coordinates in public fields; the implicit conversions copy them from and to a
 * Vector3.
 */
namespace Vantor;

[Serializable]
public struct SerializeVector3(Vector3 v)
{
    public float x = v.X, y = v.Y, z = v.Z;

    public static implicit operator SerializeVector3(Vector3 v) => new(v);

    public static implicit operator Vector3(SerializeVector3 v) => new(v.x, v.y, v.z);
}
