/*
 * Checks that versions are compared part by part as numbers, with equality, operators and hash
 * codes in agreement.
 */
namespace Tests;

public class VersionCodeTests
{
    /// <summary>
    /// 10 is above 9, unlike in text order. Unreadable or empty parts count as 0, but a missing
    /// part ranks below a written 0.
    /// </summary>
    [Theory]
    [InlineData("1.10", "1.9", 1)]
    [InlineData("1.2", "1.2.0", -1)]
    [InlineData("2.x.1", "2.0.1", 0)]
    [InlineData("1..3", "1.0.3", 0)]
    [InlineData("", "0", -1)]
    public void VersionsAreComparedNumberByNumber(string left, string right, int expected)
    {
        VersionCode a = left, b = right;
        Assert.Equal(expected, a.CompareTo(b));
        // Comparing with the plain text also goes through the conversion from string.
        Assert.Equal(-expected, b.CompareTo(left));
        Assert.Equal(expected == 0, a.Equals(b));
        Assert.Equal(expected < 0, a < right);
        if (expected == 0) Assert.Equal(a.GetHashCode(), b.GetHashCode());
    }

    [Fact]
    public void WrittenWithDots() => Assert.Equal("1.2.0", new VersionCode(1, 2).ToString());
}
