using Vantor;

namespace Tests;

public class UtilTextTests
{
    [Fact]
    public void OrdinalsKnowTheTeens() =>
        Assert.Equal(
            ["st", "nd", "rd", "th", "th", "th", "th", "st", "nd", "rd", "st", "th", "th", "th"],
            new[] { 1, 2, 3, 4, 11, 12, 13, 21, 22, 23, 101, 111, 0, -1 }.Select(Util.OrdinalSuffixOf));

    [Theory]
    [InlineData(1234567.891, "1,234,567.89")]
    [InlineData(0.0, "0")]
    [InlineData(0.5, "0.5")]
    [InlineData(-1234.0, "-1,234")]
    [InlineData(0.004, "0")]
    public void NumbersHaveCommas(double number, string text) => Assert.Equal(text, Util.GetCommaThreeDigits(number));

    [Theory]
    [InlineData("ab<i>c", 2, 5)]
    [InlineData("ab<i>c", 0, 1)]
    [InlineData("ab<ic", 2, 3)]
    public void ATagIsJumpedAtOnce(string text, int from, int to) => Assert.Equal(to, Util.Jump(text, '<', '>', from));

    [Theory]
    [InlineData("friday", DayOfWeek.Friday)]
    [InlineData("5", DayOfWeek.Friday)]
    [InlineData("someday", DayOfWeek.Sunday)]
    [InlineData(null, DayOfWeek.Sunday)]
    public void NamesBecomeValues(string text, DayOfWeek day) => Assert.Equal(day, Util.ParseEnum<DayOfWeek>(text));

    [Fact]
    public void OnlyTheRightPasswordFits()
    {
        var salt = Util.GenerateSalt(16);
        var hash = Util.HashPassword("open sesame", salt);
        Assert.True(Util.VerifyPassword("open sesame", hash, salt));
        Assert.False(Util.VerifyPassword("open barley", hash, salt));
        Assert.False(Util.VerifyPassword("open sesame", [], salt));
    }
}
