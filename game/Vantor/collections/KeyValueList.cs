namespace Vantor;

/// <summary>Pairs in the order they were added. Keys may repeat; a look-up finds the earliest.</summary>
public class KeyValueList<K, V>
{
    public List<KeyValueData<K, V>> list = [];

    public KeyValueData<K, V> this[int i]
    {
        get => list[i];
        set => list[i] = value;
    }

    public int Count => list?.Count ?? 0;

    public void Add(K k, V v) => list.Add(new(k, v));

    /// <summary>The value of a key, or the default when it isn't there.</summary>
    public V GetValue(K key)
    {
        foreach (var pair in list)
            if (pair.Key.Equals(key)) return pair.Value;
        return default;
    }
}
