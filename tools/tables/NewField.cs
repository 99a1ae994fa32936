namespace Tools.Tables;

/// <summary>
/// Fills the reserved rows of a field, named by area and field as in FieldObject_0301.., from those of another one: who stands
/// there, whom one fights, the lines of their talks. Its maps begin as copies.
/// </summary>
sealed class NewField(SheetFiles files, string code, string like, string name)
{
    const string FieldStage = "FieldStage_", FieldObject = "FieldObject_", Dialogue = "Dialogue_";
    static readonly (string Column, string Kind)[] talks = [("commonDialogue", "01"), ("preDialogue", "02"), ("postDialogue", "03")];

    // Groups of lines that this field has taken.
    readonly HashSet<string> taken = [];

    /// <summary>What could not be done as the other field has it.</summary>
    public List<string> Notes { get; } = [];

    /// <summary>Field_0103021 is the first field of area 3, whose other rows are named 0301.</summary>
    public static string RowOf(string code) => $"Field_01{code[..2]}{(Number(code[..2]) - 1) * 10 + Number(code[2..]):000}";

    public static string CodeOf(string row) => $"{row[8..10]}{Number(row[10..]) - (Number(row[8..10]) - 1) * 10:00}";

    public void Fill(string maps)
    {
        var (field, old) = (RowOf(code), RowOf(like));
        var oldName = files["Field"][old, "mapData"]["Field_".Length..];
        CopyRow("Field", old, field);
        files["Field"][field, "area"] = Number(code[..2]).ToString();
        files["Field"][field, "number"] = Number(code[2..]).ToString();
        files["Field"][field, "mapPrefab"] = "Map_Field_" + name;
        files["Field"][field, "mapData"] = "Field_" + name;
        FillArea();
        foreach (var person in RowsOf("FieldObject", FieldObject + like).Where(person => !files["FieldObject"].IsReserved(person))) FillPerson(person);

        foreach (var map in new[] { "Field_", "Map_Field_", "Map_Battle_" })
            if (Path.Combine(maps, map + name + ".json") is var target && !File.Exists(target))
                File.WriteAllText(target, File.ReadAllText(Path.Combine(maps, map + oldName + ".json")).Replace(FieldObject + like, FieldObject + code).Replace("Map_Field_" + oldName, "Map_Field_" + name));
        Numbering.Set(files);
    }

    void FillArea()
    {
        var (number, old) = (Number(code[..2]), Number(like[..2]));
        if (!files["Area"].IsReserved($"Area_{number}")) return;
        CopyRow("Area", $"Area_{old}", $"Area_{number}");
        CopyRow("AreaSymbol", $"AreaSymbol_{old:000}", $"AreaSymbol_{number:000}");
        var area = files["Area"];
        area[$"Area_{number}", "areaNumber"] = number.ToString();
        area[$"Area_{number}", "name"] = $"Localize_Area_{number}";
        area[$"Area_{number}", "symbol"] = $"AreaSymbol_{number:000}";
        area[$"Area_{number}", "bg"] = "View_Battle_" + name;
        files["AreaSymbol"][$"AreaSymbol_{number:000}", "name"] = $"Localize_AreaSymbol_{number}";
    }

    void FillPerson(string old)
    {
        var (people, person) = (files["FieldObject"], FieldObject + code + old[^2..]);
        if (!people.IsReserved(person))
        {
            Notes.Add($"FieldObject.csv has no row {person}: put one person less on the map, or add it");
            return;
        }
        CopyRow("FieldObject", old, person);
        if (people[old, "fieldStage"] is { Length: > 0 } stage && !FillStage(stage, person))
        {
            Notes.Add($"FieldStage.csv has no row left for a battle against {person}, who only talks");
            people[person, "funcType"] = "Dialogue";
            people[person, "fieldStage"] = "";
        }
        foreach (var (column, kind) in talks)
            people[person, column] = people[old, column].Length == 0 || column != "commonDialogue" && people[person, "fieldStage"].Length == 0 ? "" : Talk(person, people[old, column], kind);
    }

    bool FillStage(string old, string person)
    {
        var stages = files["FieldStage"];
        if (RowsOf("FieldStage", FieldStage + code).FirstOrDefault(stages.IsReserved) is not { } stage) return false;
        CopyRow("FieldStage", old, stage);
        stages[stage, "mapPrefab"] = "Map_Battle_" + name;
        stages[stage, "mapFullImage"] = "View_Battle_" + name;
        stages[stage, "level"] = Number(stage[^2..]).ToString();
        // Each stage has a strength of its own, wherever somebody else adds fields meanwhile. The first eleven are those of the first areas.
        var strength = $"EnemyStatCampaign_{RowsOf("FieldStage", FieldStage).TakeWhile(key => key != stage).Count() + 12:000}";
        CopyRow("EnemyStatField", stages[old, "statKey"], strength);
        stages[stage, "statKey"] = strength;
        files["FieldObject"][person, "fieldStage"] = stage;
        return true;
    }

    /// <summary>Lines that are there by name: the person's own, others of the field, then those of the last fields of the area, which may never come.</summary>
    string Talk(string person, string old, string kind)
    {
        var lines = files["Dialogue"];
        var groups = RowsOf("Dialogue", Dialogue + code[..2]).Where(lines.IsReserved).GroupBy(key => key[Dialogue.Length..^2])
            .Where(group => !taken.Contains(group.Key) && (group.Key[..4] == code || files["Field"].IsReserved(RowOf(group.Key[..4]))) && group.First().EndsWith("01"));
        var group = groups.OrderByDescending(group => group.Key == code + person[^2..] + kind).ThenByDescending(group => group.Key[..4] == code)
            .ThenByDescending(group => group.Key[4..].EndsWith(kind)).ThenByDescending(group => group.Key).FirstOrDefault();
        if (group is null)
        {
            Notes.Add($"Dialogue.csv has no lines left for {person}, {kind}: take a reserved group of another area");
            return "";
        }
        taken.Add(group.Key);
        foreach (var (from, line) in RowsOf("Dialogue", Dialogue + old).Zip(group))
        {
            CopyRow("Dialogue", from, line);
            lines[line, "groupId"] = group.Key;
            lines[line, "dialogue"] = "Localize_" + line;
        }
        return group.Key;
    }

    void CopyRow(string tab, string from, string to)
    {
        foreach (var column in files[tab].Columns.Skip(1)) files[tab][to, column.Info.Name] = files[tab][from, column.Info.Name];
    }

    List<string> RowsOf(string tab, string start) => [.. files[tab].Keys.Where(key => key.StartsWith(start, StringComparison.Ordinal))];

    static int Number(string digits) => int.Parse(digits);
}
