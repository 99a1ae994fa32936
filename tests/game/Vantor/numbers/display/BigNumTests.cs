/*
 * Checks the number type made for display, which holds a double together with a unit, each unit
 * being worth a factor of 1000. The tests cover how values are brought into range, conversion to
 * and from integers and floats, order, arithmetic, cutting of digits and JSON. Many expected
 * values are exact, because errors from dividing by 1000 must not show in the results.
 */
using Vantor;

public class BigNumTests
{
    static void AssertSame(BigNum expected, BigNum actual) => Assert.Equal(expected, actual);

    /// <summary>
    /// 1234.5 moves up one unit to 1.2345, and 0.5 in unit 2 moves down to 500 in unit 1. In unit 0
    /// there is nothing below, so 0.5 stays. Zero loses its unit, and infinity ends as 99 in the
    /// highest one.
    /// </summary>
    [Theory]
    [InlineData(1234.5, 0, 1.2345, 1)]
    [InlineData(0.5, 0, 0.5, 0)]
    [InlineData(0.5, 2, 500, 1)]
    [InlineData(-1234567, 0, -1.234567, 2)]
    [InlineData(0, 4000000000, 0, 0)]
    [InlineData(double.PositiveInfinity, 0, 99, uint.MaxValue)]
    public void ValueStaysBelowAThousand(double value, uint unit, double v, uint u)
    {
        var num = new BigNum(value, unit);
        Assert.Equal((v, u), (num.v, num.u));
    }

    /// <summary>
    /// 16777217 is the first whole number a float cannot hold, so a detour through float would be
    /// noticed.
    /// </summary>
    [Theory]
    [InlineData(1001)]
    [InlineData(16777217)]
    [InlineData(-2147483647)]
    [InlineData(2147483647)]
    public void IntegersComeBackExactly(int value)
    {
        BigNum num = value;
        Assert.Equal(value, (int)num);
        Assert.Equal(value, (long)num);
        Assert.Equal(value, (long)new BigNum(value));
        AssertSame(value, num.Truncate());
    }

    [Fact]
    public void LongIntegersComeBackExactly()
    {
        var random = new Random(7);
        for (int i = 0; i < 100000; i++)
        {
            // The limits go up to 2 to the power of 50, within what a double holds exactly, so any
            // difference comes from scaling into units and back.
            long value = random.NextInt64(1L << random.Next(10, 51));
            Assert.Equal(value, (long)new BigNum(value));
        }
    }

    [Fact]
    public void LossyConversionsFollowTheirRules()
    {
        // The implicit conversion takes the float as it is written, 0.1, while FromFloat keeps its
        // binary value, which is slightly larger.
        Assert.Equal(0.1, ((BigNum)0.1f).v);
        Assert.Equal(0.1f, BigNum.FromFloat(0.1f).v);
        // The same value becomes 3 as an int but 2 as a long.
        Assert.Equal(3, (int)new BigNum(2.9999999));
        Assert.Equal(2, (long)new BigNum(2.9999999));
        // There are two messages for each integer type: one for a number just past the limits,
        // such as 3e9, and one for a number far beyond them, such as 1e12.
        Assert.Equal("Value is outside the range of Int32", Assert.Throws<OverflowException>(() => (int)new BigNum(3e9)).Message);
        Assert.Equal("Value is too large for int conversion", Assert.Throws<OverflowException>(() => (int)new BigNum(1e12)).Message);
        Assert.Equal("Value is outside the range of Int64", Assert.Throws<OverflowException>(() => (long)new BigNum(9.3e18)).Message);
        Assert.Equal("Value is too large for long conversion", Assert.Throws<OverflowException>(() => (long)new BigNum(1e20)).Message);
        Assert.Equal("Value is too large to convert to float", Assert.Throws<OverflowException>(() => (float)new BigNum(1e39)).Message);
        Assert.Equal("Value is too large to convert to double", Assert.Throws<OverflowException>(() => (double)new BigNum(2, 103)).Message);
    }

    [Fact]
    public void LargerUnitsOfNegativeNumbersAreSmaller()
    {
        BigNum[] ascending = [BigNum.MinValue, -5000, -5, -3, -0.5, 0, 0.5, 3, 5000, new(1, 40), BigNum.MaxValue];
        for (int i = 0; i < ascending.Length; i++)
            for (int j = 0; j < ascending.Length; j++)
            {
                // Comparing the indexes gives the expected sign for each pair, so the array must
                // stay sorted. It includes -5000, whose unit is larger than that of -5 although
                // the number is smaller.
                Assert.Equal(i.CompareTo(j), ascending[i].CompareTo(ascending[j]));
                Assert.Equal(i >= j, ascending[i] >= ascending[j]);
            }
        // Values of the same unit that differ by only a millionth count as equal.
        Assert.Equal(new BigNum(1.000001, 1), new BigNum(1.000002, 1));
        Assert.NotEqual(new BigNum(1, 1), new BigNum(1, 2));
    }

    [Fact]
    public void Arithmetic()
    {
        AssertSame(1001, new BigNum(1000) + 1);
        AssertSame(-999000, new BigNum(1000) - 1000000);
        AssertSame(new BigNum(6, 5), new BigNum(2, 2) * new BigNum(3, 3));
        AssertSame(0.002, new BigNum(2) / 1000);
        // Even the product of the two largest numbers must not wrap round or fall back to the
        // maximum.
        Assert.True(BigNum.MaxValue * BigNum.MaxValue > BigNum.MaxValue);
        AssertSame(15, BigNum.Lerp(10, 20, 0.5f));
        AssertSame(6, BigNum.Log(1000000, 10));
        Assert.Equal("Division by zero is not allowed", Assert.Throws<DivideByZeroException>(() => BigNum.One / 0).Message);
    }

    /// <summary>
    /// 10 to the power of 400 is 10 times 1000 to the power of 133. It and the last case exceed the
    /// largest double, near 1.8e308.
    /// </summary>
    [Theory]
    [InlineData(2, 10, 1.024, 1)]
    [InlineData(10, 400, 10, 133)]
    [InlineData(999, 200, 818.648829478636, 199)]
    public void PowersGoBeyondDoubles(double x, double y, double v, uint u)
    {
        BigNum power = BigNum.Pow(x, y);
        Assert.Equal(u, power.u);
        Assert.Equal(v, power.v, 1e-6);
    }

    /// <summary>
    /// These are the values the approximation yields, not true roots: 100 gives 9.5625 and 0.5
    /// gives 0.
    /// </summary>
    [Theory]
    [InlineData(100, 9.5625)]
    [InlineData(2, 1)]
    [InlineData(0.5, 0)]
    [InlineData(1, 1)]
    public void RootsAreApproximate(double value, double root) => Assert.Equal(root, BigNum.Sqrt(value).v);

    [Fact]
    public void CuttingKeepsWhatWasWritten()
    {
        // As doubles, 1.15 times 100 is slightly below 115, so a plain floor would give 1.14.
        Assert.Equal(1.15, new BigNum(1.15).CutOff(2, CUTOFF_TYPE.Floor).v);
        Assert.Equal(1.24, new BigNum(1.231, 3).CutOff(2, CUTOFF_TYPE.Ceil).v);
        // Three live digits include those before the point, which leaves one decimal for 12.35.
        Assert.Equal(12.4, new BigNum(12.35).CutOffLiveDigit(3, CUTOFF_TYPE.Round).v);
        Assert.Equal(1.234, new BigNum(1234).CutOffLiveDigit(1, CUTOFF_TYPE.Floor).v);
        Assert.Equal(-3, new BigNum(-3).Truncate().v);
        AssertSame(1234, new BigNum(1234.9).Truncate());
        Assert.Throws<ArgumentOutOfRangeException>("type", () => new BigNum(1).CutOff(1, (CUTOFF_TYPE)9));
    }

    [Fact]
    public void RawValuesTravelAsTheyAre()
    {
        // JSON written before num.v is read carries the 5000 in unit 0 just as it was set; written
        // after the read, it carries 5 in unit 1. The order of these lines therefore matters.
        BigNum num = default;
        num.v = 5000;
        Assert.Equal("""{"v":5000.0,"u":0}""", num.ToJson());
        Assert.Equal(5000, BigNum.FromJson(num.ToJson()).v);
        Assert.Equal(5, num.v);
        Assert.Equal("""{"v":5.0,"u":1}""", num.ToJson());
    }
}
