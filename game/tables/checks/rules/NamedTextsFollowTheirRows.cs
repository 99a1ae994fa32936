namespace KOL.Vantor.Table.Checks;

/// <summary>Each skill has a name and a description, each line of a conversation its text, all in the order of those rows.</summary>
sealed class NamedTextsFollowTheirRows : ContentRule
{
    protected override void Check()
    {
        Compare("Dialogue", "Localize_");
        Compare("Skill", "Localize_SkillName_");
        Compare("Skill", "Localize_SkillDesc_");
    }

    void Compare(string tab, string prefix)
    {
        if (!Sheets.Has(tab)) return;
        var expected = Sheets.Tabs.First(sheet => sheet.Name == tab).Rows.Select(row => prefix + row.Key).ToList();
        var start = prefix + tab + "_";
        var found = Sheets.Tabs.First(sheet => sheet.Name == "Localize").Rows.Select(row => row.Key).Where(key => key.StartsWith(start, StringComparison.Ordinal)).ToList();
        var same = expected.Zip(found).TakeWhile(pair => pair.First == pair.Second).Count();
        if (same < expected.Count) Complain("Localize", $"{expected[same]} is missing, or not in the order of {tab}.csv.");
        else if (same < found.Count) Complain("Localize", $"{found[same]} has no row in {tab}.csv.");
    }
}
