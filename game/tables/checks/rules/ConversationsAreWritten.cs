namespace KOL.Vantor.Table.Checks;

/// <summary>What people on the field are to say exists.</summary>
sealed class ConversationsAreWritten : ContentRule
{
    static readonly string[] columns = ["commonDialogue", "preDialogue", "postDialogue"];

    protected override void Check()
    {
        if (Sheets.Tabs.Find(sheet => sheet.Name == "FieldObject") is not { } objects) return;
        foreach (var column in objects.Columns.Where(column => columns.Contains(column.Info.Name)))
            foreach (var row in objects.Rows)
                if (row[column.Index] is { Length: > 0 } group && Table.Dialogue.GetDatas(group) is null)
                    Complain(objects, row, column.Info.Name, $"Dialogue.csv has no group {group}");
    }
}
