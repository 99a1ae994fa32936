/*
 * Builds table rows directly from the tabs of Sheets. A load finds the tab, exports it, imports
 * the result into a new DataTableAsset and returns that asset's Items.
 */
namespace KOL.Vantor.Table;

/// <summary>Rows straight from the sheets, for tools that want to know what the game would see.</summary>
public sealed class SheetLoader(Sheets sheets) : ITableLoader
{
    /// <summary>
    /// The tab name is the type's name without its first five characters, so a TableItem class
    /// reads the tab Item.
    /// </summary>
    public I[] Load<K, T, I>() where T : DataTable<K, I> where I : KolTableItem, new() => Load<I>(null, typeof(T).Name["Table".Length..], false);

    public T[] Load<T>(string sheetName, string tabName, bool isDefine) where T : KolTableItem, new()
    {
        var tab = sheets.Tabs.Find(tab => tab.Name == tabName) ?? throw new KeyNotFoundException($"There is no {tabName}.csv.");
        var asset = (DataTableAsset<T>)DataTableAsset.Create(typeof(T).Name);
        return asset.Import(SheetExport.Export(tab)) ? asset.Items : throw new InvalidDataException($"{tabName}.csv has other columns than the game was built with.");
    }

    /// <summary>
    /// The work is done before the task exists, so a missing tab throws at the call and not at the
    /// await.
    /// </summary>
    public Task<I[]> LoadAsync<K, T, I>() where T : DataTable<K, I> where I : KolTableItem, new() => Task.FromResult(Load<K, T, I>());

    public Task<T[]> LoadAsync<T>(string sheetName, string tabName, bool isDefine) where T : KolTableItem, new() => Task.FromResult(Load<T>(sheetName, tabName, isDefine));

    public void Dispose() { }
}
