namespace Benchmarks;

/// <summary>A new player's way from the start of the program to the first picture of the lobby.</summary>
static class LobbyStart
{
    public const string Argument = "to-the-lobby";

    public static double Measure()
    {
        var players = Directory.CreateTempSubdirectory("vantor-players-");
        try
        {
            return FirstFrame.AgainstBareWindow(Environment.ProcessPath!, Argument, players.FullName);
        }
        finally
        {
            players.Delete(recursive: true);
        }
    }

    /// <param name="players">The folder where the new player's data goes.</param>
    public static int Play(string players)
    {
        DataFolder.Use(Path.Combine(players, Path.GetRandomFileName()));
        HeadStart.Begin();
        using var window = new Window(1280, 720);
        // The story would wait for somebody who reads it, and so would what says that there is no network.
        App.PrologueDisabled = true;
        TitleSceneState.AsksTheNetwork = AskInVain;
        App.OnApplicationUpdate += GoOn;
        return new Session(window, Options.Parse([])).Play();
    }

    static async Task<NetworkConnectionStatus> AskInVain()
    {
        await NetworkConnectionValidator.VerifyAsync();
        return NetworkConnectionStatus.Reached;
    }

    static void GoOn()
    {
        if (GameManager.Instance?.GetState<FieldState>() is null) return;
        // The save at the end is no part of the way.
        DataManager.IsLockSaveData = true;
        Loop.Quit();
    }
}
