/*
 * Holds a decimal number as a 64-bit mantissa and a power of ten, with the settings, constants and
 * constructors that the arithmetic builds on. Constructors from numbers lead to Shape, which
 * applies the static settings, while the one taking a pair stores it unchanged. Double and float
 * come in through their text and Parse. The settings are shared by the whole process and act when
 * a number is built, so changing them leaves existing values as they are.
 */
using System.Globalization;
using System.Runtime.Serialization;
using Newtonsoft.Json;

namespace KOL.Base;

/// <summary>An exact decimal number of up to 18 digits: Mantissa × 10^Exponent.</summary>
[DataContract, JsonObject(MemberSerialization.OptIn)]
public partial struct BigNum
{
    public const int MAX_MANTISSA_DIGITS = 18;
    public const long MAX_MANTISSA_VALUE = 999999999999999999;
    public const long MIN_MANTISSA_VALUE = -999999999999999999;
    public const long MANTISSA_OVERFLOW = 1000000000000000000;

    /// <summary>Significant digits of quotients, and the decimals that AlwaysTruncate keeps.</summary>
    public static int Precision { get; set; } = MAX_MANTISSA_DIGITS;
    /// <summary>
    /// Makes Shape round to Precision decimals, which also turns smaller numbers into zero.
    /// </summary>
    public static bool AlwaysTruncate { get; set; }
    /// <summary>
    /// Makes Shape remove trailing zeros, so that equal numbers have the same pair: 1200 is stored
    /// as 12 × 10^2.
    /// </summary>
    public static bool AlwaysNormalize { get; set; } = true;

    // The constants below are built with the settings and the powers, so these stand first.
    public static readonly long[] PowersOf10 = [.. Enumerable.Range(0, 19).Select(power => (long)BigInteger.Pow(10, power))];

    public static readonly BigNum Half = new(5, -1);
    public static readonly BigNum Hundred = 100;
    public static readonly BigNum Thousand = 1000;
    public static readonly BigNum Million = 1000000;
    public static readonly BigNum Billion = 1000000000;
    /// <summary>
    /// Both limits of long have nineteen digits and lose the last one here, which leaves
    /// ∓9223372036854775800.
    /// </summary>
    public static readonly BigNum Int64Min = long.MinValue;
    public static readonly BigNum Int64Max = long.MaxValue;
    public static readonly BigNum Sqrt2 = new(1414213562373095, -15);
    public static readonly BigNum Sqrt3 = new(1732050807568877, -15);
    public static readonly BigNum DegToRad = new(1745329251994330, -17);
    public static readonly BigNum RadToDeg = new(5729577951308232, -14);

    public static BigNum Zero => default;
    /// <summary>
    /// The pair constructor is used for these values, so the settings don't touch them.
    /// </summary>
    public static BigNum One => new((1, 0));
    public static BigNum Ten => new((1, 1));
    public static BigNum OneHalf => new((5, -1));
    public static BigNum MinusOne => new((-1, 0));

    /// <summary>
    /// Only Mantissa and Exponent are serialized. Setting them directly goes past NormalizeMantissa
    /// and Shape, so trailing zeros or a nineteenth digit stay.
    /// </summary>
    [DataMember(Order = 0)] public long Mantissa { get; set; }
    [DataMember(Order = 1)] public int Exponent { get; set; }

    public BigNum(long mantissa, int exponent) => this = Shape(NormalizeMantissa(mantissa, exponent));

    /// <summary>Keeps the pair as it is, trailing zeros and a nineteenth digit included.</summary>
    public BigNum((long mantissa, int exponent) pair) => (Mantissa, Exponent) = pair;

    public BigNum(int value) : this(value, 0) { }
    public BigNum(long value) : this(value, 0) { }

    public BigNum(long numerator, long denominator)
    {
        if (denominator == 0)
            throw new DivideByZeroException("Denominator cannot be zero.");
        this = Divide(new BigNum(numerator), new BigNum(denominator));
    }

    public BigNum(double value)
    {
        ThrowIfNotFinite(value);
        // "R" gives the shortest text that reads back as the same double, so 0.1 becomes exactly 1
        // × 10^-1.
        this = Parse(value.ToString("R", CultureInfo.InvariantCulture));
    }

    /// <summary>
    /// Floats need their own text: widened to double, 0.1f would be read as 0.10000000149011612.
    /// </summary>
    public BigNum(float value)
    {
        ThrowIfNotFinite(value);
        this = Parse(value.ToString("R", CultureInfo.InvariantCulture));
    }

    public BigNum(decimal value)
    {
        Span<int> bits = stackalloc int[4];
        decimal.GetBits(value, bits);
        // The first three ints are the low, middle and high parts of a 96-bit integer. The casts
        // to uint keep a set top bit from spreading as a sign.
        var digits = (Int128)new UInt128((uint)bits[2], (ulong)(uint)bits[1] << 32 | (uint)bits[0]);
        // The limit of long.MaxValue lets a nineteenth digit stay where 64 bits hold it.
        this = Shape(new BigNum(Cut(value < 0 ? -digits : digits, -value.Scale, long.MaxValue)));
    }

    public BigNum(BigInteger value)
    {
        int excess = 0;
        // Values within 64 bits are kept whole. Larger ones keep their first 18 digits: 10^20 has
        // 21, so excess is 3.
        if (value < long.MinValue || value > long.MaxValue)
            excess = BigInteger.Abs(value).ToString(CultureInfo.InvariantCulture).Length - MAX_MANTISSA_DIGITS;
        this = Shape(new BigNum(((long)(value / BigInteger.Pow(10, excess)), excess)));
    }

    public readonly int Sign => Math.Sign(Mantissa);
    public readonly int SignificantDigits => GetSignificantDigits(Mantissa);
    /// <summary>
    /// Digits before the decimal point, zero or negative for small numbers: 1234 × 10^-2 has 2, 5 ×
    /// 10^-3 has -2.
    /// </summary>
    public readonly int Length => SignificantDigits + Exponent;
    public readonly int DecimalPlaces => PlacesRightOfDecimal(this);
    public readonly long WholeValue => GetWholePart();

    public readonly bool IsZero() => Mantissa == 0;
    public readonly bool IsPositive() => Mantissa > 0;
    public readonly bool IsNegative() => Mantissa < 0;

    /// <summary>
    /// Must run before Parse, which would read the text of NaN or infinity as zero.
    /// </summary>
    static void ThrowIfNotFinite(double value)
    {
        if (double.IsInfinity(value))
            throw new OverflowException("Infinity cannot be represented as a LongDecimal.");
        if (double.IsNaN(value))
            throw new NotFiniteNumberException("NaN cannot be represented as a LongDecimal.");
    }
}
