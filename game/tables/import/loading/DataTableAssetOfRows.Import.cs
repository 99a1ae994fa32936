/*
 * Fills a table asset with rows parsed from a sheet's tab and checks what it stored, first as a
 * whole table built by reflection, then row by row.
 */
using System.Reflection;

namespace KOL.Vantor.Table;

public abstract partial class DataTableAsset<T>
{
    public override bool Import(KolSpreadSheetTab tab)
    {
        var loader = new JsonTableLoader<DBHelper>();
        var isDefine = tab.Name == TableReference.DefineTabReservedToken || tab.BaseTabName == TableReference.DefineTabReservedToken;
        var rows = isDefine ? loader.ImportDefineTable<T>(tab) : loader.Import<T>(tab);
        // A tab that doesn't fit leaves the earlier rows in place.
        if (rows is null) return false;
        _items = rows;
        return true;
    }

    public override void ValidationCheck(Type tableType)
    {
        // The row array is the constructor's single argument, and DoNotWrapExceptions lets a
        // failed check reach the caller as its own exception.
        var table = Activator.CreateInstance(tableType, BindingFlags.DoNotWrapExceptions, null, [_items], null);
        tableType.GetMethod(nameof(ValidationCheck)).Invoke(table, BindingFlags.DoNotWrapExceptions, null, null, null);
        foreach (var row in _items) row.ValidationCheck();
    }
}
