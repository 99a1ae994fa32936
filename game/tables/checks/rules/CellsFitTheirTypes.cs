/*
 * Reads the sheets as text and complains about cells that don't parse as the type of their column.
 * Check hands rows of constants to CheckConstant, which takes the type from the row itself, and
 * the cells of other tabs to CheckCell with the type of their column. CheckCell parts lists into
 * pieces and asks Fits about them.
 */
using System.Globalization;
using System.Text.RegularExpressions;

namespace KOL.Vantor.Table.Checks;

/// <summary>The importer turns what it can't read into 0 or drops it; here it is told.</summary>
public sealed partial class CellsFitTheirTypes : ContentRule
{
    protected override void Check()
    {
        foreach (var tab in Sheets.Tabs)
            foreach (var row in tab.Rows)
            {
                // Surplus cells belong to no column, so the loop over the columns below would pass
                // over them.
                if (row.Count > tab.Width) Complain(tab, row, "at the end", "there are more cells than columns; a list with commas stands in quotes");
                if (tab.Name == TableReference.DefineTabReservedToken) CheckConstant(tab, row);
                else foreach (var column in tab.Columns) CheckCell(tab, row, column.Info, column.Info.Name, row[column.Index]);
            }
    }

    // The second cell says what the third one is.
    void CheckConstant(SheetTab tab, SheetRow row)
    {
        if (DBHelperBase.CreateKolFieldInfo(row[1]) is { } type) CheckCell(tab, row, type, "value", row[2]);
        else Complain(tab, row, "type", $"\"{row[1]}\" is no type");
    }

    void CheckCell(SheetTab tab, SheetRow row, KolFieldInfo column, string name, string cell)
    {
        // An empty cell passes, whatever the type.
        if (cell.Length == 0) return;
        // Commas also stand inside the brackets, so such a cell is matched whole: splitting
        // (1,2)(3,4) would leave "(1", "2)(3" and "4)", which don't fit.
        var isBracketed = column.Type is BasicFieldType.Vector2 or BasicFieldType.Vector3 or BasicFieldType.Vector4 or BasicFieldType.Color;
        foreach (var piece in column.IsList && !isBracketed ? cell.Split(',') : [cell])
            if (!(piece.Length == 0 && column.IsNullable) && !Fits(tab, column, piece)) Complain(tab, row, name, $"\"{piece}\" is no {column.EnumName}{(column.EnumName.Length == 0 ? column.Type : "")}");
    }

    static bool Fits(SheetTab tab, KolFieldInfo column, string text) => column.Type switch
    {
        BasicFieldType.Int => Is<int>(text),
        BasicFieldType.Long or BasicFieldType.SerializeDateTime => Is<long>(text),
        BasicFieldType.ULong => Is<ulong>(text),
        BasicFieldType.Float or BasicFieldType.Double => Is<double>(text),
        BasicFieldType.Bool => text is "0" or "1" || bool.TryParse(text, out _),
        BasicFieldType.BigNum => BigNumber().IsMatch(text),
        BasicFieldType.Enum => EnumOf(tab, column) is not { } type || Enum.TryParse(type, text, true, out _),
        BasicFieldType.Vector2 or BasicFieldType.Vector3 or BasicFieldType.Vector4 or BasicFieldType.Color => Groups().IsMatch(text),
        _ => text.Length > 0,
    };

    static bool Is<N>(string text) where N : IParsable<N> => N.TryParse(text, CultureInfo.InvariantCulture, out _);

    /// <summary>
    /// Null when the tab has no row class or the class no property of that name; Fits then lets the
    /// text pass, having nothing to compare it with.
    /// </summary>
    static Type EnumOf(SheetTab tab, KolFieldInfo column) =>
        DataTableAsset.RowClass(tab.Name)?.GetProperty(column.Name) is { } property ? DBHelperBase.GetEnumType(property.PropertyType) : null;

    /// <summary>
    /// Takes 12, -1.5 and 2e10, but not .5, since a digit has to come first.
    /// </summary>
    [GeneratedRegex(@"^[+-]?\d+(\.\d+)?([eE][+-]?\d+)?$")]
    private static partial Regex BigNumber();

    /// <summary>
    /// Groups follow each other directly: (1,2)(3,4) fits, (1,2),(3,4) doesn't.
    /// </summary>
    [GeneratedRegex(@"^(\(-?\d+(\.\d+)?(,-?\d+(\.\d+)?)*\))+$")]
    private static partial Regex Groups();
}
