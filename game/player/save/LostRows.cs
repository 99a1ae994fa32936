/// <summary>Records whose rows have left the tables leave the save too: everything that asks for their rows would fail.</summary>
static class LostRows
{
    /// <summary>Records that are known by something else than their rows, such as a guid.</summary>
    public static void RemoveLost<K, T>(this IDictionary<K, T> records, Func<T, object> row)
    {
        foreach (var (key, record) in records.ToList())
            if (IsLost(record, key.ToString(), row)) records.Remove(key);
    }

    /// <param name="key">Where the record must stand.</param>
    public static void RemoveLost<T>(this IDictionary<string, T> records, Func<T, string> key, Func<T, object> row)
    {
        foreach (var (place, record) in records.ToList())
            if (IsLost(record, place, found => key(found) == place ? row(found) : null)) records.Remove(place);
    }

    /// <param name="mayRepeat">Otherwise the first record of a key is the one that counts.</param>
    public static void RemoveLost<T>(this List<T> records, Func<T, string> key, Func<T, object> row, bool mayRepeat = false)
    {
        var keys = new HashSet<string>();
        records.RemoveAll(record => IsLost(record, record is null ? null : key(record), found => mayRepeat || keys.Add(key(found)) ? row(found) : null));
    }

    static bool IsLost<T>(T record, string key, Func<T, object> row)
    {
        if (record is not (null or BaseData<string> { Key: null }) && row(record) is not null) return false;
        EngineLog.Warning($"The save's {typeof(T).Name} \"{key}\" is left out, because the game has no such thing.");
        return true;
    }
}
