/*
 * Shows stored switches before the game starts and copies them into App once the start is chosen.
 * WhenStarted centres the window and, if IsAsked is false, calls Run at once, so an unattended
 * start takes the stored values as they are. Otherwise the window is drawn until its button calls
 * Run, which ends by destroying the scene object.
 */
using Vantor;

namespace Devtools;

/// <summary>Asked before the game starts. Where nobody can answer it lets the start go on by itself.</summary>
public class DeveloperBootMenu : Component
{
    static readonly string[] saves = ["user.dat", "db.dat"];

    // Developers, and what runs by itself, begin in the field.
    public readonly PrefsToggle tutorial = new("No tutorials", "app.boot.tutorial", true);
    public readonly PrefsToggle prologue = new("No prologue", "app.boot.prologue", true);
    public readonly PrefsToggle @lock = new("Everything is unlocked", "app.boot.lock", false);
    public readonly PrefsToggle reporter = new("Log inside the game", "app.boot.reporter", false);
    /// <summary>
    /// Run doesn't copy this one: it shares its key with CheatPanel, so the stored value alone
    /// carries the choice.
    /// </summary>
    public readonly PrefsToggle cheatPanel = new("Cheat panel", CheatPanel.Preference, false);

    /// <summary>Somebody is there to answer.</summary>
    public bool IsAsked { get; init; } = !CommandLine.IsUnattended;

    Rect place = new(0, 0, 420, 360);

    public bool IsActive() => SceneObject.ActiveInHierarchy;

    public void OnRunClick() => Run();

    public void OnDeleteGameDataClick()
    {
        foreach (var save in saves) LocalSave.DeleteFile(DataFolder.File(save));
        Preferences.DeleteAll();
    }

    public void OnDatabaseViewerClick() => Templates.Find(nameof(DatabaseViewer))?.Copy();

    protected override void WhenStarted()
    {
        // Half of the free space goes to each side: on a screen 1920 wide, x is (1920 - 420) / 2 =
        // 750.
        place = new Rect((Screen.Size - place.Size) / 2, place.Size);
        if (!IsAsked) Run();
    }

    protected override void DrawDebug()
    {
        using (DebugGui.Window("Vantor " + App.Version, ref place))
        {
            foreach (var toggle in (PrefsToggle[])[tutorial, prologue, @lock, reporter, cheatPanel]) toggle.Draw();
            DebugGui.Stretch();
            if (DebugGui.Button("Take a save from the database")) OnDatabaseViewerClick();
            if (HasData && DebugGui.Button("Delete save and settings")) OnDeleteGameDataClick();
            if (DebugGui.Button("Start the game", DebugStyle.Button with { Bold = true })) OnRunClick();
        }
    }

    /// <summary>
    /// One of the two files is enough. The disk is asked at each draw, so the button goes away once
    /// both are gone.
    /// </summary>
    static bool HasData => saves.Any(static save => File.Exists(DataFolder.File(save)));

    void Run()
    {
        App.TutorialDisabled = tutorial.prefs;
        App.LockDisabled = @lock.prefs;
        App.ReporterEnabled = reporter.prefs;
        App.PrologueDisabled = prologue.prefs;
        World.Destroy(SceneObject);
    }
}
