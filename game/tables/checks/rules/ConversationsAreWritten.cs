/*
 * Compares the shouts in Talk with the lines in Dialogue, then looks at the people in FieldObject:
 * first at the rows of opponents, then at the cells of the sheet that name a group of lines.
 */
namespace KOL.Vantor.Table.Checks;

/// <summary>What people on the field are to say exists and is heard, and no tamer calls it out in battle.</summary>
sealed class ConversationsAreWritten : ContentRule
{
    /// <summary>
    /// Spelled as in the header of FieldObject; a column that isn't listed isn't checked for its
    /// group.
    /// </summary>
    static readonly string[] columns = ["commonDialogue", "preDialogue", "postDialogue"];

    protected override void Check()
    {
        // Texts are compared exactly, so a shout that differs in one letter or space passes.
        var lines = Table.Dialogue.Values.Select(line => line.dialogue).ToHashSet();
        foreach (var shout in Table.Talk.Values)
            Require(!lines.Contains(shout.message), shout, "message", "this is a line of a conversation in Dialogue.csv");

        foreach (var opponent in Table.FieldObject.Values.Where(static someone => someone.funcType == ObjectiveFunctionType.Battle))
            Require(string.IsNullOrEmpty(opponent.commonDialogue), opponent, "commonDialogue", "nobody hears it from an opponent: preDialogue and postDialogue are said before and after the match");

        if (Sheets.Tabs.Find(sheet => sheet.Name == "FieldObject") is not { } objects) return;
        foreach (var column in objects.Columns.Where(column => columns.Contains(column.Info.Name)))
            foreach (var row in objects.Rows)
                if (row[column.Index] is { Length: > 0 } group && Table.Dialogue.GetDatas(group) is null)
                    Complain(objects, row, column.Info.Name, $"Dialogue.csv has no group {group}");
    }
}
