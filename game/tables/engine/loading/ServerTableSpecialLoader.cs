/*
 * Passes requests for rows to the given loader: by type alone if the title or segment is missing,
 * otherwise with the title as sheet and the segment as tab. Held tables are returned unchanged.
 */
using KOL.Base;

namespace KOL.Vantor.Table;

/// <summary>Tables from any source of rows.</summary>
public class ServerTableSpecialLoader(ITableLoader loader) : ITableSpecialLoader
{
    public DT EditorLoad<DT, K, T>(ref DT table, string tabName) where DT : DataTable<K, T> where T : KolTableItem, new() => table;

    public T[] CreateInstance<DT, K, T>(string dataTitle = null, string segment = null) where DT : DataTable<K, T> where T : KolTableItem, new() =>
        string.IsNullOrEmpty(dataTitle) || string.IsNullOrEmpty(segment) ? loader.Load<K, DT, T>() : loader.Load<T>(dataTitle, segment, false);

    public string GetUserSegment() => TableSegmentContext.CurrentSegment;
}
