namespace Vantor.Table;

/// <summary>A row, which fills itself from its cells.</summary>
[Serializable]
public abstract class ITableData
{
    protected string _key;

    protected ITableData() : this("") { }

    protected ITableData(string key) => _key = key;

    public string Key { get => _key; set => _key = value; }

    /// <summary>The row's name comes first, then one cell for each field of the class.</summary>
    public abstract void SetData(List<object> values);
}
