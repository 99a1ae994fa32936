/*
 * Prints a row on one line, then looks up the rows its cells refer to and recurses into each, four
 * spaces deeper, so the output is a depth-first tree.
 */
using KOL.Vantor.Table;

namespace Tools.Tables;

/// <summary>Follows a creature, or any row below it, through skills, actions, effects and buffs.</summary>
sealed class SkillTree(Sheets sheets)
{
    /// <summary>
    /// References to tables not listed here stay in the row's own line as plain cells.
    /// </summary>
    static readonly HashSet<string> followed = ["Skill", "SkillAction", "SkillObject", "SkillEffect", "Buff", "TribeRule"];

    // Chained actions may lead back to where they came from.
    readonly HashSet<string> open = [];

    public void Write(SheetTab tab, SheetRow row, string indent = "")
    {
        var (cells, below) = (new List<string>(), new List<(string Tab, string Key)>());
        foreach (var column in tab.Columns.Skip(1))
        {
            if (row[column.Index] is not { Length: > 0 } cell) continue;
            if (!column.Info.IsTabReference || !followed.Contains(column.Info.TabName)) cells.Add($"{column.Info.Name} {Shown(column.Info, cell)}");
            else foreach (var key in cell.Split(',')) below.Add((column.Info.TabName, key));
        }
        Console.WriteLine($"{indent}{row.Key}: {string.Join(", ", cells)}");

        // A row already being expanded is printed but not entered again: A, B, A stops at the
        // second A.
        if (!open.Add(row.Key)) return;
        foreach (var (name, key) in below)
            if (sheets.Find(name, key) is { } next) Write(sheets.Tabs.Find(other => other.Name == name)!, next, indent + "    ");
            else Console.WriteLine($"{indent}    {key}: there is no such row in {name}.csv");
        // Removing the key lets a sibling branch expand the same row again.
        open.Remove(row.Key);
    }

    /// <summary>
    /// A Localize key with no matching row is shown as it stands.
    /// </summary>
    string Shown(KolFieldInfo column, string cell) =>
        column.TabName == "Localize" && sheets.Find("Localize", cell) is { } text ? $"\"{text[1]}\"" : cell;
}
