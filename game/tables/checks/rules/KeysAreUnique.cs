/*
 * Complains about a row whose key already stands in its tab, and names the first row that has it.
 */
namespace KOL.Vantor.Table.Checks;

sealed class KeysAreUnique : ContentRule
{
    protected override void Check()
    {
        foreach (var tab in Sheets.Tabs)
            foreach (var same in tab.Rows.GroupBy(row => row.Key))
                foreach (var row in same.Skip(1)) Complain(tab, row, "key", $"row {same.First().Number} has the same key");
    }
}
