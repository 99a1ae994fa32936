namespace KOL.Vantor.Table;

/// <summary>Rows from packed tables in a folder of the content; none for a table that isn't there.</summary>
public class TableAssetResourceLoader(string rootFolder) : ITableLoader
{
    readonly string _rootFolder = rootFolder;

    static TableAssetResourceLoader() => Assets.Reader(DataTableAsset.Unpack);

    public I[] Load<K, T, I>() where T : DataTable<K, I> where I : KolTableItem, new() => RowsOf<I>(typeof(T).Name);

    public T[] Load<T>(string sheetName, string tabName, bool isDefine) where T : KolTableItem, new() => RowsOf<T>($"Table{tabName}Asset");

    public Task<I[]> LoadAsync<K, T, I>() where T : DataTable<K, I> where I : KolTableItem, new() => throw new NotImplementedException();

    public Task<T[]> LoadAsync<T>(string sheetName, string tabName, bool isDefine) where T : KolTableItem, new() => throw new NotImplementedException();

    public void Dispose() { }

    // Files of the content are named without their ending, which is ".asset" here.
    T[] RowsOf<T>(string file) where T : KolTableItem, new() => Assets.Load<DataTableAsset>($"{_rootFolder}/{file}") is DataTableAsset<T> asset ? asset.Items : [];
}
