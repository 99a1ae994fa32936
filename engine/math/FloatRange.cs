namespace Engine;

/// <summary>From one number to another. A single number or a pair (a, b) can be written in its place.</summary>
public readonly record struct FloatRange(float Min, float Max)
{
    public float Pick(RandomSource from) => from.Range(Min, Max);

    public static implicit operator FloatRange(float value) => new(value, value);

    public static implicit operator FloatRange((float Min, float Max) pair) => new(pair.Min, pair.Max);
}
