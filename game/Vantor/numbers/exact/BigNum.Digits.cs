namespace KOL.Base;

public partial struct BigNum
{
    public static long GetPowerOf10(int power) => power >= 0
        ? PowersOf10[power]
        : throw new ArgumentOutOfRangeException(nameof(power), "Power must be a non-negative integer");

    internal static int GetSignificantDigits(long value)
    {
        ulong magnitude = Magnitude(value);
        int digits = 1;
        while (digits < PowersOf10.Length && magnitude >= (ulong)PowersOf10[digits])
            digits++;
        return digits;
    }

    internal static int PlacesLeftOfDecimal(BigNum x) => Math.Max(0, x.Length);
    internal static int PlacesRightOfDecimal(BigNum x) => Math.Max(0, -x.Exponent);

    /// <summary>The pair with at most 18 digits.</summary>
    internal static BigNum NormalizeMantissa(long mantissa, int exponent)
    {
        if (mantissa == 0)
            return Zero;
        return mantissa is > MAX_MANTISSA_VALUE or < MIN_MANTISSA_VALUE
            ? new BigNum((mantissa / 10, exponent + 1))
            : new BigNum((mantissa, exponent));
    }

    /// <summary>The same number without trailing zeros in the mantissa.</summary>
    internal static BigNum Normalize(BigNum value)
    {
        if (value.IsZero())
            return Zero;
        while (value.Mantissa % 10 == 0)
        {
            value.Mantissa /= 10;
            value.Exponent++;
        }
        return value;
    }

    // What the settings ask of every new number.
    static BigNum Shape(BigNum value)
    {
        if (AlwaysTruncate)
            value = Round(value, Precision);
        if (AlwaysNormalize)
            value = Normalize(value);
        return value.IsZero() ? Zero : value;
    }

    // Drops digits at the end until the mantissa is within the limit.
    static (long mantissa, int exponent) Cut(Int128 mantissa, int exponent, long limit = MAX_MANTISSA_VALUE)
    {
        for (; mantissa > limit || mantissa < -limit; exponent++)
            mantissa /= 10;
        return ((long)mantissa, exponent);
    }

    /// <summary>The source's mantissa at another exponent; false when it needs more than 64 bits there.</summary>
    internal static bool AlignExponent(BigNum source, int exponent, out long mantissa)
    {
        long distance = (long)source.Exponent - exponent;
        mantissa = 0;
        if (distance <= 0)
        {
            if (distance >= -MAX_MANTISSA_DIGITS)
                mantissa = source.Mantissa / GetPowerOf10((int)-distance);
            return true;
        }
        if (distance > MAX_MANTISSA_DIGITS)
            return false;
        Int128 aligned = (Int128)source.Mantissa * GetPowerOf10((int)distance);
        mantissa = (long)aligned;
        return mantissa == aligned;
    }

    /// <summary>The number without its decimals, the nearest 64-bit integer when it is larger than those.</summary>
    public readonly long GetWholePart() => (long)Int128.Clamp(WholePart, long.MinValue, long.MaxValue);

    public readonly BigNum GetFractionalPart()
    {
        if (Exponent >= 0)
            return Zero;
        return Exponent < -MAX_MANTISSA_DIGITS ? this : new BigNum(Mantissa % GetPowerOf10(-Exponent), Exponent);
    }

    // Exact for every number that some integer type can hold.
    readonly Int128 WholePart => Exponent switch
    {
        < -MAX_MANTISSA_DIGITS => 0,
        <= 0 => Mantissa / GetPowerOf10(-Exponent),
        <= MAX_MANTISSA_DIGITS + 1 => (Int128)Mantissa * GetPowerOf10(Exponent - 1) * 10,
        _ => Sign * Int128.MaxValue,
    };

    static ulong Magnitude(long value) => unchecked((ulong)(value < 0 ? -value : value));
}
