/*
 * Carries out the commands that fill reserved rows for a field or a person from existing ones, and
 * the one that renumbers. Each opens the tabs as SheetFiles, changes cells in memory and writes
 * them with Save at the end; arguments are checked before the first change, and a refusal returns
 * 1 through SheetCommands.Fail. What is shown afterwards is read from the folder again, so it has
 * to come after Save.
 */
using KOL.Vantor.Table;

namespace Tools.Tables;

/// <summary>What "./sheets" writes for whoever makes fields and people.</summary>
static class FieldCommands
{
    public static int NewField(string folder, string code, string like, string name)
    {
        var files = new SheetFiles(folder);
        // The length is checked first because RowOf cuts the code into two pairs of digits. Code
        // 0301 leads to the row Field_0103021, which has to be there with nothing but its key.
        if (code.Length != 4 || !files["Field"].IsReserved(Tables.NewField.RowOf(code))) return SheetCommands.Fail($"{code} is no field that is still to come. Its rows are named like FieldObject_0301.. .");
        if (like.Length != 4 || !files["Field"].Has(Tables.NewField.RowOf(like)) || files["Field"].IsReserved(Tables.NewField.RowOf(like))) return SheetCommands.Fail($"There is no field {like} yet. Its rows are named like FieldObject_0202.. .");
        var field = new NewField(files, code, like, name);
        // Map files are written here at once, while the tabs wait for Save.
        field.Fill(Path.Combine(folder, "..", "MapData"));
        files.Save();
        ShowField(new Sheets(folder), code);
        foreach (var note in field.Notes) Console.WriteLine($"  {note}.");
        return 0;
    }

    /// <summary>A person with the clothes of another one, to be changed.</summary>
    public static int NewPerson(string folder, string number, string like, string name)
    {
        var files = new SheetFiles(folder);
        var (people, texts) = (files["Npc"], files["Localize"]);
        // The first filled person with exactly this English name is taken, so the name is looked
        // up through Localize.
        var (person, other) = ("Npc_" + number, people.Keys.FirstOrDefault(key => key.StartsWith("Npc_") && !people.IsReserved(key) && texts[people[key, "name"], "en"] == like));
        if (!people.IsReserved(person)) return SheetCommands.Fail($"{person} is no person who is still to come.");
        if (other is null) return SheetCommands.Fail($"Nobody is called {like}.");
        foreach (var column in people.Columns.Skip(1)) people[person, column.Info.Name] = people[other, column.Info.Name];
        // The first of the others, who are creatures, stands behind fifty tamers.
        var index = int.Parse(number) % 10000;
        // 10010 gives text 10 and index 10; 20001 gives text 51 and index 101. The text's row has
        // to be in Localize already.
        var text = $"Localize_Character_{(number[0] == '2' ? index + 50 : index)}";
        people[person, "index"] = (number[0] == '2' ? index + 100 : index).ToString();
        people[person, "name"] = text;
        (texts[text, "en"], texts[text, "kr"]) = name.Split('/') is [var english, var korean] ? (english, korean) : (name, texts[text, "kr"]);
        files.Save();
        SheetCommands.Find(folder, person);
        return 0;
    }

    /// <summary>Numbers fields and the collection book from 1, in the order of their rows.</summary>
    public static int Order(string folder)
    {
        var files = new SheetFiles(folder);
        Numbering.Set(files);
        Numbering.SetBook(files);
        files.Save();
        return 0;
    }

    static void ShowField(Sheets sheets, string code)
    {
        Console.WriteLine("To decide, now as the other field has it:");
        foreach (var tab in sheets.Tabs.Where(tab => tab.Name is "FieldObject" or "FieldStage"))
            foreach (var row in tab.Rows.Where(row => !row.IsReserved && row.Key.StartsWith($"{tab.Name}_{code}")))
            {
                Console.WriteLine($"  {row.Key,-22}{string.Join(", ", tab.Columns.Skip(1).Where(column => row[column.Index].Length > 0).Select(column => $"{column.Info.Name} {row[column.Index]}"))}");
                // The four cells behind the key of the battle's strength row; nothing is listed
                // when statKey leads to no row.
                if (tab.Name == "FieldStage") Console.WriteLine($"{"",24}strength {string.Join(" ", sheets.Find("EnemyStatField", row[tab.Columns.First(column => column.Info.Name == "statKey").Index]) is { } strength ? Enumerable.Range(1, 4).Select(cell => strength[cell]) : [])} (level hpMul atkMul defMul)");
            }
        Console.WriteLine("""
            Then: its talks in Localize.csv, its maps in content/MapData/, people in Npc.csv (./sheets new person 10010 like Netta NAME/이름).
                  ./fights stages says how hard its battles are, ./sheets check what is missing.
            """);
    }
}
