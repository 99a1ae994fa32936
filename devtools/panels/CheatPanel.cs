namespace Devtools;

/// <summary>The commands that are used most, always at hand. The boot menu switches it on.</summary>
public class CheatPanel : Component
{
    public const string Preference = "app.modules.cheatpanel";

    static readonly string[] lines = ["AllCurrency", "AllCreature", "AddLevel 1", "AddDays 1", "Kill", "KillSelf", "GUI"];

    readonly BoolPrefs isMoudleEnabled = new(Preference, false);

    Rect place = new(20, 300, 170, 320);

    protected override void DrawDebug()
    {
        if (!isMoudleEnabled || GameManager.Instance == null) return;
        using (DebugGui.Window("Cheats", ref place))
            foreach (var line in lines)
                if (DebugGui.Button(line)) Console.RunCommand(line);
    }
}
