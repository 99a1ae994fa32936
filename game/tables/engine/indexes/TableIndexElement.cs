namespace KOL.Vantor.Table;

/// <summary>Leads from a value of a column to the place of its rows.</summary>
public abstract class TableIndexElement<D>
{
    /// <summary>Below 0 for a value that no row has.</summary>
    public abstract int ToIndex(D value);

    /// <summary>Members of an enumeration without a gap between them need no map.</summary>
    internal static TableIndexElement<D> Of(ColumnValues values) =>
        values.AreInARow(typeof(D), out var first) ? new EnumArrTableIndexElement<D>(first, values.All.Count) : new HashTableIndexElement<D>(values);
}
