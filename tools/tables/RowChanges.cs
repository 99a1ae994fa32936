/*
 * Compares two states of a tab by row key and column name, so moved rows or columns don't count as
 * changes.
 */
using KOL.Vantor.Table;

namespace Tools.Tables;

static class RowChanges
{
    /// <summary>One line for each row that came or went, and for each cell that changed.</summary>
    public static IEnumerable<string> Between(KolSpreadSheetTab? before, KolSpreadSheetTab? after)
    {
        // A tab that is missing on either side gives no lines.
        if (before is null || after is null) yield break;
        var (old, now) = (RowsOf(before), RowsOf(after));
        foreach (var key in old.Keys.Except(now.Keys)) yield return $"- {key}";
        foreach (var key in now.Keys.Except(old.Keys)) yield return $"+ {key}";
        foreach (var key in now.Keys.Intersect(old.Keys))
            foreach (var (column, cell) in now[key])
                if (old[key].GetValueOrDefault(column, "") is var was && was != cell) yield return $"{key}, {column}: {was} → {cell}";
    }

    /// <summary>
    /// The first cell is the key. Of rows with the same key the first counts, since ToDictionary
    /// would throw on the second.
    /// </summary>
    static Dictionary<string, Dictionary<string, string>> RowsOf(KolSpreadSheetTab tab) => tab.Items.DistinctBy(row => row.Datas[0])
        .ToDictionary(row => row.Datas[0], row => row.Datas.Zip(tab.FieldInfos).ToDictionary(cell => cell.Second.Name, cell => cell.First));
}
