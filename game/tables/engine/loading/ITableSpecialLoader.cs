namespace KOL.Vantor.Table;

/// <summary>Where the registry gets its tables from.</summary>
public interface ITableSpecialLoader
{
    /// <summary>The table that a property of the registry answers with, given the one that it holds.</summary>
    DT EditorLoad<DT, K, T>(ref DT table, string tabName) where DT : DataTable<K, T> where T : KolTableItem, new();

    T[] CreateInstance<DT, K, T>(string dataTitle = null, string segment = null) where DT : DataTable<K, T> where T : KolTableItem, new();

    string GetUserSegment();
}

public interface ITableSpecialLoaderForClient
{
    void SetUserSegment(string segment);
}
