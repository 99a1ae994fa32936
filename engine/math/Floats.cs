namespace Engine;

public static class Floats
{
    const float Smallest = 8 * float.Epsilon;

    /// <summary>Equal but for rounding: within a millionth of the larger one.</summary>
    public static bool AreClose(float a, float b) => MathF.Abs(b - a) < MathF.Max(1e-6f * MathF.Max(MathF.Abs(a), MathF.Abs(b)), Smallest);
}
