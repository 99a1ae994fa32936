/*
 * Holds three whole numbers in public fields and converts implicitly from and to a tuple in the
 * same order.
 */
namespace Vantor;

[Serializable]
public struct SerializeVector3Int((int X, int Y, int Z) v)
{
    public int x = v.X, y = v.Y, z = v.Z;

    public static implicit operator SerializeVector3Int((int X, int Y, int Z) v) => new(v);

    public static implicit operator (int X, int Y, int Z)(SerializeVector3Int v) => (v.x, v.y, v.z);
}
