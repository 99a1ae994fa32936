namespace KOL.Vantor.Table;

/// <summary>The column by which an index sorts its rows.</summary>
public sealed class TableIndexOrder<T>(int column, bool isAscending) where T : KolTableItem
{
    public int ColumnIndex { get; } = column;
    public bool IsAscending { get; } = isAscending;

    /// <summary>A column of lists or the like has no order.</summary>
    public Func<T, IComparable> ColumnSelector { get; } = row => (IComparable)row.GetColumnValue(column);

    /// <summary>Rows with equal values stay in their order; missing values come first.</summary>
    internal List<T> Sort(IEnumerable<T> rows) => [.. IsAscending ? rows.OrderBy(ColumnSelector) : rows.OrderByDescending(ColumnSelector)];
}
