/*
 * Turns parsed tabs into exported sheets and writes those as JSON. The tabs are gathered by sheet
 * and stripped to the columns and rows that count; Write then takes the result, works out its meta
 * data and puts both into the asset folder.
 */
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

    /// <summary>
    /// Grouping keeps the order of first appearance: tabs a, b, c of the sheets X, Y, X become X
    /// with a and c, then Y with b.
    /// </summary>
    public static List<KolSpreadSheet> Export(Sheets sheets) =>
        [.. sheets.Tabs.GroupBy(tab => sheets.SheetOf[tab.Name]).Select(sheet => new KolSpreadSheet { Name = sheet.Key, Tabs = [.. sheet.Select(Export)] })];

    /// <summary>Writes the files that JsonTableLoader reads, each with its fingerprint beside it.</summary>
    public static void Write(List<KolSpreadSheet> sheets, string root)
    {
        var folder = Directory.CreateDirectory(Path.Combine(root, TableReference.TableJsonSavePath)).FullName;
        // Worked out once, so that the common meta file and those of the single sheets come from
        // the same object.
        var meta = MetaOf(sheets);
        WriteFile(folder, TableReference.RootTableName, sheets.Select(sheet => sheet.Name));
        WriteFile(folder, TableReference.RootTableMetaName, meta);
        foreach (var sheet in sheets)
        {
            // A sheet "Item" gets the name "TableItem" here, and WriteFile makes it
            // "TableItem.json".
            WriteFile(folder, string.Format(TableReference.TableNameFormat, sheet.Name), sheet);
            WriteFile(folder, string.Format(TableReference.TableMetaNameFormat, sheet.Name), meta.GetSheet(sheet.Name));
        }
    }

    public static KolEntireMeta MetaOf(List<KolSpreadSheet> sheets)
    {
        var meta = new KolEntireMeta();
        foreach (var sheet in sheets) meta.AddSheet(sheet, sheet.Name, sheet.Name, "");
        return meta;
    }

    static void WriteFile(string folder, string name, object content) =>
        File.WriteAllText(Path.Combine(folder, string.Format(TableReference.JsonFileFormat, name)), JsonConvertHelper.SerializeObject(content, true));
}
