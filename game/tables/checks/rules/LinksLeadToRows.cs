namespace KOL.Vantor.Table.Checks;

/// <summary>Columns of the type "ref_" name rows of other tables. A row that is still to come, with nothing but its key, counts.</summary>
sealed class LinksLeadToRows : ContentRule
{
    protected override void Check()
    {
        foreach (var tab in Sheets.Tabs)
            foreach (var row in tab.Rows)
                if (tab.Name == TableReference.DefineTabReservedToken) CheckLinks(tab, row, DBHelperBase.CreateKolFieldInfo(row[1]), "value", row[2]);
                else foreach (var column in tab.Columns) CheckLinks(tab, row, column.Info, column.Info.Name, row[column.Index]);
    }

    void CheckLinks(SheetTab tab, SheetRow row, KolFieldInfo column, string name, string cell)
    {
        if (column is not { IsTabReference: true } || cell.Length == 0) return;
        if (!Sheets.Names.Contains(column.TabName)) Complain(tab, row, name, $"there is no table {column.TabName}");
        // A table of the list may still be waiting for its file.
        if (!Sheets.Has(column.TabName)) return;
        foreach (var key in column.IsList ? cell.Split(',') : [cell])
            if (key.Length > 0 && Sheets.Find(column.TabName, key) is null) Complain(tab, row, name, $"{column.TabName} has no row {key}");
    }
}
