/*
 * Stores two coordinates as a class that converts from and to Vector2 and Vector3; the Z of a
 * Vector3 is dropped and comes back as 0.
 */
using Newtonsoft.Json;

namespace Vantor;

[Serializable]
public class SerializeVector2
{
    public float x, y;

    /// <summary>
    /// Lets Json.NET create an empty object and fill its fields, instead of having to choose
    /// between the two public constructors.
    /// </summary>
    [JsonConstructor]
    SerializeVector2() { }

    public SerializeVector2(Vector2 v) => (x, y) = (v.X, v.Y);

    public SerializeVector2(Vector3 v) => (x, y) = (v.X, v.Y);

    public static implicit operator SerializeVector2(Vector2 v) => new(v);

    public static implicit operator SerializeVector2(Vector3 v) => new(v);

    public static implicit operator Vector2(SerializeVector2 v) => new(v.x, v.y);

    public static implicit operator Vector3(SerializeVector2 v) => new(v.x, v.y, 0);
}
