using System.Text.RegularExpressions;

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
                var texts = tab.Columns.Where(column => column.Info is { IsTabReference: true, TabName: "Localize" })
                    .SelectMany(column => row[column.Index].Split(',').Select(key => (Column: column.Info.Name, Key: key)));
                // These are found by the name of their row.
                if (tab.Name == "Skill") texts = texts.Append(("key", "Localize_SkillName_" + row.Key)).Append(("key", "Localize_SkillDesc_" + row.Key));
                foreach (var (column, key) in texts.DistinctBy(text => text.Key))
                    if (Sheets.Find("Localize", key) is { } text && IsUnwritten(text)) Complain(tab, row, column, $"the text {key} isn't written yet");
            }
    }

    static bool IsUnwritten(SheetRow text) =>
        unwritten.Contains(text[1]) || text.Key.StartsWith("Localize_SkillName_") && text[1] == "Attack" || Regex.IsMatch(text[1], @"^Creature \d+-\d+$");
}
