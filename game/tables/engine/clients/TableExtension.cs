/*
 * Makes a companion on the first request, gives it its table or row through OnCreate and only then
 * calls OnInit, which can therefore use it.
 */
using System.Runtime.CompilerServices;

namespace KOL.Vantor.Table;

/// <summary>Finds the companions of tables and rows. They live as long as what they belong to.</summary>
public static class TableExtension
{
    /// <summary>
    /// Keys are compared by reference and not kept alive, even though the companion points back to
    /// them. A source has one slot, so it can have only one type of companion.
    /// </summary>
    static readonly ConditionalWeakTable<object, object> _cache = [];

    public static TClient GetTable<TSource, TClient>(TSource source) where TSource : class, IDataTable where TClient : TableClient<TSource>, new() =>
        (TClient)_cache.GetValue(source, static source =>
        {
            var client = new TClient();
            client.OnCreate((TSource)source);
            client.OnInit();
            return client;
        });

    public static TClient GetTableData<TSource, TClient>(TSource source) where TSource : KolTableItem where TClient : TableDataClient<TSource>, new() =>
        (TClient)_cache.GetValue(source, static source =>
        {
            var client = new TClient();
            client.OnCreate((TSource)source);
            client.OnInit();
            return client;
        });
}
