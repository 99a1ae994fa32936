/*
 * Turns the reserved rows of one field into a variant of another field. Fill copies the field's
 * row, then its area if that is still empty, then the people with their battles, and only then
 * shares out the dialogue lines, because who fights decides which talks are needed. A row stops
 * being reserved once cells are copied into it, which is how the next search for a free row passes
 * it by. Changes to tabs stay in the shared SheetFiles until the caller saves them; maps are
 * written directly. What finds no room goes to Notes.
 */
namespace Tools.Tables;

/// <summary>
/// Fills the reserved rows of a field, whose names begin like FieldObject_0301, from those of another one: who stands there, whom
/// one fights, the lines of their talks. Its maps begin as copies.
/// </summary>
sealed class NewField(SheetFiles files, string code, string like, string name)
{
    const string FieldStage = "FieldStage_", FieldObject = "FieldObject_", Dialogue = "Dialogue_";
    /// <summary>
    /// The order counts: the first is for people without a battle, the others for opponents, and
    /// FillTalks hands out lines in this order.
    /// </summary>
    static readonly string[] talks = ["commonDialogue", "preDialogue", "postDialogue"];

    /// <summary>From the third area on, two share the names of ten fields, and each has the strength of twenty battles for itself.</summary>
    const int FirstShared = 3, FieldsOfArea = 5, FirstStrength = 12, StrengthsOfArea = 20, FreeStrength = 112;

    /// <summary>What could not be done as the other field has it.</summary>
    public List<string> Notes { get; } = [];

    int Area => AreaOf(code);

    /// <summary>
    /// Codes 0301 to 0305 are area 3, 0306 to 0310 area 4, and 0401 begins area 5. Below 03 the
    /// first two digits are the area itself.
    /// </summary>
    static int AreaOf(string code) => Number(code[..2]) is var block && block < FirstShared ? block : FirstShared + (block - FirstShared) * 2 + (Number(code[2..]) - 1) / FieldsOfArea;

    /// <summary>The other rows of Field_0103021 are named 0301.</summary>
    public static string RowOf(string code) => $"Field_01{code[..2]}{(Number(code[..2]) - 1) * 10 + Number(code[2..]):000}";

    /// <summary>
    /// Undoes RowOf: Field_0103021 has block 03 and number 21, less the 20 of the two blocks
    /// before, which gives 0301.
    /// </summary>
    public static string CodeOf(string row) => $"{row[8..10]}{Number(row[10..]) - (Number(row[8..10]) - 1) * 10:00}";

    public void Fill(string maps)
    {
        var (field, old) = (RowOf(code), RowOf(like));
        var oldName = files["Field"][old, "mapData"]["Field_".Length..];
        CopyRow("Field", old, field);
        files["Field"][field, "area"] = Area.ToString();
        // Counts within the area, so 0307 is number 2 of area 4.
        files["Field"][field, "number"] = (Area < FirstShared ? Number(code[2..]) : (Number(code[2..]) - 1) % FieldsOfArea + 1).ToString();
        files["Field"][field, "mapPrefab"] = "Map_Field_" + name;
        files["Field"][field, "mapData"] = "Field_" + name;
        FillArea();
        // FillPerson runs for everybody before FillTalks starts, and those without a row of their
        // own drop out here.
        FillTalks([.. RowsOf("FieldObject", FieldObject + like).Where(person => !files["FieldObject"].IsReserved(person) && FillPerson(person))]);

        // Maps that exist are kept, so work on them survives. In a new copy the keys of people and
        // the map's name are changed to those of this field.
        foreach (var map in new[] { "Field_", "Map_Field_", "Map_Battle_" })
            if (Path.Combine(maps, map + name + ".json") is var target && !File.Exists(target))
                File.WriteAllText(target, File.ReadAllText(Path.Combine(maps, map + oldName + ".json")).Replace(FieldObject + like, FieldObject + code).Replace("Map_Field_" + oldName, "Map_Field_" + name));
        // Comes last, since only filled fields are counted; it sets the levels of all fields and
        // their battles anew.
        Numbering.Set(files);
    }

    void FillArea()
    {
        var (number, old) = (Area, AreaOf(like));
        // Only the first field of an area fills it; for later ones the row is no longer reserved.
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

    bool FillPerson(string old)
    {
        // People keep their last two digits, so those of the other field and the copied map still
        // match.
        var (people, person) = (files["FieldObject"], FieldObject + code + old[^2..]);
        if (!people.IsReserved(person))
        {
            Notes.Add($"FieldObject.csv has no row {person}: put one person less on the map, or add it");
            return false;
        }
        CopyRow("FieldObject", old, person);
        // The copied row still names the other field's battle. FillStage replaces it, or it is
        // emptied below.
        if (people[old, "fieldStage"] is { Length: > 0 } stage && !FillStage(stage, person))
        {
            Notes.Add($"FieldStage.csv has no row left for a battle against {person}, who only talks");
            people[person, "funcType"] = "Dialogue";
            people[person, "fieldStage"] = "";
        }
        return true;
    }

    /// <summary>The field has so many lines by name. All talks get one before any gets another, and what people say comes before what opponents say.</summary>
    void FillTalks(List<string> likePeople)
    {
        var people = files["FieldObject"];
        // The list has to be made here: wanted holds the same Talk objects, and the Lines set
        // through it are read from all later.
        var all = likePeople.SelectMany(old => talks.Select(column => new Talk(FieldObject + code + old[^2..], column, LikeOf(old, column)))).ToList();
        // The copied cells name dialogue groups of the other field.
        foreach (var talk in all) people[talk.Person, talk.Column] = "";
        // The comparison holds for commonDialogue if there is no battle, and for preDialogue and
        // postDialogue if there is one.
        var wanted = all.Where(talk => talk.Like.Length > 0 && talk.Column == talks[0] != people[talk.Person, "fieldStage"].Length > 0).OrderBy(talk => Array.IndexOf(talks, talk.Column)).ToList();

        var lines = RowsOf("Dialogue", Dialogue + code).Where(files["Dialogue"].IsReserved).ToList();
        // One line per talk and round. Five lines for talks of 2, 1 and 4 give 1, 1, 1 and then 2,
        // 1, 2. ToList fixes each round's talks before the counts change.
        for (var left = lines.Count; left > 0 && wanted.Exists(CanGrow);)
            foreach (var talk in wanted.Where(CanGrow).Take(left).ToList()) (talk.Lines, left) = (talk.Lines + 1, left - 1);

        var next = 0;
        // Lines are given out person by person, not in the order of wanted, so each talk gets
        // neighbouring rows.
        foreach (var talk in all.Where(talk => talk.Lines > 0))
        {
            Write(talk, lines.GetRange(next, talk.Lines));
            next += talk.Lines;
        }
        foreach (var talk in wanted.Where(talk => talk.Lines == 0)) Notes.Add($"Dialogue.csv has no line left for the {talk.Column} of {talk.Person}");

        bool CanGrow(Talk talk) => talk.Lines < LinesOf(talk.Like).Count;

        // Whom one doesn't fight here says as much as before the match there.
        string LikeOf(string old, string column) => people[old, column] is { Length: > 0 } own ? own : column == talks[0] ? people[old, talks[1]] : "";
    }

    /// <summary>Named after its first line.</summary>
    void Write(Talk talk, List<string> lines)
    {
        var group = lines[0][Dialogue.Length..];
        files["FieldObject"][talk.Person, talk.Column] = group;
        // Zip ends with the shorter list: with fewer lines than the other talk, its last ones are
        // left out.
        foreach (var (from, line) in LinesOf(talk.Like).Zip(lines))
        {
            CopyRow("Dialogue", from, line);
            files["Dialogue"][line, "groupId"] = group;
            files["Dialogue"][line, "dialogue"] = "Localize_" + line;
        }
    }

    bool FillStage(string old, string person)
    {
        var stages = files["FieldStage"];
        // Without a reserved battle nothing has been changed yet, and FillPerson makes the person
        // a talker.
        if (RowsOf("FieldStage", FieldStage + code).FirstOrDefault(stages.IsReserved) is not { } stage) return false;
        CopyRow("FieldStage", old, stage);
        stages[stage, "mapPrefab"] = "Map_Battle_" + name;
        stages[stage, "mapFullImage"] = "View_Battle_" + name;
        stages[stage, "level"] = Number(stage[^2..]).ToString();
        // Area 4 searches rows 032 to 051, areas 1 and 2 search 112 to 131. One of the twenty has
        // to be reserved, as First throws otherwise.
        var first = Area < FirstShared ? FreeStrength : FirstStrength + (Area - FirstShared) * StrengthsOfArea;
        var strength = Enumerable.Range(first, StrengthsOfArea).Select(number => $"EnemyStatCampaign_{number:000}").First(files["EnemyStatField"].IsReserved);
        CopyRow("EnemyStatField", stages[old, "statKey"], strength);
        stages[stage, "statKey"] = strength;
        files["FieldObject"][person, "fieldStage"] = stage;
        return true;
    }

    void CopyRow(string tab, string from, string to)
    {
        // The first column is the key, which the target row keeps.
        foreach (var column in files[tab].Columns.Skip(1)) files[tab][to, column.Info.Name] = files[tab][from, column.Info.Name];
    }

    List<string> LinesOf(string group) => [.. files["Dialogue"].Keys.Where(key => files["Dialogue"][key, "groupId"] == group)];

    List<string> RowsOf(string tab, string start) => [.. files[tab].Keys.Where(key => key.StartsWith(start, StringComparison.Ordinal))];

    static int Number(string digits) => int.Parse(digits);

    /// <param name="Like">The group whose length and speakers it has.</param>
    sealed record Talk(string Person, string Column, string Like)
    {
        /// <summary>
        /// Starts at 0, and is raised by FillTalks up to the length of the group in Like.
        /// </summary>
        public int Lines { get; set; }
    }
}
