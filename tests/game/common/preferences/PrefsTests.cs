/*
 * Checks the typed settings that lie on top of Preferences: what they return before anything is
 * written, in which form they are stored and what becomes of unreadable text. The tests use keys
 * beginning with "tests.", by which Dispose finds them again.
 */
namespace Tests;

public sealed class PrefsTests : IDisposable
{
    public void Dispose()
    {
        // The keys are copied to an array first, because deleting changes the collection being
        // walked.
        foreach (var key in Preferences.Keys.Where(key => key.StartsWith("tests.")).ToArray()) Preferences.Delete(key);
    }

    [Fact]
    public void UntilItIsWrittenASettingIsItsDefault()
    {
        var music = new BoolPrefs("tests.music", true);
        Assert.True(music);
        music.Value = false;
        Assert.False(music);
        // False is stored as the number 0, and another number such as 5 reads as true.
        Assert.Equal(0, Preferences.Get("tests.music", 9));
        Preferences.Set("tests.music", 5);
        Assert.Equal("True", music.ToString());
    }

    [Fact]
    public void EnumerationsAreStoredByName()
    {
        Assert.Equal(SystemLanguage.English, UtilPrefs.Get("tests.language", SystemLanguage.English));
        UtilPrefs.Set("tests.language", SystemLanguage.Korean);
        Assert.Equal("Korean", Preferences.Get("tests.language", ""));
        Assert.Equal(SystemLanguage.Korean, UtilPrefs.Get("tests.language", SystemLanguage.English));
    }

    [Fact]
    public void ADictionaryIsACopyUntilItIsWrittenBack()
    {
        var seen = new DictionaryPrefs<string, bool>("tests.seen", new() { ["first"] = true });
        seen.Value["second"] = true;
        Assert.Equal(["first"], seen.Value.Keys);
        seen.Value = new() { ["second"] = true };
        Assert.Equal(["second"], seen.Value.Keys);

        Preferences.Set("tests.seen", "no dictionary");
        // Unreadable text gives an empty dictionary, not the default that holds "first".
        using (new HeardLog(isProvoked: true)) Assert.Empty(seen.Value);
    }
}
