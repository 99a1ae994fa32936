using KOL.Vantor.Table;

namespace Tools.Tables;

/// <summary>
/// Joins what two people did to a tab since it was last the same. Rows are known by their keys, so it doesn't matter who filled in the
/// one above or below; in a row that both changed each cell counts by itself, and lists of links take what either added.
/// </summary>
static class RowMerge
{
    /// <returns>0 also when somebody has to look again: each such cell is named.</returns>
    public static int Write(string tab, string before, string ours, string theirs, string target)
    {
        var (old, first, second) = (new Rows(tab, before), new Rows(tab, ours), new Rows(tab, theirs));
        var result = first.Keys.Where(key => second.Has(key) || !old.Has(key) || first[key] != old[key]).ToList();
        var behind = -1;
        foreach (var key in second.Keys)
        {
            var at = result.IndexOf(key);
            if (at < 0 && (!old.Has(key) || second[key] != old[key])) result.Insert(at = behind + 1 == result.Count || old.Has(key) ? behind + 1 : EndOfNew(result, behind, old), key);
            if (at >= 0) behind = at;
        }
        File.WriteAllText(target, string.Concat(result.Select(key => Joined(key, old, first, second) + "\n")));
        return 0;
    }

    // Behind what the other one has added at the same place.
    static int EndOfNew(List<string> result, int behind, Rows old)
    {
        var at = behind + 1;
        while (at < result.Count && !old.Has(result[at])) at++;
        return at;
    }

    static string Joined(string key, Rows old, Rows first, Rows second)
    {
        if (!second.Has(key)) return first[key];
        if (!first.Has(key) || first[key] == second[key]) return second[key];
        if (old.Has(key) && first[key] == old[key]) return second[key];
        if (old.Has(key) && second[key] == old[key]) return first[key];
        var (was, left, right) = (Cells(old.Has(key) ? old[key] : key), Cells(first[key]), Cells(second[key]));
        return string.Join(',', Enumerable.Range(0, Math.Max(left.Count, right.Count)).Select(column => Csv.Quote(Cell(key, first.ColumnAt(column), At(was, column), At(left, column), At(right, column)))));
    }

    static string Cell(string key, KolFieldInfo? column, string was, string left, string right)
    {
        if (left == right || right == was) return left;
        if (left == was) return right;
        if (column is { IsList: true, IsTabReference: true })
        {
            var (before, other) = (was.Split(','), right.Split(','));
            return string.Join(',', left.Split(',').Where(link => other.Contains(link) || !before.Contains(link)).Concat(other.Except(before)).Where(link => link.Length > 0).Distinct());
        }
        Console.WriteLine($"  {key}, {column?.Name ?? "note"}: \"{right}\" is taken, the other was \"{left}\"");
        return right;
    }

    static List<string> Cells(string line) => Csv.Read(line) is [var cells] ? cells : [""];

    static string At(List<string> cells, int column) => cells.ElementAtOrDefault(column) ?? "";

    /// <summary>The lines of a tab by their keys. Notes are their own.</summary>
    sealed class Rows
    {
        readonly OrderedDictionary<string, string> lines = [];
        readonly IReadOnlyList<SheetColumn> columns;

        public Rows(string tab, string path)
        {
            var text = File.ReadAllText(path);
            columns = SheetTab.Parse(tab, text).Columns;
            foreach (var line in SheetFile.Lines(text)) lines[Cells(line)[0] is { Length: > 0 } key && key != TableReference.IgnoreToken2 ? key : line] = line;
        }

        public IEnumerable<string> Keys => lines.Keys;

        public string this[string key] => lines[key];

        public bool Has(string key) => lines.ContainsKey(key);

        public KolFieldInfo? ColumnAt(int index) => columns.FirstOrDefault(column => column.Index == index)?.Info;
    }
}
