/*
 * Clicks through the developer menu by the text of its buttons and checks what is left in the App
 * switches, the preferences and the data folder. Preferences and switches outlive a test, so they
 * are cleared around each one.
 */
using Devtools;

namespace Tests;

public class BootMenuTests : WorldTests
{
    readonly DeveloperBootMenu menu = new() { IsAsked = true };

    public BootMenuTests()
    {
        Preferences.DeleteAll();
        SceneObject.Create("Menu", menu);
        Loop.RunFrame();
    }

    public override void Dispose()
    {
        Preferences.DeleteAll();
        (App.TutorialDisabled, App.LockDisabled, App.ReporterEnabled, App.PrologueDisabled) = (false, false, false, false);
        base.Dispose();
    }

    static void Click(string text)
    {
        // The pointer rests on the button for a frame before it is pressed, and the frames
        // afterwards let the click take effect.
        Input.MovePointer(DebugGui.Find(text).Value);
        Loop.RunFrame();
        Input.PressPointer();
        Input.ReleasePointer();
        Loop.RunFrame();
        Loop.RunFrame();
        Loop.RunFrame();
    }

    [Fact]
    public void TheGameStartsAsItsSwitchesSay()
    {
        Click("No prologue");
        Click("Everything is unlocked");
        Click("Start the game");
        Assert.Equal((true, true, false, false), (App.TutorialDisabled, App.LockDisabled, App.ReporterEnabled, App.PrologueDisabled));
        // The field still holds its reference, so only the component's own == can call a destroyed
        // menu null.
        Assert.True(menu == null);
    }

    /// <summary>The copy, too: otherwise the game would take it back.</summary>
    [Fact]
    public void SaveAndSettingsAreDeletedTogether()
    {
        string[] files = [DataFolder.File("user.dat"), DataFolder.File("user.dat.copy"), DataFolder.File("db.dat")];
        foreach (var file in files) File.WriteAllText(file, "");
        Click("No tutorials");
        Loop.RunFrame();
        Click("Delete save and settings");
        Assert.DoesNotContain(files, File.Exists);
        // The switch chosen before the deletion has to survive it.
        Assert.True(menu.tutorial.prefs.Value);
        Assert.Null(DebugGui.Find("Delete save and settings"));
    }
}
