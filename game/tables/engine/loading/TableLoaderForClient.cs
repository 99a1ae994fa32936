using System.Globalization;
using KOL.Base;

namespace KOL.Vantor.Table;

/// <summary>The game's own loader: all tables from the packed content, read at once.</summary>
public class TableLoaderForClient : ITableSpecialLoader, ITableSpecialLoaderForClient
{
    Dictionary<string, DataTableAsset> tableDic = [];
    string currentUserSegment = TableSegmentContext.DefaultSegment;

    static readonly Lazy<Task> all = new(static () => Task.Run(async () =>
    {
        // Texts are in the same order on every machine.
        CultureInfo.CurrentCulture = CultureInfo.InvariantCulture;
        var loader = new TableLoaderForClient();
        await loader.InitAsync();
        TableBase.SetTableSpecialLoader(loader);
        Table.Load(isServer: false);
    }));

    static TableLoaderForClient() => Assets.Reader(DataTableAsset.Unpack);

    /// <summary>Loads the game's tables in the background; whoever needs them waits for the same load.</summary>
    public static Task LoadTables() => all.Value;

    public async Task InitAsync()
    {
        var assets = await Assets.LoadAll<DataTableAsset>("TableData");
        tableDic = assets.ToDictionary(asset => asset.Name);
    }

    public DT EditorLoad<DT, K, T>(ref DT table, string tabName) where DT : DataTable<K, T> where T : KolTableItem, new() => table;

    public T[] CreateInstance<DT, K, T>(string dataTitle = null, string segment = null) where DT : DataTable<K, T> where T : KolTableItem, new() =>
        tableDic.TryGetValue(typeof(T).Name, out var asset) ? ((DataTableAsset<T>)asset).Items
            : throw new KeyNotFoundException($"The content has no table asset named {typeof(T).Name}.");

    public string GetUserSegment() => currentUserSegment;

    public void SetUserSegment(string segment) => currentUserSegment = segment;
}
