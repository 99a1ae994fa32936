namespace KOL.Vantor.Table;

/// <summary>A source of rows for one table at a time.</summary>
public interface ITableLoader : IDisposable
{
    I[] Load<K, T, I>() where T : DataTable<K, I> where I : KolTableItem, new();
    T[] Load<T>(string sheetName, string tabName, bool isDefine) where T : KolTableItem, new();
    Task<I[]> LoadAsync<K, T, I>() where T : DataTable<K, I> where I : KolTableItem, new();
    Task<T[]> LoadAsync<T>(string sheetName, string tabName, bool isDefine) where T : KolTableItem, new();
}
