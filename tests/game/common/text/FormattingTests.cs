/*
 * Checks how numbers, percentages, texts and weekdays are written for the player. The output
 * depends on two settings shared beyond this class, the current culture and
 * UtilNumber.useShortNumber, so the constructor fixes the culture and Dispose puts both back.
 */
using System.Globalization;

namespace Tests;

public sealed class FormattingTests : IDisposable
{
    /// <summary>
    /// A field initializer runs before the constructor's body, so this still holds the culture from
    /// before the change.
    /// </summary>
    readonly CultureInfo before = CultureInfo.CurrentCulture;

    public FormattingTests() => CultureInfo.CurrentCulture = CultureInfo.InvariantCulture;

    public void Dispose()
    {
        CultureInfo.CurrentCulture = before;
        UtilNumber.useShortNumber = false;
    }

    [Fact]
    public void NumbersAreWritten()
    {
        Assert.Equal(("1,234,567", "007"), (StringUtility.ToString(1234567), StringUtility.ToString(7, 3)));
        // ToString drops zeros at the end, while Floor writes the number of places asked for.
        // Floor also rounds: 2.96 with one place becomes 3.0.
        Assert.Equal(("1.5", "1.50", "3.0"), (StringUtility.ToString(1.5f, 2), StringUtility.Floor(1.5f, 2), StringUtility.Floor(2.96f, 1)));
    }

    /// <summary>
    /// Each unit stands for a factor of 1000 and starts at K. Beyond the last unit the number
    /// itself grows: 1e21 is 1000QT.
    /// </summary>
    [Theory]
    [InlineData(999, 1, "999", "999.0")]
    [InlineData(1500, 1, "1.5K", "1.5K")]
    [InlineData(-2.5e6f, 2, "-2.5M", "-2.50M")]
    [InlineData(1e12f, 0, "1T", "1T")]
    [InlineData(1e21f, 0, "1000QT", "1000QT")]
    public void LargeAmountsHaveAUnit(float number, int decimals, string atMost, string exactly)
    {
        UtilNumber.useShortNumber = true;
        Assert.Equal((atMost, exactly), (UtilNumber.ToString(number, decimals), UtilNumber.ToTruncate(number, decimals)));
    }

    /// <summary>
    /// A tenth of a percent already shows as 1%. Values above 1 stop at 100%, and so does NaN.
    /// </summary>
    [Theory]
    [InlineData(0, "0%")]
    [InlineData(0.001f, "1%")]
    [InlineData(0.995f, "100%")]
    [InlineData(1.5f, "100%")]
    [InlineData(float.NaN, "100%")]
    public void PercentAreRoundedUp(float value, string text) => Assert.Equal(text, value.ToPercent());

    [Fact]
    public void MissingTextsDoNoHarm()
    {
        Assert.Equal("a/", StringUtility.SafeFormat("{0}/{1}", "a", null));
        Assert.Equal("", StringUtility.SafeFormat(null, "a"));
        // A length of 10 runs past the end and is cut to the four letters there are.
        Assert.Equal("cdef", StringUtility.SafeSubstring("abcdef", 2, 10));
        Assert.Equal("ab", StringUtility.Append("a", null, "b"));
        Assert.Equal(2, "{0} of {1}".GetParamCount());
    }

    [Fact]
    public void DaysHaveTheirFlagAndText()
    {
        var all = Enum.GetValues<DayOfWeek>().Select(day => day.ToFlags()).ToArray();
        Assert.Equal(DayOfWeekFlags.Everyday, all.Aggregate((a, b) => a | b));
        Assert.All(all, day => Assert.Equal("Localize_DayOfWeek_" + day, day.ToDayString()));
        // A text exists for single days, not for a combination.
        Assert.Throws<NotImplementedException>(() => (DayOfWeekFlags.Monday | DayOfWeekFlags.Friday).ToDayString());
    }
}
