namespace KOL.Vantor.Table.Checks;

/// <summary>Texts of rows that are still to come may say what they will be about. Once the row is filled in, they have to be written.</summary>
sealed class TextsInUseAreWritten : ContentRule
{
    static readonly HashSet<string> unwritten =
    [
        "…",
        "Nobody has written about this creature yet.",
        "Talent", "Helps in a fight all by itself.",
        "Special move", "A strong move for a full gauge.",
        "Attacks an enemy.",
    ];

    protected override void Check()
    {
        foreach (var tab in Sheets.Tabs.Where(tab => tab.Name != TableReference.DefineTabReservedToken))
            foreach (var row in tab.Rows.Where(row => !row.IsReserved))
            {
                foreach (var column in tab.Columns.Where(column => column.Info is { IsTabReference: true, TabName: "Localize" }))
                    foreach (var key in row[column.Index].Split(',')) Check(tab, row, column.Info.Name, key);
                if (tab.Name != "Skill") continue;
                // These are found by the name of their row.
                Check(tab, row, "key", "Localize_SkillName_" + row.Key);
                Check(tab, row, "key", "Localize_SkillDesc_" + row.Key);
            }
    }

    void Check(SheetTab tab, SheetRow row, string column, string key)
    {
        if (Sheets.Find("Localize", key) is { } text && unwritten.Contains(text[1])) Complain(tab, row, column, $"the text {key} isn't written yet");
    }
}
