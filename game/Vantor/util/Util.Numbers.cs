namespace Vantor;

public static partial class Util
{
    public const float Rate2Per = 100;
    public const int Sec2Msc = 1000;

    /// <summary>Both stand for "without a limit".</summary>
    public static bool InfinityOrMaxValue(float t) => t is float.MaxValue or float.PositiveInfinity;

    public static float Abs(float f) => MathF.Abs(f);

    public static float Pow(float f) => f * f;

    /// <summary>The multiple of the unit next to the value on the side of 0.</summary>
    public static int Snap(int value, int unit) => unit == 0 ? 0 : value / unit * unit;

    /// <summary>The multiple of the unit at or below the value.</summary>
    public static float Snap(float value, int unit) => Snap(value, (float)unit);

    public static float Snap(float value, float unit) => MathF.Floor(value / unit) * unit;

    public static int Percentage(int current, int max) => Math.Clamp(PercentageUnclamped(current, max), 0, 100);

    public static int PercentageUnclamped(int current, int max)
    {
        var percent = MathF.Floor((float)current / max * Rate2Per);
        // Something of nothing must not end up as "full".
        return float.IsPositiveInfinity(percent) ? int.MinValue : (int)percent;
    }
}
