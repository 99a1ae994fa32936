/*
 * Checks how display numbers are written and read as text. Units appear as letters, with a for
 * thousands and b for millions, and the settings or a named format decide how many digits are
 * shown. Other tests cover the full digits without unit and the parsing of plain, lettered and
 * scientific text.
 */
using Vantor;

public class BigNumTextTests
{
    /// <summary>
    /// Two decimals are cut, not rounded: 45.678901 million becomes 45.67b.
    /// </summary>
    [Theory]
    [InlineData(0, "0")]
    [InlineData(999, "999")]
    [InlineData(1000, "1a")]
    [InlineData(1234567, "1.23b")]
    [InlineData(45678901, "45.67b")]
    [InlineData(-1234, "-1.23a")]
    public void ShortText(double value, string text) => Assert.Equal(text, new BigNum(value).ToString());

    [Fact]
    public void SettingsDecideHowMuchIsWritten()
    {
        BigNumSetting setting = BigNumSetting.Instance;
        (int full, int point) = (setting.FullStringDigit, setting.PointDigit);
        // The settings are one shared object, so they must be put back even when an assertion
        // fails, or later tests would write other texts.
        try
        {
            (setting.FullStringDigit, setting.PointDigit) = (5, 0);
            // Five digits still fit the limit and are written in full; the sixth brings the unit
            // back, here without decimals.
            Assert.Equal("12,345", new BigNum(12345).ToString());
            Assert.Equal("123a", new BigNum(123456).ToString());
        }
        finally
        {
            (setting.FullStringDigit, setting.PointDigit) = (full, point);
        }
    }

    /// <summary>
    /// The letters count like spreadsheet columns, without a zero: 26 is z, 27 is aa as 26 + 1, and
    /// 702 is zz as 26 times 26 + 26.
    /// </summary>
    [Theory]
    [InlineData(0u, "")]
    [InlineData(1u, "a")]
    [InlineData(26u, "z")]
    [InlineData(27u, "aa")]
    [InlineData(702u, "zz")]
    [InlineData(703u, "aaa")]
    [InlineData(uint.MaxValue, "mwlqkwu")]
    public void UnitLetters(uint unit, string letters)
    {
        Assert.Equal(letters, BigNum.GetUnitStr(unit));
        Assert.Equal(unit, BigNum.ParseUnit(letters));
    }

    /// <summary>
    /// Shows one unit less than usual, so 1.23c becomes 1234.56b. Below a million this leaves the
    /// plain number.
    /// </summary>
    [Theory]
    [InlineData(1234567890, "1234.56b")]
    [InlineData(1001000, "1001a")]
    [InlineData(1234, "1234")]
    [InlineData(12, "12")]
    public void OneUnitLower(double value, string text) => Assert.Equal(text, new BigNum(value).ToStringUpperDigit());

    /// <summary>
    /// No exponent may appear, however small the number. The last case is 2 to the power of 53
    /// minus 1, whose sixteen digits must all survive.
    /// </summary>
    [Theory]
    [InlineData(1.5, 2, "1500000")]
    [InlineData(1.2345678, 1, "1234.5678")]
    [InlineData(-0.00001234, 0, "-0.00001234")]
    [InlineData(9.007199254740991, 5, "9007199254740991")]
    public void AllDigits(double value, uint unit, string text) => Assert.Equal(text, new BigNum(value, unit).ToStringFull());

    /// <summary>
    /// Stat and Currency round to one decimal and drop it when it is zero, as in 2000a. CombatPower
    /// cuts, so 1234.567 gives 1234a and not 1235a.
    /// </summary>
    [Theory]
    [InlineData(123456, BigFormat.Stat, "123.5a")]
    [InlineData(1234567, BigFormat.Currency, "1234.6a")]
    [InlineData(-1234567, BigFormat.Currency, "-1234.6a")]
    [InlineData(12345, BigFormat.Currency, "12345")]
    [InlineData(2000000, BigFormat.Currency, "2000a")]
    [InlineData(123456, BigFormat.CombatPower, "123456")]
    [InlineData(1234567, BigFormat.CombatPower, "1234a")]
    [InlineData(1001000, BigFormat.CombatPower, "1001a")]
    [InlineData(1234, BigFormat.None, "1.23a")]
    public void NamedFormats(double value, BigFormat format, string text) => Assert.Equal(text, new BigNum(value).ToString(format));

    /// <summary>
    /// Units are lower case letters, so the A in 12A is ignored. An e followed by digits is an
    /// exponent: 1.5e7 is 15 million, not a unit. Text without a leading number, or null, reads as
    /// zero.
    /// </summary>
    [Theory]
    [InlineData("12.5c", 12.5, 3)]
    [InlineData("1,234.5", 1.2345, 1)]
    [InlineData("1.5ab", 1.5, 28)]
    [InlineData("12A", 12, 0)]
    [InlineData("abc", 0, 0)]
    [InlineData("", 0, 0)]
    [InlineData(null, 0, 0)]
    [InlineData("1.5e7", 15, 2)]
    [InlineData("-2E-1", -0.2, 0)]
    [InlineData("5e-4", 0.0005, 0)]
    [InlineData("2e301", 20, 100)]
    public void TextIsRead(string text, double v, uint u)
    {
        var num = new BigNum(text);
        Assert.Equal((v, u), (num.v, num.u));
    }

    /// <summary>
    /// The exponent does not fit an int. Unlike other unreadable text, this throws, with the text
    /// itself as the message.
    /// </summary>
    [Fact]
    public void ScientificTextMustBeReadable() =>
        Assert.Equal("1e99999999999", Assert.Throws<ArgumentException>(() => new BigNum("1e99999999999")).Message);
}
