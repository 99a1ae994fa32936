/// <summary>
/// Holds three plain coordinates and makes a Vector3 of them on request.
/// </summary>
public struct Vector3Data
{
    public float x;
    public float y;
    public float z;

    public readonly Vector3 ToVector3() => new(x, y, z);
}
