/*
 * Converts between BigNum and the plain number types. Numbers come in through the constructors; on
 * the way out UpScale multiplies the unit back in, and a result too large for double, float or int
 * throws. Casts to int and long must be written out and round down, apart from a small allowance
 * for floating-point noise.
 */
namespace Vantor;

public partial struct BigNum
{
    public static BigNum FromDouble(double value) => new(value);
    /// <summary>
    /// Widens the float directly, so 0.1f keeps its binary error here, unlike in the implicit
    /// conversion.
    /// </summary>
    public static BigNum FromFloat(float value) => new(value);

    public static implicit operator BigNum(double value) => new(value);

    // A decimal keeps the digits that a person wrote: 0.1f becomes 0.1 and not 0.10000000149011612.
    public static implicit operator BigNum(float value) => new((double)(decimal)value);

    // Together these take every kind of integer past float, which C# would choose otherwise.
    public static implicit operator BigNum(long value) => new(value);
    public static implicit operator BigNum(ulong value) => new(value);
    public static implicit operator BigNum(uint value) => new((ulong)value);

    public static implicit operator double(BigNum num)
    {
        // The finite test after this sets the real limit: at unit 102 a value of 179 fits and 180
        // throws.
        double value = num.u < 309 ? UpScale(num.v, num.u) : double.PositiveInfinity;
        return double.IsFinite(value) ? value : throw new OverflowException("Value is too large to convert to double");
    }

    public static implicit operator float(BigNum num)
    {
        float value = num.u < 39 ? (float)UpScale(num.v, num.u) : float.PositiveInfinity;
        return float.IsFinite(value) ? value : throw new OverflowException("Value is too large to convert to float");
    }

    public static explicit operator int(BigNum num)
    {
        if (num.IsZero)
            return 0;
        // Ten digits can still be past Int32, so the range is tested again after scaling.
        if (num.GetTotalDigit() > 10)
            throw new OverflowException("Value is too large for int conversion");
        // The small addition lifts products that fall just short of a whole number. Floor goes
        // down for negatives too: -2.5 becomes -3.
        double whole = Math.Floor(UpScale(num.v, num.u) + 0.000001);
        return whole is >= int.MinValue and <= int.MaxValue
            ? (int)whole
            : throw new OverflowException("Value is outside the range of Int32");
    }

    public static explicit operator long(BigNum num)
    {
        if (num.IsZero)
            return 0;
        if (num.GetTotalDigit() > 19)
            throw new OverflowException("Value is too large for long conversion");
        // Nothing is multiplied at unit 0, so no noise is corrected and 0.9999 becomes 0.
        if (num.u == 0)
            return (long)Math.Floor(num.v);
        double scaled = UpScale(num.v, num.u);
        if (Math.Abs(scaled) > 9223372036854775808.0)
            throw new OverflowException("Value is outside the range of Int64");

        // 1.001 × 1000 is 1000.9999999999999. The second limit grows with the error that a double makes in large numbers.
        double nearest = Math.Round(scaled);
        // 1234.5678 lies 0.43 from its nearest whole number, so it is cut to 1234. The limit grows
        // from 1e12 on.
        bool isWhole = BigNumEx.Approximately(scaled, nearest, Math.Max(0.001, Math.Abs(scaled) * 1e-15));
        return (long)(isWhole ? nearest : Math.Floor(scaled));
    }

    public static double UpScale(double source, uint upper) => source * Math.Pow(UNIT_SCALE, upper);
}
