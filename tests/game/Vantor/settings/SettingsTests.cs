/*
 * Checks the build symbol lists, the joined asset paths and the settings that ship with the game.
 */
using Vantor;

namespace Tests;

public class SettingsTests
{
    /// <summary>
    /// Empty entries between symbols are dropped even when the symbol to remove is absent: "A;;B"
    /// without "C" becomes "A;B". Adding a symbol that is present changes nothing.
    /// </summary>
    [Theory]
    [InlineData("A;;B", "C", "A;B;C", "A;B")]
    [InlineData("AB", "B", "AB", "A")]
    [InlineData("A;B;C", "B", "A;B;C", "A;C")]
    [InlineData("A;B;C", "C", "A;B;C", "A;B;")]
    public void BuildSymbolsAreAddedAndRemoved(string symbols, string symbol, string with, string without)
    {
        Assert.Equal(with, DefineSymbolHelper.AddSymbolName(symbols, symbol));
        Assert.Equal(without, DefineSymbolHelper.RemoveSymbolName(symbols, symbol));
    }

    /// <summary>The data-table library has a copy of its own, which also names the tables.</summary>
    [Fact]
    public void PathsOfTheAuthoringToolsAreJoined()
    {
        Assert.Equal("Assets/Vantor/Art/x.png", Reference.GetPath(eRootType.AssetVantor, eLibraryType.Art, "x.png"));
        // The slash at the end of the given name is kept, so a folder path stays one.
        Assert.Equal("Assets/Vantor/DB/Item/", KOL.Vantor.Reference.GetPath(KOL.Vantor.eRootType.AssetVantor, KOL.Vantor.eLibraryType.DB, "Item/"));
        Assert.Equal("KOL.Vantor.Table", KOL.Vantor.Reference.TableNameSpace);
    }

    [Fact]
    public void TheSettingsThatShipAreFound()
    {
        Assert.Equal((0.96f, 2f), (VantorTheme.ButtonInScale.X, VantorTheme.ButtonOutCurve.At(0.5f)));
        // The two users differ for an unknown key: Core gets null, User an empty text.
        Assert.Null(VantorContext.Localize(VantorUser.Core, "any"));
        Assert.Equal("", VantorContext.Localize(VantorUser.User, "any"));
        Assert.Matches(@"^\d+\.\d+\.\d+$", VantorVersion.VersionName);
    }
}
