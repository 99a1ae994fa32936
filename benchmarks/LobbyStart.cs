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
        // The story would wait for somebody who reads it.
        App.PrologueDisabled = true;
        App.OnApplicationUpdate += GoOn;
        return new Session(window, Options.Parse([])).Play();
    }

    /// <summary>Doesn't stop to read that there is no network.</summary>
    static void GoOn()
    {
        if (World.Find<UINetworkCheckPopup>() is not null) UIPopupManager.Instance.ClosePopup<UINetworkCheckPopup>();
        if (GameManager.Instance?.GetState<FieldState>() is not null) Loop.Quit();
    }
}
