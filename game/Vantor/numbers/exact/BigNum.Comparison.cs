/*
 * Compares numbers by value, also when their exponents differ. The relational operators rest on
 * CompareTo, which looks at the signs and then aligns the mantissas. Equality instead passes both
 * numbers through Shape and compares the pairs, so the settings affect == but not the order of two
 * BigNums.
 */
namespace KOL.Base;

public partial struct BigNum : IEquatable<BigNum>, IComparable<BigNum>, IComparable
{
    public static bool operator ==(BigNum left, BigNum right) => Equals(left, right);
    public static bool operator !=(BigNum left, BigNum right) => !Equals(left, right);
    public static bool operator <(BigNum left, BigNum right) => left.CompareTo(right) < 0;
    public static bool operator >(BigNum left, BigNum right) => left.CompareTo(right) > 0;
    public static bool operator <=(BigNum left, BigNum right) => left.CompareTo(right) <= 0;
    public static bool operator >=(BigNum left, BigNum right) => left.CompareTo(right) >= 0;

    public readonly int CompareTo(BigNum other)
    {
        // Two zeros compare as equal here whatever their exponents, and below this line both
        // numbers are nonzero with the same sign.
        if (Sign != other.Sign || IsZero())
            return Sign.CompareTo(other.Sign);
        // Swapped so that the higher exponent is aligned downwards, which drops no digit: 5
        // against 2 × 10^1 compares 20 with 5 and negates the result.
        if (Exponent < other.Exponent)
            return -other.CompareTo(this);
        // What doesn't fit into 64 bits is larger than any mantissa.
        return AlignExponent(this, other.Exponent, out long aligned) ? aligned.CompareTo(other.Mantissa) : Sign;
    }

    public readonly int CompareTo(long other) => CompareTo(new BigNum(other));
    public readonly int CompareTo(int other) => CompareTo(new BigNum(other));
    public readonly int CompareTo(decimal other) => CompareTo(new BigNum(other));
    /// <summary>
    /// NaN and infinity throw here, since the constructor refuses them.
    /// </summary>
    public readonly int CompareTo(double other) => CompareTo(new BigNum(other));
    public readonly int CompareTo(float other) => CompareTo(new BigNum(other));

    /// <summary>
    /// Null sorts before every number. A boxed int or double is refused, not converted.
    /// </summary>
    public readonly int CompareTo(object obj) => obj switch
    {
        null => 1,
        BigNum other => CompareTo(other),
        _ => throw new ArgumentException("Object is not a LongDecimal", nameof(obj)),
    };

    public readonly override bool Equals(object obj) => obj is BigNum other && Equals(this, other);
    public readonly bool Equals(BigNum other) => Equals(this, other);

    public static bool Equals(BigNum left, BigNum right)
    {
        left = Shape(left);
        right = Shape(right);
        return left.Mantissa == right.Mantissa && left.Exponent == right.Exponent;
    }

    /// <summary>Whether both are the same when rounded to so many decimals.</summary>
    public static bool Equals(BigNum left, BigNum right, int precision)
    {
        if (AlwaysTruncate)
            precision = Math.Min(precision, Precision);
        // This is no tolerance: at precision 0, 1.4 and 1.5 differ, while 1.5 and 2.4 are equal.
        return Equals(Round(left, precision), Round(right, precision));
    }

    public readonly override int GetHashCode()
    {
        // 10 × 10^0 and 1 × 10^1 are equal under AlwaysNormalize, so they need the same hash code.
        BigNum value = AlwaysNormalize ? Normalize(this) : this;
        return unchecked(value.Mantissa.GetHashCode() * 397) ^ value.Exponent;
    }
}
