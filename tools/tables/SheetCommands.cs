/*
 * Implements the commands that check, search, show, export and compare sheets. Each loads its
 * sheets from the folder anew, prints to the console and returns an exit code: 0 when it did its
 * work, 1 when a check found problems, a search found nothing or Fail was called. Other commands
 * use Find and Fail too. Diff brings both folders into the same exported form first, so that
 * sheets can be compared with an earlier export.
 */
using KOL.Vantor.Table;
using KOL.Vantor.Table.Checks;

namespace Tools.Tables;

/// <summary>What "./sheets" does.</summary>
static class SheetCommands
{
    /// <summary>Runs all content rules over the sheets as they are now.</summary>
    public static int Check(string folder, string baked)
    {
        var sheets = new Sheets(folder);
        Assets.Open(baked);
        // The loader has to be set before Load, so that the game's tables are filled from the same
        // sheets that the rules get below.
        TableBase.SetTableSpecialLoader(new ServerTableSpecialLoader(new SheetLoader(sheets)));
        KOL.Vantor.Table.Table.Load(isServer: false);
        var problems = ContentRule.All.Values.SelectMany(rule => rule.Run(sheets)).ToList();
        foreach (var problem in problems) Console.WriteLine(problem);
        Console.WriteLine($"{sheets.Tabs.Count} tables, {ContentRule.All.Count} rules, {problems.Count} problems");
        return problems.Count == 0 ? 0 : 1;
    }

    /// <summary>Shows the row of that key; without one, the keys that contain the text.</summary>
    public static int Find(string folder, string text)
    {
        var sheets = new Sheets(folder);
        var rows = sheets.Tabs.SelectMany(tab => tab.Rows.Select(row => (Tab: tab, Row: row))).ToList();
        // An exact key wins and may be found in several tabs. Only without one are partial matches
        // listed, whatever their case.
        var found = rows.Where(row => row.Row.Key == text).ToList();
        foreach (var (tab, row) in found) Show(tab, row);
        if (found.Count > 0) return 0;
        var similar = rows.Where(row => row.Row.Key.Contains(text, StringComparison.OrdinalIgnoreCase)).ToList();
        foreach (var (tab, row) in similar) Console.WriteLine($"{row.Key} ({tab.Name}.csv, row {row.Number})");
        if (similar.Count == 0) Console.WriteLine($"No row is named {text}.");
        return similar.Count > 0 ? 0 : 1;
    }

    /// <summary>Shows a creature, by its number or English name, with all that its skills do and the names of its rows. Other rows go by their keys.</summary>
    public static int Follow(string folder, string name)
    {
        var sheets = new Sheets(folder);
        var number = CreatureRows.NumberOf(sheets, name);
        // What is neither a number nor a name of a creature is tried as a key.
        var start = number is null ? name : "Creature_" + number;
        // The first tab with such a row is taken.
        if (sheets.Tabs.Find(tab => sheets.Find(tab.Name, start) is not null) is not { } tab)
        {
            Console.WriteLine($"No creature or row is named {name}.");
            return 1;
        }
        new SkillTree(sheets).Write(tab, sheets.Find(tab.Name, start)!);
        if (number is not null) CreatureRows.Write(sheets, number);
        return 0;
    }

    public static int Export(string folder, string target)
    {
        SheetExport.Write(SheetExport.Export(new Sheets(folder)), target);
        return 0;
    }

    /// <summary>What the second folder changes: tabs by their fingerprints, and in them each cell.</summary>
    public static int Diff(string before, string after)
    {
        var (old, now) = (ExportOf(before), ExportOf(after));
        var result = KolTableMetaComparer.Compare(SheetExport.MetaOf(old), SheetExport.MetaOf(now));
        // ChangeDatas may be null, which counts as no changes.
        foreach (var sheet in result.ChangeDatas ?? [])
        {
            Console.WriteLine($"{sheet.Name}: {(sheet.ChangeType == MetaChangeType.Update ? "" : sheet.ChangeType)}");
            foreach (var tab in sheet.Tabs)
            {
                Console.WriteLine($"  {tab.Name}: {Words(tab)}");
                // For a tab that came or went TabOf gives null on one side, so only its heading is
                // printed.
                foreach (var line in RowChanges.Between(TabOf(old, sheet.Name, tab.Name), TabOf(now, sheet.Name, tab.Name))) Console.WriteLine("    " + line);
            }
        }
        if (result.Result == MetaComparerResult.ResultType.Equal) Console.WriteLine("Nothing changed.");
        return 0;
    }

    /// <summary>Says why nothing was done.</summary>
    public static int Fail(string problem)
    {
        // Goes to the error stream, and the 1 lets callers return the call itself.
        Console.Error.WriteLine(problem);
        return 1;
    }

    static void Show(SheetTab tab, SheetRow row)
    {
        Console.WriteLine($"{row.Key} ({tab.Name}.csv, row {row.Number}){(row.IsReserved ? ": only its name is there yet" : "")}");
        // Empty cells are left out, so a reserved row shows only its heading.
        foreach (var column in tab.Columns.Skip(1))
            if (row[column.Index].Length > 0) Console.WriteLine($"  {column.Info.Name,-28} {row[column.Index]}");
    }

    // Either sheets as people edit them, or an export.
    static List<KolSpreadSheet> ExportOf(string folder) =>
        Directory.Exists(Path.Combine(folder, TableReference.TableJsonSavePath)) ? new JsonTableLoader<DBHelper>(folder).Sheets.ToList() : SheetExport.Export(new Sheets(folder));

    /// <summary>
    /// Null if either the sheet or the tab isn't there.
    /// </summary>
    static KolSpreadSheetTab? TabOf(List<KolSpreadSheet> sheets, string sheet, string tab) => sheets.Find(found => found.Name == sheet)?.Tabs.Find(found => found.Name == tab);

    /// <summary>
    /// An updated tab names the parts that differ, such as "keys, data"; any other change is named
    /// by its type.
    /// </summary>
    static string Words(TabChangeData tab) => tab.ChangeType != MetaChangeType.Update ? tab.ChangeType.ToString()
        : string.Join(", ", new[] { (tab.ChangeSchema, "columns"), (tab.ChangeKey, "keys"), (tab.ChangeData, "data") }.Where(part => part.Item1).Select(part => part.Item2));
}
