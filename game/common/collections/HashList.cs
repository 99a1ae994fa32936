using System.Collections;

/// <summary>
/// A list that answers Contains at once, from a set beside it. The set doesn't follow what is stored through the
/// indexer, and it knows a repeated item once: Synchronize brings it back in step.
/// </summary>
public sealed class HashList<T> : IList<T>, IReadOnlyList<T>
{
    readonly List<T> m_List = [];
    readonly HashSet<T> m_HashSet = [];

    public int Count => m_List.Count;

    public bool IsReadOnly => false;

    public T this[int index]
    {
        get => m_List[index];
        set => m_List[index] = value;
    }

    public void Add(T item)
    {
        m_List.Add(item);
        m_HashSet.Add(item);
    }

    public void Insert(int index, T item)
    {
        m_List.Insert(index, item);
        m_HashSet.Add(item);
    }

    public bool Remove(T item)
    {
        m_List.Remove(item);
        return m_HashSet.Remove(item);
    }

    /// <summary>Removes at once by moving the last item into the gap.</summary>
    public void RemoveAt(int index)
    {
        if (index < 0 || index >= Count) throw new ArgumentOutOfRangeException(nameof(index));
        var item = m_List[index];
        m_List[index] = m_List[^1];
        m_List.RemoveAt(Count - 1);
        m_HashSet.Remove(item);
    }

    public void Clear()
    {
        m_List.Clear();
        m_HashSet.Clear();
    }

    public bool Contains(T item) => m_HashSet.Contains(item);

    public int IndexOf(T item) => m_List.IndexOf(item);

    public void CopyTo(T[] array, int arrayIndex) => m_List.CopyTo(array, arrayIndex);

    public void Synchronize()
    {
        m_HashSet.Clear();
        m_HashSet.UnionWith(m_List);
    }

    public List<T>.Enumerator GetEnumerator() => m_List.GetEnumerator();

    IEnumerator<T> IEnumerable<T>.GetEnumerator() => GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}
