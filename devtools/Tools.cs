namespace Devtools;

/// <summary>Hangs the tools into the start of the game.</summary>
public static class Tools
{
    public static void Register()
    {
        Templates.Register(nameof(DeveloperConsole), DeveloperConsole.Layout);
        Templates.Register(nameof(DeveloperBootMenu), static () => new SceneObject { new DeveloperBootMenu() });
        Templates.Register(nameof(DeveloperGUIConsole), static () => new SceneObject { new DeveloperGUIConsole() });
        Templates.Register(nameof(CheatPanel), static () => new SceneObject { new CheatPanel() });
        App.BeforeLoading = Boot;
    }

    static async Task Boot(App app)
    {
        app.Load<CheatPanel>();
        if (CommandLine.Lines.Count > 0) app.SceneObject.Add(new SceneObject("CommandLine") { new CommandLine() });
        await app.ApplicationDeveloperBootSettings();
    }
}
