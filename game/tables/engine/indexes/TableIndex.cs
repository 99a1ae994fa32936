namespace KOL.Vantor.Table;

/// <summary>A list of a table's rows, filtered and sorted once.</summary>
public class TableIndex<T> where T : KolTableItem
{
    readonly List<T> _data;
    protected readonly Predicate<T> _filter;

    public TableIndex(List<T> values, TableIndexOrder<T> order, Predicate<T> filter)
    {
        (TableIndexOrder, _filter) = (order, filter);
        if (order is null && filter is null) return;
        _data = Sorted(filter is null ? values : values.FindAll(filter));
    }

    public TableIndexOrder<T> TableIndexOrder { get; }

    /// <summary>Null when the index neither sorts nor filters.</summary>
    public List<T> GetList() => _data;

    public virtual List<T> GetList(object indexVal) => throw Unsupported();

    public virtual List<T> GetList(object indexVal, object indexVal2) => throw Unsupported();

    /// <summary>Like GetList, without making an object of the value.</summary>
    internal List<T> Find<D>(D value) => this is TableIndex<T, D> byValue ? byValue.Find(value) : GetList(value);

    internal List<T> Find<D1, D2>(D1 value1, D2 value2) => this is TableIndex<T, D1, D2> byValues ? byValues.Find(value1, value2) : GetList(value1, value2);

    protected List<T> Sorted(List<T> rows) => TableIndexOrder is null ? rows : TableIndexOrder.Sort(rows);

    protected bool Passes(T row) => _filter is null || _filter(row);

    /// <summary>One list for each value of the column, in the order in which the values appear. Rows without a value are in none.</summary>
    protected List<List<T>> Group(List<T> rows, int column, ColumnValues values)
    {
        var groups = new List<List<T>>();
        foreach (var row in rows)
        {
            var number = values.Number(row.GetColumnValue(column));
            if (number == groups.Count) groups.Add([]);
            if (number >= 0 && Passes(row)) groups[number].Add(row);
        }
        return groups;
    }

    static InvalidOperationException Unsupported() => new("This index does not support two indices. Use a different index type.");
}
