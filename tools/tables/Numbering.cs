namespace Tools.Tables;

/// <summary>Numbers that follow from the order of the rows: places in the collection book, and fields on the way through the world.</summary>
static class Numbering
{
    public static void Set(SheetFiles files)
    {
        var level = 0;
        foreach (var field in files["Field"].Keys.Where(key => key.StartsWith("Field_", StringComparison.Ordinal) && !files["Field"].IsReserved(key)))
        {
            files["Field"][field, "level"] = (++level).ToString();
            foreach (var stage in files["FieldStage"].Keys.Where(key => key.StartsWith("FieldStage_" + NewField.CodeOf(field), StringComparison.Ordinal) && !files["FieldStage"].IsReserved(key)))
                files["FieldStage"][stage, "campaignLevel"] = level.ToString();
        }
    }

    /// <summary>Closes the gaps that new creatures leave for each other.</summary>
    public static void SetBook(SheetFiles files)
    {
        var place = 0;
        var creatures = files["Creature"];
        foreach (var key in creatures.Keys.Where(key => key.StartsWith("Creature_", StringComparison.Ordinal) && creatures[key, "indexNo"].Length > 0))
            creatures[key, "indexNo"] = (++place).ToString();
    }
}
