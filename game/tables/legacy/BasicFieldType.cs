namespace Vantor.Table;

/// <summary>The column types of the first sheet tables; their numbers are their own.</summary>
public enum BasicFieldType
{
    Undefined = 0,
    Bool = 1,
    Int = 2,
    Float = 4,
    Double = 5,
    Long = 6,
    String = 8,
    ULong = 9,
    Enum = 10,
    Vector2 = 16,
    Vector3 = 32,
    Vector4 = 64,
    Color = 128,
    GameObject = 256,
    Texture2D = 512,
    Material = 1024,
    AudioClip = 2048,
    BigNum = 4096,
}
