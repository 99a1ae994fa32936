namespace Vantor.Table;

/// <summary>The first form of a table: an asset that keeps its rows by name.</summary>
public abstract class ITable
{
    public string sheetName;

    public abstract int Count { get; }

    public abstract IEnumerator<string> GetKeysEnumerator();

    public abstract ITableData GetITableData(string key);

    /// <summary>False from the first row on that doesn't fit; the rows before it stay.</summary>
    public abstract bool Import(SerializeTableSchema schema);
}
