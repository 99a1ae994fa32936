/*
 * Groups the rows by one column on construction, so that a lookup only turns the value into a
 * place in an array.
 */
namespace KOL.Vantor.Table;

/// <summary>A table's rows by the value of one column.</summary>
public class TableIndex<T, D1> : TableIndex<T> where T : KolTableItem
{
    readonly List<T>[] _data0;
    protected readonly TableIndexElement<D1> indexElement0;

    public TableIndex(List<T> values, int column, TableIndexOrder<T> order, Predicate<T> filter) : base(values, order, filter)
    {
        var found = new ColumnValues();
        var groups = Group(values, column, found);
        indexElement0 = TableIndexElement<D1>.Of(found);
        _data0 = new List<T>[groups.Count];
        // Groups are numbered by appearance, but places may differ: enumeration members appearing
        // as 5, 3, 4 have groups 0, 1, 2 and places 2, 0, 1.
        foreach (var value in found.All) _data0[indexElement0.ToIndex((D1)value)] = Sorted(groups[found.Number(value)]);
    }

    public override List<T> GetList(object indexVal) => Find((D1)indexVal);

    internal List<T> Find(D1 value)
    {
        var place = indexElement0.ToIndex(value);
        // Null means that no row has the value; if the filter dropped all its rows, the list is
        // empty.
        return place < 0 ? null : _data0[place];
    }
}
