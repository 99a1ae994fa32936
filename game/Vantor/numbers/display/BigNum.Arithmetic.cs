/*
 * Calculates with amounts held as a value and a unit, where each unit is a factor of 1000. Sums
 * bring both sides to the larger unit through ValueAt, while products and quotients add or
 * subtract the units. The operators return through a constructor, which normalizes, so none of
 * them has to keep its value below 1000.
 */
namespace Vantor;

public partial struct BigNum
{
    public static BigNum operator +(BigNum a, BigNum b)
    {
        // With the larger unit, ValueAt only ever scales down. 1.5b + 500a becomes 1.5 + 0.5 at
        // unit 2, so 2b.
        uint unit = Math.Max(a.u, b.u);
        return new BigNum(a.ValueAt(unit) + b.ValueAt(unit), unit);
    }

    public static BigNum operator -(BigNum a, BigNum b)
    {
        uint unit = Math.Max(a.u, b.u);
        return new BigNum(a.ValueAt(unit) - b.ValueAt(unit), unit);
    }

    /// <summary>
    /// Units are added as ulong and capped, since a uint sum could wrap to a small unit. 20a × 50a
    /// is 1000 at unit 2, which normalizes to 1c.
    /// </summary>
    public static BigNum operator *(BigNum a, BigNum b) =>
        new(a.v * b.v, (uint)Math.Min((ulong)a.u + b.u, uint.MaxValue));

    public static BigNum operator /(BigNum a, BigNum b)
    {
        if (b.IsZero)
            throw new DivideByZeroException("Division by zero is not allowed");
        // A unit can't go below 0, so a larger divisor unit is worked into the value: 5 / 2a is
        // 2.5 × 0.001.
        return a.u < b.u
            ? new BigNum(a.v / b.v * Math.Pow(UNIT_INVSCALE, b.u - a.u))
            : new BigNum(a.v / b.v, a.u - b.u);
    }

    public static BigNum operator -(BigNum num) => num.IsZero ? new BigNum(0.0) : num.Negate();

    public BigNum Negate() => new(-v, u);
    public BigNum Abs() => v < 0 ? Negate() : this;

    public static BigNum Lerp(BigNum a, BigNum b, float t) => a + (b - a) * t;
    public static BigNum Max(BigNum a, BigNum b) => a > b ? a : b;
    public static BigNum Min(BigNum a, BigNum b) => a < b ? a : b;
    public static BigNum Clamp(BigNum v, BigNum min, BigNum max) => v < min ? min : v > max ? max : v;

    /// <summary>A power too large for a double is multiplied together from parts; what follows the point in y is then lost.</summary>
    public static BigNum Pow(double x, double y)
    {
        int digits = BigNumEx.GetDigitCount(x);
        int largest = BigNumEx.GetDigitCount(double.MaxValue);
        if (digits * y + 1 < largest)
            return new BigNum(Math.Pow(x, y));

        // Each part is a power sure to fit a double. For 10 to the power of 400, with 2 digits,
        // that is 308 / 2 = 154: two parts of 1e154, then a rest of 1e92.
        int partPower = Math.Max(1, (largest - 1) / digits);
        BigNum part = new(Math.Pow(x, partPower));
        BigNum result = One;
        for (int i = (int)(y / partPower); i > 0; i--)
            result *= part;

        int rest = (int)(y % partPower);
        return rest == 0 ? result : result * new BigNum(Math.Pow(x, rest));
    }

    /// <summary>
    /// Each unit adds 3 to the logarithm of the value: 1b to base 10 gives (0 + 6) / 1 = 6.
    /// </summary>
    public static BigNum Log(BigNum x, double y) =>
        y == 1 ? x : new BigNum((Math.Log10(x.v) + x.GetUnitDigit()) / Math.Log10(y));

    /// <summary>An approximation at or below the root, found by halving in whole steps.</summary>
    public static BigNum Sqrt(BigNum x)
    {
        if (x < Zero)
            throw new ArgumentException();
        if (x == Zero || x == One)
            return x;

        // The bounds move 1 past each middle tried. For 16 the middles are 4.5, 2.25 and 3.375,
        // and the last is returned. For an x below 1 the loop doesn't run and the result is 0.
        BigNum start = One, end = x / Two, best = Zero;
        while (start <= end)
        {
            BigNum middle = start + (end - start) / Two;
            BigNum square = middle * middle;
            if (square == x)
                return middle;
            if (square < x)
            {
                best = middle;
                start = middle + One;
            }
            else
                end = middle - One;
        }
        return best;
    }

    /// <summary>
    /// The unit must be at least u, because the uint subtraction would wrap.
    /// </summary>
    double ValueAt(uint unit) => v * Math.Pow(UNIT_INVSCALE, unit - u);
}
