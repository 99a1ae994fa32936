/*
 * Calculates with mantissas and exponents in Int128 or BigInteger, so intermediate results keep
 * their digits until they are cut to what a mantissa holds. The operators hand over to the named
 * methods. Subtraction adds a negated value, modulo rests on division and Floor, and powers and
 * roots repeat the basic operations. Quotients and negated values pass through Shape, while sums
 * and products may keep trailing zeros.
 */
namespace KOL.Base;

public partial struct BigNum
{
    public static BigNum operator +(BigNum value) => value;
    public static BigNum operator -(BigNum value) => Negate(value);
    public static BigNum operator +(BigNum left, BigNum right) => Add(left, right);
    public static BigNum operator -(BigNum left, BigNum right) => Subtract(left, right);
    public static BigNum operator *(BigNum left, BigNum right) => Multiply(left, right);
    public static BigNum operator /(BigNum left, BigNum right) => Divide(left, right);
    public static BigNum operator %(BigNum left, BigNum right) => Mod(left, right);
    public static BigNum operator ++(BigNum value) => Add(value, One);
    public static BigNum operator --(BigNum value) => Subtract(value, One);

    public static BigNum Add(BigNum left, BigNum right)
    {
        if (left.IsZero())
            return right;
        if (right.IsZero())
            return left;
        // Bringing the higher exponent down only multiplies its mantissa, so no digit is lost: 3 ×
        // 10^2 + 5 becomes 300 + 5.
        var (high, low) = left.Exponent >= right.Exponent ? (left, right) : (right, left);
        return AlignExponent(high, low.Exponent, out long aligned)
            ? SafeAdd(aligned, low.Mantissa, low.Exponent)
            : AddFarApart(high, low);
    }

    internal static BigNum SafeAdd(long m1, long m2, int exponent)
    {
        if (m1 == 0 || m2 == 0)
            return new BigNum(m1 + m2, exponent);
        Int128 sum = (Int128)m1 + m2;
        if (sum == 0)
            return Zero;
        // A sum beyond 64 bits gives up its last digit: each mantissa is divided by ten before
        // adding, so the second sum can't overflow.
        return sum == (long)sum
            ? new BigNum(((long)sum, exponent))
            : new BigNum((m1 / 10 + m2 / 10, exponent + 1));
    }

    // What lies more digits below the higher number than two mantissas have can't show in the sum.
    static BigNum AddFarApart(BigNum high, BigNum low)
    {
        // For 10^20 + 1 the shift is 20 and the sum has 21 digits, of which the BigInteger
        // constructor keeps 18, so the 1 disappears. The limit keeps the power of ten small
        // however far apart the exponents are.
        int shift = (int)Math.Min((long)high.Exponent - low.Exponent, 2 * MAX_MANTISSA_DIGITS);
        int exponent = high.Exponent - shift;
        // The result needs no check: this exponent isn't below that of the low number, so its
        // mantissa is only divided, or becomes zero.
        AlignExponent(low, exponent, out long lowMantissa);
        BigNum sum = new(high.Mantissa * BigInteger.Pow(10, shift) + lowMantissa);
        return new BigNum(sum.Mantissa, sum.Exponent + exponent);
    }

    public static BigNum Subtract(BigNum left, BigNum right) => Add(left, Negate(right));

    /// <summary>
    /// Two 64-bit mantissas have a product that fits into 128 bits; Cut then drops digits beyond 18
    /// without rounding.
    /// </summary>
    public static BigNum Multiply(BigNum left, BigNum right) => left.IsZero() || right.IsZero()
        ? Zero
        : new BigNum(Cut((Int128)left.Mantissa * right.Mantissa, left.Exponent + right.Exponent));

    public static BigNum Divide(BigNum dividend, BigNum divisor) => Divide(dividend, divisor, Precision);

    /// <summary>The quotient with at least so many significant digits, as far as 18 hold them.</summary>
    public static BigNum Divide(BigNum dividend, BigNum divisor, int precision)
    {
        if (divisor.IsZero())
            throw new DivideByZeroException("Cannot divide by zero.");
        if (dividend.IsZero())
            return Zero;

        int exponent = dividend.Exponent - divisor.Exponent;
        // Filling the dividend up to 18 digits gives the first division many digits: 1 / 3 becomes
        // 10^17 / 3 with exponent -17, a quotient of 17 threes.
        int missing = Math.Max(0, MAX_MANTISSA_DIGITS - dividend.SignificantDigits);
        Int128 scaled = (Int128)dividend.Mantissa * GetPowerOf10(missing);
        exponent -= missing;

        var (quotient, remainder) = Int128.DivRem(scaled, divisor.Mantissa);
        // One more digit than a mantissa holds is as many as can count.
        int more = Math.Min(precision, MAX_MANTISSA_DIGITS + 1) - GetSignificantDigits((long)quotient);
        // Without a remainder the quotient is exact and needs no more digits. Otherwise the
        // remainder supplies them: for 1 / 3, more is 1 and the scale 100, which gives 19 threes
        // at exponent -19, and Cut leaves 18. The scale is at most 10^19, so the products stay
        // within 128 bits.
        if (more >= 0 && remainder != 0)
        {
            Int128 scale = (Int128)GetPowerOf10(more) * 10;
            quotient = quotient * scale + remainder * scale / divisor.Mantissa;
            exponent -= more + 1;
        }
        return Shape(new BigNum(Cut(quotient, exponent)));
    }

    /// <summary>
    /// Floor gives the result the sign of mod, unlike % on built-in integers: -7 % 3 is -7 - (-3 ×
    /// 3) = 2.
    /// </summary>
    public static BigNum Mod(BigNum value, BigNum mod) => value - Floor(value / mod) * mod;

    /// <summary>
    /// Int128 lets long.MinValue be negated without overflow; Cut then drops its nineteenth digit.
    /// </summary>
    public static BigNum Negate(BigNum value) => Shape(new BigNum(Cut(-(Int128)value.Mantissa, value.Exponent)));
    public static BigNum Abs(BigNum value) => value.IsNegative() ? Negate(value) : value;
    public static BigNum Min(BigNum left, BigNum right) => left <= right ? left : right;
    public static BigNum Max(BigNum left, BigNum right) => left >= right ? left : right;

    public static BigNum Pow(BigNum baseValue, int exponent)
    {
        if (exponent == 1)
            return baseValue;
        if (exponent == 0)
            return One;
        if (baseValue.IsZero())
            return exponent > 0 ? Zero : throw new DivideByZeroException("Cannot raise zero to a negative power.");

        BigNum result = One;
        // Squares the base once per bit of the exponent: 5 is binary 101, so the result takes the
        // base and its fourth power. Widening to long first is needed because Math.Abs throws on
        // int.MinValue.
        for (uint bits = (uint)Math.Abs((long)exponent); bits != 0; bits >>= 1)
        {
            if ((bits & 1) != 0)
                result *= baseValue;
            // After the last bit nothing would read another square.
            if (bits != 1)
                baseValue *= baseValue;
        }
        return exponent > 0 ? result : One / result;
    }

    /// <summary>The root, rounded to so many decimals.</summary>
    public static BigNum Sqrt(BigNum value, int precision)
    {
        if (value.IsNegative())
            throw new ArgumentException("Cannot calculate square root of a negative number.");
        if (value.IsZero())
            return Zero;
        if (value == One)
            return One;

        // The double's root has some 16 digits right; each step of Newton's method doubles them.
        bool isOdd = value.Exponent % 2 != 0;
        // Only an even exponent can be halved, so an odd one lends a ten to the mantissa: 4 × 10^3
        // is taken as 40 × 10^2, with root 6.32 × 10^1.
        BigNum root = new(Math.Sqrt(isOdd ? value.Mantissa * 10.0 : value.Mantissa));
        root.Exponent += (isOdd ? value.Exponent - 1 : value.Exponent) / 2;
        for (int i = 0; i < 2; i++)
            root = (root + Divide(value, root, MAX_MANTISSA_DIGITS)) * Half;
        return Round(root, precision);
    }
}
