/*
 * Checks how the game picks its language, how labels follow a change of it and how placeholders
 * are filled in. The language, the device's default, the override for one run and the stored
 * "lang" are shared static state, so Dispose puts them back after each test.
 */
namespace Tests;

public class LocalizeTests : WorldTests
{
    /// <summary>
    /// Read before a test body can change it, so that Dispose can restore it.
    /// </summary>
    readonly SystemLanguage device = App.DefaultLanguage;

    public override void Dispose()
    {
        App.DefaultLanguage = device;
        Localize.ForThisRun = null;
        Localize.SetDefaultLanguage(SystemLanguage.English);
        Localize.Language = SystemLanguage.English;
        // Has to come after the language is set, because setting it stores the choice under
        // "lang".
        Preferences.Delete("lang");
        base.Dispose();
    }

    /// <summary>What the player chose counts, if the game knows it; then the device; then English.</summary>
    [Theory]
    [InlineData(null, SystemLanguage.Other, SystemLanguage.English)]
    [InlineData(null, SystemLanguage.Korean, SystemLanguage.Korean)]
    [InlineData("Korean", SystemLanguage.English, SystemLanguage.Korean)]
    [InlineData("Klingon", SystemLanguage.Korean, SystemLanguage.Korean)]
    [InlineData("Other", SystemLanguage.Other, SystemLanguage.English)]
    public void TheGameStartsInTheRightLanguage(string stored, SystemLanguage ofDevice, SystemLanguage expected)
    {
        Localize.SetDefaultLanguage(SystemLanguage.English);
        // A choice left over from before would win over the device, so the cases with null need it
        // gone.
        Preferences.Delete("lang");
        if (stored is not null) Preferences.Set("lang", stored);
        App.DefaultLanguage = ofDevice;
        Localize.Initialize();
        Assert.Equal(expected, Localize.Language);
        // Starting up must not write: "Klingon" stays stored though it isn't used, and a language
        // taken from the device doesn't become a choice.
        Assert.Equal(stored ?? "", Preferences.Get("lang", ""));
    }

    [Fact]
    public void ALanguageForOneRunLeavesTheChoiceOfThePlayer()
    {
        Preferences.Set("lang", "English");
        Localize.ForThisRun = SystemLanguage.Korean;
        Localize.Initialize();
        Assert.Equal(SystemLanguage.Korean, Localize.Language);
        Localize.ForThisRun = null;
        // Had the run before stored its Korean, this one would find it here.
        Localize.Initialize();
        Assert.Equal(SystemLanguage.English, Localize.Language);
    }

    [Fact]
    public void TextsFollowTheLanguageAlsoWhenTheyWereHidden()
    {
        Localize.Language = SystemLanguage.English;
        Label shown = new(), hidden = new();
        static SceneObject Text(Label label) => new("Text", Place.Fill) { label, new LocalizedTextComponent { localizeKey = "Localize_Role_1" } };
        Text(shown).Place();
        var other = Text(hidden).Place();
        other.Active = false;

        Localize.Language = SystemLanguage.Korean;
        // The hidden label keeps its old text for now and catches up when its object is switched
        // on.
        Assert.Equal(("공격", "Attack"), (shown.Text, hidden.Text));
        other.Active = true;
        Assert.Equal("공격", hidden.Text);
        Assert.Equal("Korean", Preferences.Get("lang", ""));
    }

    /// <summary>
    /// Null fills in as nothing. A text that asks for a second value or has an open brace comes
    /// back unchanged instead of throwing.
    /// </summary>
    [Theory]
    [InlineData("{0}!", null, "!")]
    [InlineData("Lv. {0:D2}", 7, "Lv. 07")]
    [InlineData("{0} of {1}", 7, "{0} of {1}")]
    [InlineData("{0", 7, "{0")]
    [InlineData("", 7, "")]
    public void TextsAreFilledIn(string text, object value, string expected) => Assert.Equal(expected, Localize.Format(text, value));

    [Fact]
    public void NamesAreFilledInAsTheyAreNow()
    {
        var name = "Mira";
        // The filter keeps a function, not a text, so each Replace reads the name anew and finds
        // "Jun".
        LocalizeReplace.AddFilter("{NAME}", () => name);
        // Under the same key the earlier filter wins and this one waits behind it. Each removal
        // takes one away, the earliest first; the third finds none and returns false.
        LocalizeReplace.AddFilter("{NAME}", () => "nobody");
        name = "Jun";
        Assert.Equal("Jun and Jun", LocalizeReplace.Replace("{NAME} and {NAME}"));
        Assert.True(LocalizeReplace.RemoveFilter("{NAME}"));
        Assert.Equal("nobody", LocalizeReplace.Replace("{NAME}"));
        Assert.True(LocalizeReplace.RemoveFilter("{NAME}"));
        Assert.False(LocalizeReplace.RemoveFilter("{NAME}"));
    }
}
