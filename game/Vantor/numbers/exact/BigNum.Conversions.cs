using System.Globalization;

namespace KOL.Base;

public partial struct BigNum
{
    public static implicit operator BigNum(int value) => new(value);
    public static implicit operator BigNum(long value) => new(value);
    /// <summary>
    /// A decimal can have more digits than a mantissa; the constructor drops the last ones.
    /// </summary>
    public static implicit operator BigNum(decimal value) => new(value);
    public static explicit operator BigNum(double value) => new(value);
    public static explicit operator BigNum(float value) => new(value);

    public static explicit operator long(BigNum value) => value.ToInteger<long>();
    public static explicit operator int(BigNum value) => value.ToInteger<int>();
    public static explicit operator short(BigNum value) => value.ToInteger<short>();
    public static explicit operator sbyte(BigNum value) => value.ToInteger<sbyte>();
    public static explicit operator ulong(BigNum value) => value.ToInteger<ulong>();
    public static explicit operator uint(BigNum value) => value.ToInteger<uint>();
    public static explicit operator ushort(BigNum value) => value.ToInteger<ushort>();
    public static explicit operator byte(BigNum value) => value.ToInteger<byte>();

    /// <summary>
    /// WholePart is exact up to exponent zero. Larger exponents go through BigInteger, since
    /// WholePart stops at the limits of Int128.
    /// </summary>
    public static explicit operator BigInteger(BigNum value) =>
        value.Exponent <= 0 ? (BigInteger)value.WholePart : value.Mantissa * BigInteger.Pow(10, value.Exponent);

    public static explicit operator double(BigNum value) => Finite(value.ToDouble(), "Double");
    /// <summary>
    /// The inner cast comes before the check, so that a double such as 10^300, too large for float,
    /// becomes infinity and is caught.
    /// </summary>
    public static explicit operator float(BigNum value) => (float)Finite((float)value.ToDouble(), "Single");

    public static explicit operator decimal(BigNum value)
    {
        // A decimal has at most 28 decimals. The check also limits both loops to 28 steps, and the
        // cast to long keeps Math.Abs from throwing on int.MinValue.
        if (Math.Abs((long)value.Exponent) > 28)
            throw OutsideTheRange("Decimal");
        decimal result = value.Mantissa;
        try
        {
            for (int e = value.Exponent; e > 0; e--)
                result *= 10;
        }
        catch (OverflowException)
        {
            throw OutsideTheRange("Decimal");
        }
        // The mantissa fits into a decimal with 28 decimals, so these divisions lose no digit.
        for (int e = value.Exponent; e < 0; e++)
            result /= 10;
        return result;
    }

    /// <summary>
    /// Unlike the cast to long this doesn't throw: 10^30 gives long.MaxValue.
    /// </summary>
    public static long ToInt64(BigNum value) => value.GetWholePart();
    public static bool IsInInt64Range(BigNum num) => num.WholePart >= long.MinValue && num.WholePart <= long.MaxValue;

    readonly T ToInteger<T>() where T : IBinaryInteger<T>, IMinMaxValue<T>
    {
        // Unsigned types have zero as MinValue. Without this check -0.5 would pass the range check
        // below as 0.
        if (IsNegative() && T.IsZero(T.MinValue))
            throw new OverflowException($"Cannot convert negative value to {typeof(T).Name}.");
        // Int128 covers the limits of both long and ulong, so one comparison serves each target
        // type.
        Int128 whole = WholePart;
        return whole >= Int128.CreateChecked(T.MinValue) && whole <= Int128.CreateChecked(T.MaxValue)
            ? T.CreateChecked(whole)
            : throw OutsideTheRange(typeof(T).Name);
    }

    // Reading the digits as text gives the nearest double; 3 × 10^-1 would be 0.30000000000000004.
    readonly double ToDouble() => double.Parse(string.Create(CultureInfo.InvariantCulture, $"{Mantissa}E{Exponent}"), CultureInfo.InvariantCulture);

    static double Finite(double value, string type) => double.IsFinite(value) ? value : throw OutsideTheRange(type);
    static OverflowException OutsideTheRange(string type) => new($"Value is outside the range of the {type} type.");
}
