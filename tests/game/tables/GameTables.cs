using KOL.Vantor.Table;

namespace Tests;

/// <summary>The game's tables, loaded once before the first test, whichever that is.</summary>
public sealed class GameTables : IAsyncLifetime
{
    /// <summary>Where people edit them: the project stands somewhere above the built tests.</summary>
    public static string Sheets { get; } = Above(AppContext.BaseDirectory).Select(folder => Path.Combine(folder, "content", "sheets")).First(folder => File.Exists(Path.Combine(folder, "_tables.csv")));

    public static async Task Load()
    {
        if (TableBase.State != TableState.NotInitialized) return;
        Assets.Open(Path.Combine(AppContext.BaseDirectory, "content"));
        await TableLoaderForClient.LoadTables();
    }

    /// <summary>A player is there too: the rules of the game tell somebody's quests of all that happens.</summary>
    public async ValueTask InitializeAsync()
    {
        await Load();
        FixedDateTime.Timestamp = 0;
        NewPlayer.Begin();
    }

    public ValueTask DisposeAsync() => default;

    static IEnumerable<string> Above(string folder)
    {
        for (var at = folder; at is not null; at = Path.GetDirectoryName(at)) yield return at;
    }
}
