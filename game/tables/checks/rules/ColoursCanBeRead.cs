namespace KOL.Vantor.Table.Checks;

/// <summary>A colour that is written as text, as in "#ff9d3c", would silently be white.</summary>
sealed class ColoursCanBeRead : ContentRule
{
    protected override void Check()
    {
        foreach (var tab in Sheets.Tabs)
            foreach (var column in tab.Columns.Where(column => column.Info is { Type: BasicFieldType.String, IsTabReference: false } && column.Info.Name.EndsWith("color", StringComparison.OrdinalIgnoreCase)))
                foreach (var row in tab.Rows)
                    if (row[column.Index] is { Length: > 0 } name && !Color.TryParse(name, out _)) Complain(tab, row, column.Info.Name, $"\"{name}\" is no colour");
    }
}
