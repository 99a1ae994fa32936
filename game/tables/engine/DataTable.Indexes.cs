/*
 * Answers lookups of rows by one or two column values and hands out sorted lists, all from indexes
 * built over Values. The protected Create methods fill three stores: the default index, the
 * default sorting index and the array of aliased ones. The public getters only read these stores
 * and delegate to TableIndex. Column types are looked up in KolTableItemFieldInfo, so
 * InitColumnInfo has to run before Initialize, as Table.Load does.
 */
using System.Reflection;

namespace KOL.Vantor.Table;

public abstract partial class DataTable<K, T>
{
    /// <summary>
    /// The place is the number of the alias member, so aliases run from 0 to 7; creating an index
    /// outside that range throws.
    /// </summary>
    readonly TableIndex<T>[] _indexes = new TableIndex<T>[8];
    TableIndex<T> _indexDefault;
    TableIndex<T> _sortIndexDefault;

    /// <summary>
    /// Packs the column's number and the direction for use as the sortOrder of the Create methods.
    /// </summary>
    protected TableIndexOrder<T> Order<C>(C column, bool isAscending = true) where C : struct, Enum => new(EnumNumber.Of(column), isAscending);

    /// <summary>
    /// Kept apart from the default index: GetSortingList reads it, GetIndexingList doesn't. A
    /// second call replaces the first.
    /// </summary>
    protected void CreateSortingIndex(TableIndexOrder<T> sortOrder, Predicate<T> whereFunc = null) =>
        _sortIndexDefault = new TableIndex<T>(Values, sortOrder, whereFunc);

    protected void CreateIndex<C>(C column, TableIndexOrder<T> sortOrder = null, Predicate<T> whereFunc = null) where C : struct, Enum =>
        _indexDefault = CreateIndexInternal(column, sortOrder, whereFunc);

    protected void CreateIndex<C>(C column1, C column2, TableIndexOrder<T> sortOrder = null, Predicate<T> whereFunc = null) where C : struct, Enum =>
        _indexDefault = CreateIndexInternal(column1, column2, sortOrder, whereFunc);

    protected void CreateSortingIndexWithAlias<E>(E idx, TableIndexOrder<T> sortOrder, Predicate<T> whereFunc = null) where E : struct, Enum =>
        _indexes[EnumNumber.Of(idx)] = new TableIndex<T>(Values, sortOrder, whereFunc);

    protected void CreateIndexWithAlias<E, C>(E idx, C column, TableIndexOrder<T> sortOrder = null, Predicate<T> whereFunc = null) where E : struct, Enum where C : struct, Enum =>
        _indexes[EnumNumber.Of(idx)] = CreateIndexInternal(column, sortOrder, whereFunc);

    protected void CreateIndexWithAlias<E, C>(E idx, C column1, C column2, TableIndexOrder<T> sortOrder = null, Predicate<T> whereFunc = null) where E : struct, Enum where C : struct, Enum =>
        _indexes[EnumNumber.Of(idx)] = CreateIndexInternal(column1, column2, sortOrder, whereFunc);

    /// <summary>
    /// Null as long as CreateSortingIndex hasn't run.
    /// </summary>
    public List<T> GetSortingList() => _sortIndexDefault?.GetList();

    /// <summary>
    /// An alias without its own index falls back to the index of CreateIndex, not to the one behind
    /// GetSortingList.
    /// </summary>
    public List<T> GetSortingListWithAlias<E>(E idx) where E : struct, Enum => GetIndex(EnumNumber.Of(idx)).GetList();

    /// <summary>All rows with this value in the column of the default index; null when no row has it.</summary>
    public List<T> GetIndexingList<D1>(D1 indexValue) => _indexDefault?.Find(indexValue);

    /// <summary>
    /// Meant for a default index over two columns, with the values in the order in which the
    /// columns were given.
    /// </summary>
    public List<T> GetIndexingList<D1, D2>(D1 indexValue1, D2 indexValue2) => _indexDefault?.Find(indexValue1, indexValue2);

    /// <summary>The first row with this value, or null.</summary>
    public T GetIndexingData<D1>(D1 indexValue) => First(GetIndexingList(indexValue));

    public T GetIndexingData<D1, D2>(D1 indexValue1, D2 indexValue2) => First(GetIndexingList(indexValue1, indexValue2));

    public List<T> GetIndexingListWithAlias<E, D1>(E idx, D1 indexValue) where E : struct, Enum => GetIndex(EnumNumber.Of(idx)).Find(indexValue);

    public List<T> GetIndexingListWithAlias<E, D1, D2>(E idx, D1 indexValue1, D2 indexValue2) where E : struct, Enum =>
        GetIndex(EnumNumber.Of(idx)).Find(indexValue1, indexValue2);

    public T GetIndexingDataWithAlias<E, D1>(E idx, D1 indexValue) where E : struct, Enum => First(GetIndexingListWithAlias(idx, indexValue));

    public T GetIndexingDataWithAlias<E, D1, D2>(E idx, D1 indexValue1, D2 indexValue2) where E : struct, Enum =>
        First(GetIndexingListWithAlias(idx, indexValue1, indexValue2));

    /// <summary>
    /// Null and empty lists both give null, so the callers need no check of their own.
    /// </summary>
    static T First(List<T> rows) => rows is { Count: > 0 } ? rows[0] : null;

    // An alias without an index of its own is answered by the default index.
    TableIndex<T> GetIndex(int indexId)
    {
        // Alias 8 throws here, while -1 and an unfilled 3 both give the default index, which is
        // null if none was created.
        if (indexId >= _indexes.Length) throw new ArgumentOutOfRangeException(nameof(indexId), "Index ID is out of range.");
        return indexId < 0 ? _indexDefault : _indexes[indexId] ?? _indexDefault;
    }

    /// <summary>
    /// The index class is closed at run time over the column's stored type: an int column leads to
    /// TableIndex&lt;T, int&gt;. The column must therefore name a stored property of the row.
    /// </summary>
    TableIndex<T> CreateIndexInternal<C>(C column, TableIndexOrder<T> order, Predicate<T> filter) where C : struct, Enum =>
        Make(typeof(TableIndex<,>).MakeGenericType(typeof(T), TypeOf(column)), Values, EnumNumber.Of(column), order, filter);

    TableIndex<T> CreateIndexInternal<C>(C column1, C column2, TableIndexOrder<T> order, Predicate<T> filter) where C : struct, Enum =>
        Make(typeof(TableIndex<,,>).MakeGenericType(typeof(T), TypeOf(column1), TypeOf(column2)), Values, EnumNumber.Of(column1), EnumNumber.Of(column2), order, filter);

    static Type TypeOf<C>(C column) where C : struct, Enum => KolTableItemFieldInfo.GetColumnType(typeof(T), column);

    /// <summary>
    /// The arguments must fit a public constructor of the index class in number and order. Without
    /// DoNotWrapExceptions an error in it would arrive as a TargetInvocationException, and
    /// Table.Run would report that message instead of the real one.
    /// </summary>
    static TableIndex<T> Make(Type type, params object[] arguments) => (TableIndex<T>)Activator.CreateInstance(type, BindingFlags.DoNotWrapExceptions, null, arguments, null);
}
