using KOL.Vantor.Table;

namespace Tools.Tables;

/// <summary>Fills the reserved rows of a creature from those of another one. Links among them lead to the new rows.</summary>
sealed class NewCreature(SheetFiles files, string number, string like)
{
    static readonly HashSet<string> skillTabs = ["Skill", "SkillAction", "SkillObject", "SkillEffect", "TribeRule"];
    static readonly string[] sharedSkills = ["Skill_0000031", "Skill_0000032", "Skill_0000033"];

    // From rows of the other creature to those that were made from them.
    readonly Dictionary<string, string> made = [];

    /// <summary>What could not be done as the other creature has it.</summary>
    public List<string> Notes { get; } = [];

    public void Fill(int forms)
    {
        for (var form = 2; form <= forms; form++) MakeRoom(form);
        Copy("Creature", Renamed("Creature_" + like), "Creature_" + like);
        files["Creature"]["Creature_" + number, "indexNo"] = PlaceInBook();
        CopyForms();
        foreach (var key in RowsOf("CreatureStat", like).Concat(RowsOf("Item", like))) CopyIfThere(key.Split('_')[0], key);
        foreach (var key in RowsOf("SkillLevel", like).Where(key => made.ContainsKey("Skill_" + key.Split('_')[1]))) CopyIfThere("SkillLevel", key);
    }

    // Two who make creatures at the same time never meet here. "./sheets order" closes the gaps.
    string PlaceInBook() => files["Creature"]["Creature_" + like, "indexNo"].Length == 0 ? "" : (int.Parse(number) - 10000 + 100).ToString();

    /// <summary>Most names are kept for one or two forms. The texts of others begin like those of the first.</summary>
    void MakeRoom(int form)
    {
        files["CreatureEvo"].Reserve($"CreatureEvo_{number}_{form}");
        var texts = files["Localize"];
        foreach (var text in new[] { $"Localize_CreatureEvo_{number}_", $"Localize_Lore_{number}_" })
        {
            if (texts.Has(text + form) || !texts.Has(text + 1)) continue;
            texts.Reserve(text + form);
            foreach (var language in texts.Columns.Skip(1).Select(column => column.Info.Name)) texts[text + form, language] = texts[text + 1, language];
        }
    }

    void CopyForms()
    {
        var forms = RowsOf("CreatureEvo", like).ToList();
        var step = 0;
        foreach (var key in RowsOf("CreatureEvo", number))
        {
            Copy("CreatureEvo", key, forms[Math.Min(step++, forms.Count - 1)]);
            var file = files["CreatureEvo"];
            file[key, "evoStep"] = step.ToString();
            file[key, "name"] = "Localize_" + key;
            var story = $"Localize_Lore_{number}_{step}";
            file[key, "story"] = files["Localize"].Has(story) ? story : "";
        }
    }

    void CopyIfThere(string tab, string key)
    {
        if (files[tab].IsReserved(Renamed(key))) Copy(tab, Renamed(key), key);
    }

    void Copy(string tab, string target, string source)
    {
        var file = files[tab];
        foreach (var column in file.Columns.Skip(1)) file[target, column.Info.Name] = Cell(column.Info, file[source, column.Info.Name]);
    }

    string Cell(KolFieldInfo column, string cell) => column switch
    {
        // Notes for people repeat texts that are still to be written.
        { Name: "debugName" or "debugDesc" } => "",
        { IsTabReference: true } when skillTabs.Contains(column.TabName) => string.Join(',', cell.Split(',').Where(key => !IsLeftOut(column.TabName, key)).Select(key => Linked(column.TabName, key)).Distinct()),
        _ => Renamed(cell),
    };

    /// <summary>Where a link of the new creature leads: to a row of its own, which this fills, or to one that all share.</summary>
    string Linked(string tab, string key)
    {
        if (!CreatureRows.Belongs(key, like)) return key;
        if (made.TryGetValue(key, out var known)) return known;
        var own = files[tab].IsReserved(Renamed(key)) ? Renamed(key) : tab == "Skill" ? null : Spare(tab);
        if (own is null) return made.TryAdd(key, own = Shared(tab, key)) ? own : made[key];
        made[key] = own;
        Copy(tab, own, key);
        return own;
    }

    /// <summary>Shared skills have to be learnt, so none of them can stand for one that is there from birth.</summary>
    bool IsLeftOut(string tab, string key)
    {
        if (tab != "Skill" || !CreatureRows.Belongs(key, like) || files[tab].IsReserved(Renamed(key)) || made.ContainsKey(key) || files[tab][key, "isInnate"].Length == 0) return false;
        Notes.Add($"{tab}.csv has no row left for {Renamed(key)}, which is left out");
        return true;
    }

    // A reserved row that no row of the other creature stands for.
    string? Spare(string tab) => RowsOf(tab, number).FirstOrDefault(key =>
        files[tab].IsReserved(key) && !made.ContainsValue(key) && (!files[tab].Has(Renamed(key, number, like)) || files[tab].IsReserved(Renamed(key, number, like))));

    string Shared(string tab, string key)
    {
        var shared = tab == "Skill" ? sharedSkills.First(skill => !made.ContainsValue(skill) && !files["Creature"]["Creature_" + like, "skills"].Contains(skill)) : key;
        Notes.Add($"{tab}.csv has no row left for {Renamed(key)}; {shared} does its work");
        return shared;
    }

    IEnumerable<string> RowsOf(string tab, string creature) => files[tab].Keys.Where(key => CreatureRows.Belongs(key, creature));

    string Renamed(string text) => Renamed(text, like, number);

    static string Renamed(string text, string from, string to) => text.Replace(from, to);
}
