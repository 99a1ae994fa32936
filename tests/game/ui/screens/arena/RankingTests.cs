namespace Tests;

public class RankingTests : LobbyWidgetTests
{
    /// <summary>Who has no name yet is written down with their id in its place.</summary>
    [Theory]
    [InlineData("Mira", "Mira")]
    [InlineData("4711", "Tamer")]
    [InlineData("", "Tamer")]
    public void NobodyIsCalledByANumber(string written, string shown)
    {
        var row = Show(new UIRankingElement());
        row.Initialize(new PlayerScore("4711") { PlayerName = written });
        Assert.Equal(shown, row.textName.text);
    }
}
