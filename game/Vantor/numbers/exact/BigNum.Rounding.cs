/*
 * Rounds to a number of decimals, or to whole numbers. The shorter Round overloads end in the one
 * with a strategy, which splits the mantissa by a power of ten and decides by the remainder. Floor
 * and Ceiling correct the whole part, which is cut toward zero, and Truncate picks between them by
 * sign.
 */
namespace KOL.Base;

public partial struct BigNum
{
    public static BigNum Round(BigNum value) => Round(value, 0);
    public static BigNum Round(BigNum value, int precision) => Round(value, precision, RoundingStrategy.AwayFromZero);

    /// <summary>Keeps so many decimals; a negative precision rounds to tens, hundreds and so on.</summary>
    public static BigNum Round(BigNum value, int precision, RoundingStrategy strategy)
    {
        value = Normalize(value);
        // 1.256 is 1256 × 10^-3, so precision 2 drops one digit; 1234 at precision -2 drops two
        // and leaves 12 × 10^2.
        long dropped = -(long)value.Exponent - precision;
        if (value.IsZero() || dropped <= 0)
            return value;
        if (dropped > MAX_MANTISSA_DIGITS)
            return Zero;

        long power = GetPowerOf10((int)dropped);
        var (kept, rest) = Math.DivRem(value.Mantissa, power);
        // For 1256 and one dropped digit, kept is 125 and rest 6; 6 is above 5, so 126 and thus
        // 1.26.
        int half = Math.Abs(rest).CompareTo(power / 2);
        bool isUp = strategy switch
        {
            RoundingStrategy.AwayFromZero => half >= 0,
            RoundingStrategy.ToEven => half > 0 || half == 0 && kept % 2 != 0,
            _ => false,
        };
        // Adding the sign moves away from zero, so -2.5 becomes -3.
        if (isUp)
            kept += value.Sign;
        return kept == 0 ? Zero : new BigNum((kept, -precision));
    }

    public static BigNum Floor(BigNum value)
    {
        if (value.Exponent >= 0)
            return value;
        BigNum whole = value.GetWholePart();
        // -2.5 has the whole part -2, which lies above it, so one is subtracted.
        return value < whole ? whole - One : whole;
    }

    public static BigNum Ceiling(BigNum value)
    {
        if (value.Exponent >= 0)
            return value;
        BigNum whole = value.GetWholePart();
        return value > whole ? whole + One : whole;
    }

    public static BigNum Truncate(BigNum value) => value.IsNegative() ? Ceiling(value) : Floor(value);
}
