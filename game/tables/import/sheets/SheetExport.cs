namespace KOL.Vantor.Table;

/// <summary>Turns what people edit into what the importer takes.</summary>
public static class SheetExport
{
    /// <summary>Leaves out notes, and rows of which there is only the name.</summary>
    public static KolSpreadSheetTab Export(SheetTab tab) => new()
    {
        Name = tab.Name,
        FieldInfos = [.. tab.Columns.Select(column => column.Info)],
        Items = [.. tab.Rows.Where(row => !row.IsReserved).Select(row => new KolSpreadSheetItem { Datas = [.. tab.Columns.Select(column => row[column.Index])] })],
    };
}
