/*
 * Stores two whole numbers as a class and converts from and to a tuple; converting a null
 * reference back throws.
 */
using Newtonsoft.Json;

namespace Vantor;

[Serializable]
public class SerializeVector2Int
{
    public int x, y;

    /// <summary>
    /// Json.NET creates the object here and then fills x and y.
    /// </summary>
    [JsonConstructor]
    SerializeVector2Int() { }

    public SerializeVector2Int((int X, int Y) v) => (x, y) = v;

    public static implicit operator SerializeVector2Int((int X, int Y) v) => new(v);

    public static implicit operator (int X, int Y)(SerializeVector2Int v) => (v.x, v.y);
}
