namespace KOL.Vantor.Table;

/// <summary>What the cells of a column hold. The parser of a type is named after it.</summary>
public enum BasicFieldType
{
    Undefined = 0,
    Bool = 1,
    Int = 2,
    Float = 3,
    Double = 4,
    Long = 5,
    String = 6,
    ULong = 7,
    Enum = 8,
    Vector2 = 9,
    Vector3 = 10,
    Vector4 = 11,
    Color = 12,
    GameObject = 13,
    Texture2D = 14,
    Material = 15,
    AudioClip = 16,
    BigNum = 17,
    Sprite = 18,
    EndValue = 19,
    SerializeDateTime = 20,
}
