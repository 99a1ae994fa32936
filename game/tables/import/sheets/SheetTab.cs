namespace KOL.Vantor.Table;

/// <summary>A tab as people edit it: its columns and rows, with the numbers that a spreadsheet shows beside them.</summary>
public sealed class SheetTab
{
    SheetTab(string name, int width, List<SheetColumn> columns, List<SheetRow> rows) => (Name, Width, Columns, Rows) = (name, width, columns, rows);

    public string Name { get; }

    /// <summary>How many columns the header has, notes included.</summary>
    public int Width { get; }

    /// <summary>Those that count; the first is the key.</summary>
    public IReadOnlyList<SheetColumn> Columns { get; }

    public IReadOnlyList<SheetRow> Rows { get; }

    public static SheetTab Parse(string name, string text)
    {
        var lines = Csv.Read(text);
        var cells = new SerializeDictionaryInt<SerializeList<string>>();
        for (var i = 0; i < lines.Count && i < HeaderSearch; i++)
        {
            cells[i] = [];
            cells[i].AddRange(lines[i]);
        }
        var header = DBHelper.CreateFieldInfos(cells);
        var columns = header.Where(column => !column.Value.Skip).OrderBy(column => column.Key).Select(column => new SheetColumn(column.Key, column.Value)).ToList();
        var rows = new List<SheetRow>();
        for (var i = 0; i < lines.Count; i++)
            if (IsData(lines[i][0])) rows.Add(new SheetRow(i + 1, lines[i]));
        return new SheetTab(name, header.Count, columns, rows);
    }

    // The header stands at the top, after a few notes at most.
    const int HeaderSearch = 20;

    static bool IsData(string key) => key.Length > 0
        && key is not (TableReference.IgnoreToken or TableReference.IgnoreToken2 or TableReference.FieldNameToken or TableReference.FieldTypeToken);
}
