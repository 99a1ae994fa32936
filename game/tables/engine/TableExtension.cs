using System.Runtime.CompilerServices;

namespace KOL.Vantor.Table;

/// <summary>
/// Companions of tables and rows: what only the game needs to know of them, computed once and kept as long as they live.
/// </summary>
public static class TableExtension
{
    static readonly ConditionalWeakTable<object, object> _cache = [];

    /// <summary>A table has one companion, of one class.</summary>
    public static TClient GetTable<TSource, TClient>(TSource source)
        where TSource : class, IDataTable
        where TClient : TableClient<TSource>, new() =>
        (TClient)_cache.GetValue(source, static source =>
        {
            var client = new TClient();
            client.OnCreate((TSource)source);
            client.OnInit();
            return client;
        });

    public static TClient GetTableData<TSource, TClient>(TSource source)
        where TSource : KolTableItem
        where TClient : TableDataClient<TSource>, new() =>
        (TClient)_cache.GetValue(source, static source =>
        {
            var client = new TClient();
            client.OnCreate((TSource)source);
            client.OnInit();
            return client;
        });
}

public abstract class TableClient<T> where T : class, IDataTable
{
    public T Table { get; private set; }

    public void OnCreate(T table) => Table = table;

    public virtual void OnInit() { }
}

public abstract class TableDataClient<T> where T : KolTableItem
{
    public T Data { get; private set; }

    public void OnCreate(T data) => Data = data;

    public virtual void OnInit() { }
}
