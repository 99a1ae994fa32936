namespace KOL.Vantor.Table;

/// <summary>The packed rows of one table.</summary>
public abstract partial class DataTableAsset
{
    /// <summary>The name of the row class, such as "TableCreatureData".</summary>
    public string Name;

    /// <summary>Takes the rows of a sheet's tab; false when they don't fit.</summary>
    public virtual bool Import(KolSpreadSheetTab tab) => true;

    /// <summary>Checks the rows as the table that they would make.</summary>
    public virtual void ValidationCheck(Type tableType) { }
}
