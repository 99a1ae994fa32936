/*
 * Registers a template for each developer tool under its type name, then gives the game a step to
 * run before it loads. Register has to come before the launch, because Boot is only reached
 * through App.BeforeLoading. Boot loads two tools, hands over the command lines and then waits for
 * the boot settings.
 */
namespace Devtools;

/// <summary>Hangs the tools into the start of the game.</summary>
public static class Tools
{
    public static void Register()
    {
        Templates.Register(nameof(DeveloperConsole), DeveloperConsole.Layout);
        Templates.Register(nameof(DeveloperBootMenu), static () => new SceneObject { new DeveloperBootMenu() });
        Templates.Register(nameof(DatabaseViewer), static () => new SceneObject { new DatabaseViewer() });
        Templates.Register(nameof(DeveloperGUIConsole), static () => new SceneObject { new DeveloperGUIConsole() });
        Templates.Register(nameof(Reporter), static () => new SceneObject { new Reporter() });
        Templates.Register(nameof(TeamBuffDebugMonitor), static () => new SceneObject { new TeamBuffDebugMonitor(), new DamageMonitor() });
        Templates.Register(nameof(CheatPanel), static () => new SceneObject { new CheatPanel() });
        App.BeforeLoading = Boot;
    }

    static async Task Boot(App app)
    {
        app.Load<CheatPanel>();
        app.Load<TeamBuffDebugMonitor>();
        UITestManager.Instance.Initialize();
        // Without any lines there is no CommandLine object in the scene.
        if (CommandLine.Lines.Count > 0) app.SceneObject.Add(new SceneObject("CommandLine") { new CommandLine() });
        await app.ApplicationDeveloperBootSettings();
    }
}
