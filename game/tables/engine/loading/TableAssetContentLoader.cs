/*
 * Turns a row class or tab name into an address, loads the asset there and hands out its rows; the
 * async methods do the same work before they return.
 */
namespace KOL.Vantor.Table;

/// <summary>Rows from single packed tables of the content.</summary>
public class TableAssetContentLoader : ITableLoader
{
    const string RowClass = "Table{0}Data";

    /// <summary>
    /// Runs before the first loader is made, so the content system can already unpack tables when
    /// Load is called.
    /// </summary>
    static TableAssetContentLoader() => Assets.Reader(DataTableAsset.Unpack);

    public I[] Load<K, T, I>() where T : DataTable<K, I> where I : KolTableItem, new() => RowsOf<I>(typeof(I).Name);

    public T[] Load<T>(string sheetName, string tabName, bool isDefine) where T : KolTableItem, new() => RowsOf<T>(AddressOf(tabName));

    // The content is read on the main thread only, so there is nothing to wait for.
    public async Task<I[]> LoadAsync<K, T, I>() where T : DataTable<K, I> where I : KolTableItem, new() => await Task.FromResult(Load<K, T, I>());

    public async Task<T[]> LoadAsync<T>(string sheetName, string tabName, bool isDefine) where T : KolTableItem, new() => await Task.FromResult(Load<T>(sheetName, tabName, isDefine));

    public void Dispose() { }

    /// <summary>
    /// Without a pattern in the preferences, the tab "Creature" becomes "TableCreatureData".
    /// </summary>
    static string AddressOf(string tab) => string.Format(VantorPreferences.TABLE_ITEM_NAME_PLACEHOLDER is { Length: > 0 } pattern ? pattern : RowClass, tab);

    /// <summary>
    /// An asset with another row class ends in the same exception as a missing one. The array
    /// returned is the asset's own, so its rows are shared.
    /// </summary>
    static T[] RowsOf<T>(string address) where T : KolTableItem, new() =>
        Assets.Load<DataTableAsset>(address) is DataTableAsset<T> asset ? asset.Items : throw new KeyNotFoundException($"The content has no table asset named {address}.");
}
