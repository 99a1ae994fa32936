/*
 * Measures and compares doubles for BigNum; its digit count decides between full and shortened
 * text and guards the casts to integers.
 */
namespace Vantor;

public static class BigNumEx
{
    /// <summary>The digits before the decimal point; 0.5 counts one, 0.05 none.</summary>
    public static int GetDigitCount(double value) => value == 0 ? 0 : (int)Math.Log10(Math.Abs(value)) + 1;

    /// <summary>
    /// A difference of exactly delta still counts as equal, while NaN equals nothing.
    /// </summary>
    public static bool Approximately(double value1, double value2, double delta) => Math.Abs(value1 - value2) <= delta;
    public static bool Approximately(BigNum value1, BigNum value2) => value1.Equals(value2);
    public static bool HasDecimal(double value) => value != Math.Truncate(value);
}
