/*
 * Extends the index of the first column with a dictionary from pairs of values to rows. The base
 * constructor has to run first, as it sets the element that gives the first value its place.
 */
namespace KOL.Vantor.Table;

/// <summary>A table's rows by the values of two columns, or by that of the first alone.</summary>
public class TableIndex<T, D1, D2> : TableIndex<T, D1> where T : KolTableItem
{
    readonly Dictionary<long, List<T>> _data1 = [];
    readonly TableIndexElement<D2> indexElement1;

    public TableIndex(List<T> values, int column1, int column2, TableIndexOrder<T> order, Predicate<T> filter) : base(values, column1, order, filter)
    {
        var rows = values.FindAll(Passes);
        var found = new ColumnValues();
        foreach (var row in rows) found.Number(row.GetColumnValue(column2));
        indexElement1 = TableIndexElement<D2>.Of(found);
        // Sorting before the split leaves the list of each pair sorted, too. Rows that lack either
        // value are left out.
        foreach (var row in Sorted(rows))
            if (row.GetColumnValue(column1) is D1 value1 && row.GetColumnValue(column2) is D2 value2) Add(Pair(indexElement0.ToIndex(value1), indexElement1.ToIndex(value2)), row);
    }

    public override List<T> GetList(object indexVal, object indexVal2) => Find((D1)indexVal, (D2)indexVal2);

    /// <summary>
    /// An unknown value has a place below 0, which no stored pair contains, so the answer is null.
    /// </summary>
    internal List<T> Find(D1 value1, D2 value2) => _data1.GetValueOrDefault(Pair(indexElement0.ToIndex(value1), indexElement1.ToIndex(value2)));

    /// <summary>
    /// Places 1 and 2 give 4294967298, which is 2^32 + 2. Without the cast to uint, a negative
    /// second place would overwrite the upper half.
    /// </summary>
    static long Pair(int place1, int place2) => (long)place1 << 32 | (uint)place2;

    void Add(long pair, T row)
    {
        if (!_data1.TryGetValue(pair, out var rows)) _data1[pair] = rows = [];
        rows.Add(row);
    }
}
