/*
 * Wraps a sequence of items so that reading Current during a foreach notes that item as read in
 * the inventory monitor. Stepping past an item notes nothing, and the filtering constructor puts
 * its condition on the bare items while keeping the monitor. A null monitor switches noting off.
 */
using System.Collections;

namespace KOL.Base;

/// <summary>Items of which each that is looked at is noted.</summary>
public class KolAccessHistoryEnumerable<T> : IEnumerable<T>
{
    readonly IEnumerable<T> items;
    readonly KolInventoryAccessMonitor _invenAccessMonitor;

    public KolAccessHistoryEnumerable(KolInventoryAccessMonitor monitor, IEnumerable<T> items) => (_invenAccessMonitor, this.items) = (monitor, items);

    /// <summary>What the condition refuses was not looked at.</summary>
    public KolAccessHistoryEnumerable(KolAccessHistoryEnumerable<T> source, Func<T, bool> predicate) : this(source._invenAccessMonitor, source.items.Where(predicate)) { }

    public IEnumerator<T> GetEnumerator() => new KolAccessHistoryEnumerator<T>(items.GetEnumerator(), _invenAccessMonitor);

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    public void AccessItemCount(Type type) => _invenAccessMonitor?.AccessItemCount(type);

    internal int CountUnnoted() => items.Count();
}

public readonly struct KolAccessHistoryEnumerator<T>(IEnumerator<T> items, KolInventoryAccessMonitor monitor) : IEnumerator<T>
{
    public T Current
    {
        get
        {
            var item = items.Current;
            // An abstract T, interfaces included, doesn't tell which class the item has, so
            // ReadItem works that out from the item. Otherwise T is the key, and an item without
            // an id is noted under "".
            if (typeof(T).IsAbstract) monitor?.ReadItem(item);
            else monitor?.AccessItem(typeof(T), (item as IIdentifiable)?.Id, KolDataAccessType.Read);
            return item;
        }
    }

    object IEnumerator.Current => Current;

    public bool MoveNext() => items.MoveNext();

    public void Reset() { }

    public void Dispose() { }
}
