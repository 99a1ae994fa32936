using KOL.Vantor.Table;

namespace Tools.Tables;

/// <summary>A tab's file in which single cells change. All other rows stay as they were typed, so that a difference shows what was touched.</summary>
sealed class SheetFile
{
    readonly string path;
    readonly List<string> lines = [];
    readonly Dictionary<string, int> places = [];
    readonly Dictionary<string, int> columns;
    bool changed;

    public SheetFile(string folder, string tab)
    {
        path = Path.Combine(folder, tab + ".csv");
        var text = File.ReadAllText(path);
        Columns = SheetTab.Parse(tab, text).Columns;
        columns = Columns.ToDictionary(column => column.Info.Name, column => column.Index);
        lines.AddRange(Lines(text));
        for (var i = 0; i < lines.Count; i++) places.TryAdd(Cells(i)[0], i);
    }

    /// <summary>One for each row, as it was typed: a cell in quotes may go on in the next line.</summary>
    public static List<string> Lines(string text)
    {
        var lines = new List<string>();
        foreach (var line in text.TrimEnd('\n').Split('\n'))
            if (lines.Count > 0 && lines[^1].Count(sign => sign == '"') % 2 == 1) lines[^1] += "\n" + line;
            else lines.Add(line);
        return lines;
    }

    /// <summary>Those that count; the first is the key.</summary>
    public IReadOnlyList<SheetColumn> Columns { get; }

    public IEnumerable<string> Keys => places.Keys;

    public bool Has(string key) => places.ContainsKey(key);

    /// <summary>Whether there is only the name yet.</summary>
    public bool IsReserved(string key) => places.TryGetValue(key, out var at) && Cells(at).Skip(1).All(string.IsNullOrEmpty);

    /// <summary>Keeps the name for a row, at the end, unless there is one.</summary>
    public void Reserve(string key)
    {
        if (!places.TryAdd(key, lines.Count)) return;
        lines.Add(key);
        changed = true;
    }

    public string this[string key, string column]
    {
        get => Cells(places[key]).ElementAtOrDefault(columns[column]) ?? "";
        set
        {
            if (this[key, column] == value) return;
            var cells = Cells(places[key]);
            while (cells.Count <= columns[column]) cells.Add("");
            cells[columns[column]] = value;
            while (value.Length == 0 && cells[^1].Length == 0) cells.RemoveAt(cells.Count - 1);
            lines[places[key]] = string.Join(',', cells.Select(Csv.Quote));
            changed = true;
        }
    }

    public void Save()
    {
        if (changed) File.WriteAllText(path, string.Join('\n', lines) + "\n");
        changed = false;
    }

    List<string> Cells(int at) => Csv.Read(lines[at]) is [var cells] ? cells : [""];
}

/// <summary>The files of a folder of sheets, opened when they are first asked for.</summary>
sealed class SheetFiles(string folder)
{
    readonly Dictionary<string, SheetFile> files = [];

    public SheetFile this[string tab] => files.TryGetValue(tab, out var file) ? file : files[tab] = new(folder, tab);

    public void Save()
    {
        foreach (var file in files.Values) file.Save();
    }
}
