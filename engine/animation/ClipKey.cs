namespace Engine;

/// <summary>What a property is at a moment: written as (time, value), (time, x, y) or (time, colour).</summary>
public readonly record struct ClipKey(float Time, Vector4 Value)
{
    public static implicit operator ClipKey((float Time, float Value) key) => new(key.Time, new Vector4(key.Value));
    public static implicit operator ClipKey((float Time, float X, float Y) key) => new(key.Time, new Vector4(key.X, key.Y, 0, 0));
    public static implicit operator ClipKey((float Time, Color Color) key) => new(key.Time, key.Color.ToVector4());
}
