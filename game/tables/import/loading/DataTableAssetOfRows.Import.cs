using System.Reflection;

namespace KOL.Vantor.Table;

public abstract partial class DataTableAsset<T>
{
    public override bool Import(KolSpreadSheetTab tab)
    {
        var loader = new JsonTableLoader<DBHelper>();
        var isDefine = tab.Name == TableReference.DefineTabReservedToken || tab.BaseTabName == TableReference.DefineTabReservedToken;
        var rows = isDefine ? loader.ImportDefineTable<T>(tab) : loader.Import<T>(tab);
        if (rows is null) return false;
        _items = rows;
        return true;
    }

    public override void ValidationCheck(Type tableType)
    {
        var table = Activator.CreateInstance(tableType, [_items]);
        try
        {
            tableType.GetMethod(nameof(ValidationCheck)).Invoke(table, null);
        }
        catch (TargetInvocationException error) when (error.InnerException is not null)
        {
            throw error.InnerException;
        }
        foreach (var row in _items) row.ValidationCheck();
    }
}
