/*
 * Checks how BigNum turns into text and back. The formatting tests build a value from a mantissa
 * and a power of ten, or by parsing, and compare its text under two fixed cultures, so the
 * machine's own culture doesn't decide those results. The parsing tests go the other way and look
 * at the stored mantissa and exponent, which shows normalisation and precision limits that a
 * comparison of values would hide.
 */
using System.Globalization;
using KOL.Base;

public class ExactBigNumTextTests
{
    static readonly CultureInfo English = CultureInfo.GetCultureInfo("en-US");
    static readonly CultureInfo German = CultureInfo.GetCultureInfo("de-DE");

    /// <summary>
    /// The call without a culture keeps stored trailing zeros, so (100, -2) is 1.00, while the
    /// German overload drops them and gives 1. The two also switch to scientific notation at
    /// different sizes: 123 with exponent 9 is written out by the first and becomes 1,23E+11 in the
    /// second.
    /// </summary>
    [Theory]
    [InlineData(0, 5, "0", "0")]
    [InlineData(1, 11, "1E+11", "1E+11")]
    [InlineData(1, 10, "10000000000", "10000000000")]
    [InlineData(123, 9, "123000000000", "1,23E+11")]
    [InlineData(-123, -15, "-1.23E-13", "-1,23E-13")]
    [InlineData(100, -2, "1.00", "1")]
    [InlineData(-12345, -2, "-123.45", "-123,45")]
    [InlineData(5, -3, "0.005", "0,005")]
    [InlineData(long.MinValue, 0, "-9223372036854775808", "-9,223372036854775808E+18")]
    public void PlainText(long mantissa, int exponent, string text, string german)
    {
        var value = new BigNum((mantissa, exponent));
        Assert.Equal(text, value.ToString());
        Assert.Equal(german, value.ToString(German));
    }

    /// <summary>
    /// Halves round away from zero: 2.345 gives 2.35 and -2.5 gives -3. A negative value that
    /// rounds to zero loses its sign. Rounding may carry into the exponent, as 0.00099999999
    /// becomes 1.0000E-03. An unknown or empty format falls back to plain text.
    /// </summary>
    [Theory]
    [InlineData("1.5", "F", "1.50")]
    [InlineData("1.05", "f2", "1.05")]
    [InlineData("-0.5", "F2", "-0.50")]
    [InlineData("-0.001", "F2", "0.00")]
    [InlineData("2.345", "F2", "2.35")]
    [InlineData("-2.5", "F0", "-3")]
    [InlineData("12e19", "F1", "120000000000000000000.0")]
    [InlineData("0.125", "P", "12.50%")]
    [InlineData("-1234.5", "C", "-$1234.50")]
    [InlineData("0", "E", "0.000000E+00")]
    [InlineData("5", "E0", "5.E+00")]
    [InlineData("123456789", "E2", "1.23E+08")]
    [InlineData("0.000123456789", "E6", "1.235000E-04")]
    [InlineData("0.00099999999", "E4", "1.0000E-03")]
    [InlineData("1234.5", "X", "1234.5")]
    [InlineData("1234.5", "", "1234.5")]
    public void Formats(string value, string format, string text) => Assert.Equal(text, BigNum.Parse(value).ToString(format, English));

    /// <summary>
    /// Letters count groups of integerNum digits, and surplus decimals are cut, not rounded. With
    /// groups of three, 1e81 is 27 groups, one past z, hence aa. With groups of four, 123456 is
    /// 12.3456 of the first group, hence 12.3a.
    /// </summary>
    [Theory]
    [InlineData("1234", 3, 2, "1.23a")]
    [InlineData("1234", 3, 0, "1a")]
    [InlineData("123456", 3, 2, "123.45a")]
    [InlineData("1234567", 3, 2, "1.23b")]
    [InlineData("1000000", 3, 2, "1b")]
    [InlineData("-100000", 3, 2, "-100a")]
    [InlineData("120", 3, 2, "120")]
    [InlineData("1.567", 3, 2, "1.56")]
    [InlineData("0.5", 3, 2, "0")]
    [InlineData("1e81", 3, 2, "1aa")]
    [InlineData("123456", 4, 1, "12.3a")]
    public void AlphabeticNotation(string value, int integerNum, int decimalNum, string text) =>
        Assert.Equal(text, BigNum.Parse(value).ToAlphabeticNotationString(integerNum, decimalNum, [.. "abcdefghijklmnopqrstuvwxyz"]));

    [Fact]
    public void AlphabeticNotationNeedsItsArguments()
    {
        // Both numbers are out of range here and the alphabet is null, so the name in the
        // exception also fixes the order of the checks: integerNum, decimalNum, alphabet. Nine is
        // still accepted for both numbers.
        Assert.Throws<ArgumentOutOfRangeException>("integerNum", () => BigNum.One.ToAlphabeticNotationString(10, 10, null));
        Assert.Throws<ArgumentOutOfRangeException>("decimalNum", () => BigNum.One.ToAlphabeticNotationString(9, 10, null));
        Assert.Throws<ArgumentOutOfRangeException>("alphabet", () => BigNum.One.ToAlphabeticNotationString(9, 9, []));
    }

    /// <summary>
    /// Eighteen significant digits are kept; digits cut from a whole number go into the exponent,
    /// so twenty digits give exponent 2. Trailing zeros are stripped, as 7.50 becomes 75 with
    /// exponent -1. A huge exponent is capped at 1000000000, and null reads as zero.
    /// </summary>
    [Theory]
    [InlineData("1.5e3", 15, 2)]
    [InlineData("0.05", 5, -2)]
    [InlineData(" -007.50 gold", -75, -1)]
    [InlineData("12abc", 12, 0)]
    [InlineData("abc", 0, 0)]
    [InlineData("1e", 1, 0)]
    [InlineData("1.2.3", 12, -1)]
    [InlineData("1,234", 1, 0)]
    [InlineData("12345678901234567890", 123456789012345678, 2)]
    [InlineData("0.1234567890123456789", 123456789012345678, -18)]
    [InlineData("5e99999999999", 5, 1000000000)]
    [InlineData(null, 0, 0)]
    public void ParsingStopsWhereTheNumberEnds(string text, long mantissa, int exponent)
    {
        BigNum value = BigNum.Parse(text);
        Assert.Equal((mantissa, exponent), (value.Mantissa, value.Exponent));
    }

    [Fact]
    public void ParsingKnowsTheCulture()
    {
        // With a culture given, the group separator is skipped instead of ending the number, as it
        // does in the cases above.
        Assert.Equal(1234.5m, BigNum.Parse("1,234.5", English));
        Assert.Equal(-1.2m, BigNum.Parse("  -0.0012e3", English));
        Assert.Equal(1.5m, BigNum.Parse("1,5", German));
        // Text without any digits still counts as parsed and yields zero.
        Assert.True(BigNum.TryParse("abc", out BigNum none));
        Assert.Equal(0, none);
    }
}
