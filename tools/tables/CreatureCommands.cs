/*
 * Carries out the commands that add a creature, name its forms or bring its derived cells up to
 * date. All of them look the creature up in Sheets first, then change cells through SheetFiles and
 * save once at the end. A refused command returns before anything is changed.
 */
using KOL.Vantor.Table;

namespace Tools.Tables;

/// <summary>What "./sheets" writes for whoever makes a creature.</summary>
static class CreatureCommands
{
    public static int New(string folder, string name, string like, string[] names)
    {
        var sheets = new Sheets(folder);
        // The model has to be filled in, while the new creature needs a row that is still
        // reserved.
        if (CreatureRows.NumberOf(sheets, like) is not { } other || sheets.Find("Creature", "Creature_" + other)!.IsReserved) return SheetCommands.Fail($"There is no creature {like} yet.");
        if (CreatureRows.NumberOf(sheets, name) is not { } number) return SheetCommands.Fail($"Creature.csv keeps no place for {name}. {Free(sheets)}");
        if (!sheets.Find("Creature", "Creature_" + number)!.IsReserved) return SheetCommands.Fail($"{name} is there already: ./sheets follow {name}. {Free(sheets)}");

        var files = new SheetFiles(folder);
        var creature = new NewCreature(files, number, other);
        // Fill comes before Name and Follow, which work on the creature's rows.
        creature.Fill(names.Length);
        CreatureCells.Name(files, number, names);
        CreatureCells.Follow(files, number);
        files.Save();
        // Reads the folder anew, since the Sheets from above were loaded before the changes were
        // saved.
        Decisions.Write(new Sheets(folder), number);
        foreach (var note in creature.Notes) Console.WriteLine($"  {note}.");
        return 0;
    }

    public static int Name(string folder, string creature, string[] names) => Change(folder, creature, (files, number) =>
    {
        CreatureCells.Name(files, number, names);
        CreatureCells.Follow(files, number);
    });

    /// <summary>
    /// Runs all of Follow, so names and egg groups are brought up to date along with the figures.
    /// </summary>
    public static int Stats(string folder, string creature) => Change(folder, creature, CreatureCells.Follow);

    static string Free(Sheets sheets) =>
        $"These numbers are free: {string.Join(", ", sheets.Tabs.Find(tab => tab.Name == "Creature")!.Rows.Where(static row => row.IsReserved).Select(static row => row.Key["Creature_".Length..]))}";

    static int Change(string folder, string creature, Action<SheetFiles, string> change)
    {
        var sheets = new Sheets(folder);
        if (CreatureRows.NumberOf(sheets, creature) is not { } number || sheets.Find("Creature", "Creature_" + number)!.IsReserved) return SheetCommands.Fail($"There is no creature {creature} yet.");
        var files = new SheetFiles(folder);
        change(files, number);
        files.Save();
        return 0;
    }
}
