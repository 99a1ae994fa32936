using KOL.Vantor.Table;

namespace Tests;

/// <summary>The game's tables, loaded once for all tests that read them.</summary>
static class GameTables
{
    public static async Task Load()
    {
        if (TableBase.State != TableState.NotInitialized) return;
        Assets.Open(Path.Combine(AppContext.BaseDirectory, "content"));
        var loader = new TableLoaderForClient();
        await loader.InitAsync();
        TableBase.SetTableSpecialLoader(loader);
        Table.Load(isServer: false);
    }
}
