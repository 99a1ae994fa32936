/*
 * Checks the decimal number type that stores a whole mantissa and a power of ten, so 0.1 is held
 * without binary error. Of parses the inputs and Pair shows the stored form, which reveals whether
 * trailing zeros were removed and digits cut. The tests go through construction, arithmetic,
 * rounding, order, conversion and JSON. Precision and AlwaysTruncate are static settings, so the
 * test that changes them has to restore them.
 */
using KOL.Base;
using Newtonsoft.Json;

public class ExactBigNumTests
{
    static BigNum Of(string text) => BigNum.Parse(text);
    static (long, int) Pair(BigNum value) => (value.Mantissa, value.Exponent);

    [Fact]
    public void NumbersHoldEighteenDigits()
    {
        // Trailing zeros move into the exponent: 1200 is stored as 12 and 2.
        Assert.Equal((12, 2), Pair(1200));
        // The nineteenth digit is cut, not rounded, so the 9 at the end leaves the 8 before it
        // unchanged.
        Assert.Equal((123456789012345678, 1), Pair(1234567890123456789));
        Assert.Equal((123456789012345678, 2), Pair(new BigNum(BigInteger.Parse("12345678901234567890"))));
        Assert.Equal((1, -1), Pair(new BigNum(0.1)));
        Assert.Equal((1, -1), Pair(new BigNum(0.1f)));
        Assert.Equal((-15, -1), Pair(-1.50m));
        Assert.Equal((1234567890123456789, -9), Pair(1234567890.12345678901234m));
        Assert.Equal("Infinity cannot be represented as a LongDecimal.", Assert.Throws<OverflowException>(() => new BigNum(double.NegativeInfinity)).Message);
        Assert.Throws<NotFiniteNumberException>(() => new BigNum(float.NaN));
    }

    /// <summary>
    /// Operands are also limited to eighteen digits: the last 9 of -8999999999999999999 is lost, so
    /// adding 9e18 leaves 10 and not 1. When the exponents lie too far apart, the smaller number
    /// vanishes.
    /// </summary>
    [Theory]
    [InlineData("0.1", "0.2", "0.3")]
    [InlineData("1e20", "1", "100000000000000000000")]
    [InlineData("1e20", "123456789012345678", "1.00123456789012345e20")]
    [InlineData("9e18", "-8999999999999999999", "10")]
    [InlineData("1e20", "-99999999999999999", "9.99e19")]
    [InlineData("1e300", "-1e-300", "1e300")]
    public void Sums(string a, string b, string sum)
    {
        Assert.Equal(Of(sum), Of(a) + Of(b));
        Assert.Equal(Of(sum), Of(b) + Of(a));
        Assert.Equal(Of(sum), Of(a) - -Of(b));
    }

    /// <summary>
    /// Zero must drop its exponent, or the result would be stored as zero with an exponent of 40.
    /// </summary>
    [Fact]
    public void NothingLeftIsPlainZero() => Assert.Equal((0, 0), Pair(Of("5e40") - Of("5e40")));

    [Fact]
    public void ProductsAndQuotientsKeepEighteenDigits()
    {
        Assert.Equal((333333333333333333, -18), Pair(new BigNum(1L, 3L)));
        // The exact product has 36 digits, 999999999999999998 followed by seventeen zeros and a 1.
        // The first eighteen remain and the exponent counts the rest.
        Assert.Equal((999999999999999998, 18), Pair(new BigNum(999999999999999999) * 999999999999999999));
        Assert.Equal((125, -3), Pair((BigNum)1 / 8));
        // The remainder takes the sign of the divisor, unlike int, where -7 % 3 is -1.
        Assert.Equal(2, (BigNum)(-7) % 3);
        Assert.Equal("Cannot divide by zero.", Assert.Throws<DivideByZeroException>(() => BigNum.One / 0).Message);
        Assert.Equal("Denominator cannot be zero.", Assert.Throws<DivideByZeroException>(() => new BigNum(1L, 0L)).Message);
    }

    [Fact]
    public void PowersAndRoots()
    {
        Assert.Equal(Of("1.126162419264"), BigNum.Pow(Of("1.02"), 6));
        Assert.Equal(Of("0.125"), BigNum.Pow(2, -3));
        Assert.Equal(Of("1e400"), BigNum.Pow(10, 400));
        Assert.Throws<DivideByZeroException>(() => BigNum.Pow(0, -1));
        // The second argument is the number of decimals, and the last one is rounded:
        // 1.41421356237 ends in 24.
        Assert.Equal(Of("1.4142135624"), BigNum.Sqrt(2, 10));
        Assert.Equal(Of("11111.11"), BigNum.Sqrt(123456789, 2));
        Assert.Equal(Of("1e350"), BigNum.Sqrt(Of("1e700"), 2));
        Assert.Equal(Of("0.001"), BigNum.Sqrt(Of("0.000001"), 9));
    }

    /// <summary>
    /// The three results are for halves going away from zero, which is the default, for halves
    /// going to the even neighbour, and for plain cutting. A negative precision rounds before the
    /// point: 1250 with -2 gives 1300, 1200 and 1200.
    /// </summary>
    [Theory]
    [InlineData("-0.6", 0, "-1", "-1", "0")]
    [InlineData("0.5", 0, "1", "0", "0")]
    [InlineData("2.5", 0, "3", "2", "2")]
    [InlineData("-3.5", 0, "-4", "-4", "-3")]
    [InlineData("1250", -2, "1300", "1200", "1200")]
    [InlineData("2.345", 2, "2.35", "2.34", "2.34")]
    [InlineData("0.4e-18", 0, "0", "0", "0")]
    public void Rounding(string value, int precision, string away, string even, string towardZero)
    {
        Assert.Equal(Of(away), BigNum.Round(Of(value), precision));
        Assert.Equal(Of(even), BigNum.Round(Of(value), precision, RoundingStrategy.ToEven));
        Assert.Equal(Of(towardZero), BigNum.Round(Of(value), precision, RoundingStrategy.TowardZero));
    }

    /// <summary>
    /// However close to zero, -1e-30 is still negative, so its floor is -1 while its ceiling is 0.
    /// </summary>
    [Theory]
    [InlineData("-1.5", -2, -1, -1)]
    [InlineData("1.5", 1, 2, 1)]
    [InlineData("-1e-30", -1, 0, 0)]
    [InlineData("7", 7, 7, 7)]
    public void WholeNumbers(string value, int floor, int ceiling, int truncated)
    {
        Assert.Equal(floor, BigNum.Floor(Of(value)));
        Assert.Equal(ceiling, BigNum.Ceiling(Of(value)));
        Assert.Equal(truncated, BigNum.Truncate(Of(value)));
    }

    [Fact]
    public void Order()
    {
        // Neither mantissa nor exponent decides alone: 1e-40 lies above 0, and 1.1e19 has the
        // smaller exponent of the two near 1e19 but is the larger number.
        BigNum[] ascending = [Of("-1e40"), -50, -3, Of("-1.5"), Of("-1.4"), 0, Of("1e-40"), 1, Of("1e19"), Of("1.1e19"), Of("1e40")];
        for (int i = 0; i < ascending.Length; i++)
            for (int j = 0; j < ascending.Length; j++)
                Assert.Equal(i.CompareTo(j), ascending[i].CompareTo(ascending[j]));

        // Built from a pair, the number keeps 100 and -2 as given. It must still equal 1 and share
        // its hash code, or dictionary lookups would miss it.
        var raw = new BigNum((100, -2));
        Assert.Equal(BigNum.One, raw);
        Assert.Equal(BigNum.One.GetHashCode(), raw.GetHashCode());
        Assert.True(BigNum.Equals(Of("1.234"), Of("1.231"), 2));
        Assert.Equal("Object is not a LongDecimal (Parameter 'obj')", Assert.Throws<ArgumentException>(() => raw.CompareTo("1")).Message);
    }

    [Fact]
    public void IntegersOutsideTheirRangeAreRefused()
    {
        static string Error(Action convert) => Assert.Throws<OverflowException>(convert).Message;

        Assert.Equal(-3, (int)Of("-3.7"));
        Assert.Equal(long.MaxValue, (long)new BigNum((long.MaxValue, 0)));
        Assert.Equal(10000000000000000000, (ulong)Of("1e19"));
        // GetWholePart stops at the largest long, where the cast on the next line throws.
        Assert.Equal(long.MaxValue, Of("1e19").GetWholePart());
        Assert.Equal("Value is outside the range of the Int64 type.", Error(() => _ = (long)Of("1e19")));
        Assert.Equal("Value is outside the range of the Int64 type.", Error(() => _ = (long)Of("-1e99")));
        Assert.Equal("Value is outside the range of the Int32 type.", Error(() => _ = (int)(BigNum)(1L << 40)));
        // The sign is checked before the fraction is dropped, so -0.5 is refused although it would
        // cut to 0.
        Assert.Equal("Cannot convert negative value to Byte.", Error(() => _ = (byte)Of("-0.5")));
        Assert.Equal("Value is outside the range of the Decimal type.", Error(() => _ = (decimal)Of("8e28")));
        Assert.Equal("Value is outside the range of the Double type.", Error(() => _ = (double)Of("1e309")));
        Assert.Equal("Value is outside the range of the Single type.", Error(() => _ = (float)Of("1e39")));
        Assert.True(BigNum.IsInInt64Range(BigNum.Int64Max));
        // Adds 1000 because a smaller step could be lost: at nineteen digits, the last place that
        // is kept is worth ten.
        Assert.False(BigNum.IsInInt64Range(BigNum.Int64Max + 1000));
    }

    [Fact]
    public void FractionsComeBack()
    {
        Assert.Equal(0.3, (double)Of("0.3"));
        Assert.Equal(0.3f, (float)Of("0.3"));
        Assert.Equal(-1.25m, (decimal)Of("-1.25"));
        Assert.Equal(BigInteger.Pow(10, 30) * 12, (BigInteger)Of("1.2e31"));
        Assert.Equal(Of("-0.25"), Of("-1.25").GetFractionalPart());
    }

    [Fact]
    public void TruncationKeepsThePrecision()
    {
        (BigNum.AlwaysTruncate, BigNum.Precision) = (true, 2);
        // These settings act on the whole type, so the finally block must restore them, or other
        // tests would calculate with two decimals.
        try
        {
            // Despite the setting's name the digit is rounded here: 1.235 becomes 1.24, not 1.23.
            // The pairs on the next line both round to 1.23 and so compare as equal.
            Assert.Equal((124, -2), Pair(Of("1.235")));
            Assert.Equal(new BigNum((1234, -3)), new BigNum((1231, -3)));
        }
        finally
        {
            (BigNum.AlwaysTruncate, BigNum.Precision) = (false, BigNum.MAX_MANTISSA_DIGITS);
        }
    }

    [Fact]
    public void OnlyMantissaAndExponentAreStored()
    {
        // The pair is written as it stands, without moving the zero of -150 into the exponent, and
        // reading returns the same form.
        string json = JsonConvert.SerializeObject(new BigNum((-150, 3)));
        Assert.Equal("""{"Mantissa":-150,"Exponent":3}""", json);
        Assert.Equal((-150, 3), Pair(JsonConvert.DeserializeObject<BigNum>(json)));
    }
}
