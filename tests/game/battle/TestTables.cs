/*
 * Takes the place of the table loader from its construction until Dispose, which puts the earlier
 * loader back. Set prepares a table and files it by name, and EditorLoad hands it out when that
 * name is asked for.
 */
using KOL.Vantor.Table;

namespace Tests;

/// <summary>A few rows in place of the game's own tables, for as long as a test runs.</summary>
sealed class TestTables : ITableSpecialLoader, IDisposable
{
    readonly Dictionary<string, IDataTable> tables = [];
    readonly ITableSpecialLoader before = TableBase.TableSpecialLoader;

    public TestTables() => TableBase.SetTableSpecialLoader(this);

    public void Set<K, T>(DataTable<K, T> table) where T : KolTableItem
    {
        foreach (var row in table.Values) FillEmptyCells(row);
        var type = table.GetType();
        // TableBuff is filed as "Buff", the tabName that EditorLoad looks up; its columns are
        // looked for in a nested type BuffCol.
        var name = type.Name["Table".Length..];
        if (type.GetNestedType(name + "Col") is { } columns) table.InitColumnInfo(columns);
        table.Initialize();
        tables[name] = table;
    }

    /// <summary>What a test doesn't say is as an empty cell of a sheet.</summary>
    static void FillEmptyCells(KolTableItem row)
    {
        // Only null is replaced, so what a test has set stays. Numbers and enums are never null
        // and keep their defaults.
        foreach (var column in row.GetType().GetProperties().Where(property => property.CanWrite && property.GetValue(row) is null))
            if (column.PropertyType == typeof(string)) column.SetValue(row, "");
            else if (column.PropertyType.IsGenericType) column.SetValue(row, Activator.CreateInstance(column.PropertyType));
    }

    /// <summary>
    /// For a table that no test has set, the caller gets back what it passed in.
    /// </summary>
    public DT EditorLoad<DT, K, T>(ref DT table, string tabName) where DT : DataTable<K, T> where T : KolTableItem, new() =>
        tables.TryGetValue(tabName, out var own) ? (DT)own : table;

    public T[] CreateInstance<DT, K, T>(string dataTitle = null, string segment = null) where DT : DataTable<K, T> where T : KolTableItem, new() => [];

    public string GetUserSegment() => "";

    public void Dispose() => TableBase.SetTableSpecialLoader(before);
}
