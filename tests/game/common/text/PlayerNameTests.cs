/*
 * Checks that AsName disarms the bracket of a tag, drops control signs, cuts 18 letters to 16 and
 * an ellipsis, and turns null into an empty text.
 */
namespace Tests;

public class PlayerNameTests
{
    [Theory]
    [InlineData("Mira", "Mira")]
    [InlineData("<size=900>Mira", "‹size=900>Mira")]
    [InlineData("Mi\u202Era\nB", "MiraB")]
    [InlineData("한국어한국어한국어한국어한국어한국어", "한국어한국어한국어한국어한국어한…")]
    [InlineData(null, "")]
    public void ANameIsShownAsItIsWritten(string typed, string shown) => Assert.Equal(shown, typed.AsName());
}
