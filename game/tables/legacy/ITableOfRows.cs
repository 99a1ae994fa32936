/*
 * Fills a table from an exported sheet and finds its rows by key. Import lists the fields of T's
 * base class, lets CellsOf bring each row's cells into the order of these fields and hands them to
 * SetData. Key is read only after that, so SetData has to have set it.
 */
using System.Reflection;

namespace Vantor.Table;

public abstract class ITable<T> : ITable where T : ITableData, new()
{
    protected abstract Dictionary<string, T> tableDatas { get; }

    public override int Count => tableDatas.Count;

    public override IEnumerator<string> GetKeysEnumerator() => tableDatas.Keys.GetEnumerator();

    public override ITableData GetITableData(string key) => GetData(key);

    public T GetData(string key) => tableDatas.GetValueOrDefault(key);

    public override bool Import(SerializeTableSchema schema)
    {
        tableDatas.Clear();
        var fields = FieldsOf(typeof(T)).Select(field => RemoveUnderBarToken(field.Name)).ToList();
        foreach (var row in schema.rows)
        {
            if (CellsOf(row.datas, fields, schema.fieldInfos) is not { } cells) return false;
            var data = new T();
            data.SetData(cells);
            // When two rows have the same key, the first one stays.
            tableDatas.TryAdd(data.Key, data);
        }
        return true;
    }

    public static string RemoveUnderBarToken(string fieldName) => fieldName[0] == '_' ? fieldName[1..] : fieldName;

    /// <summary>The columns of a row class are the fields of its generated half, the class right below it.</summary>
    internal static System.Reflection.FieldInfo[] FieldsOf(Type row) =>
        row.BaseType.GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly);

    static List<object> CellsOf(List<string> row, List<string> fields, List<FieldInfo> columns)
    {
        // A row without cells still becomes a row, with an empty name.
        if (row.Count == 0) return [""];
        var cells = new List<object> { row[0] };
        for (var i = 0; i < row.Count - 1; i++)
        {
            // Cells follow the fields, not the sheet: with fields price, kind and columns id,
            // kind, price, the row a, 7, 30 becomes a, 30, 7. A row with more cells than its name
            // and the fields need is refused.
            var column = i < fields.Count ? columns.FindIndex(column => column.name == fields[i]) : -1;
            if (column < 0 || column >= row.Count) return null;
            cells.Add(row[column]);
        }
        return cells;
    }
}
