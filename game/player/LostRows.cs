/// <summary>Records whose rows have left the tables leave the save too: everything that asks for their rows would fail.</summary>
public static class LostRows
{
    /// <summary>Returns them.</summary>
    public static List<T> RemoveLost<K, T>(this IDictionary<K, T> records, Func<T, object> row)
    {
        var lost = records.Where(record => IsLost(record.Value, record.Key.ToString(), row)).ToList();
        foreach (var (key, _) in lost) records.Remove(key);
        return lost.ConvertAll(record => record.Value);
    }

    public static void RemoveLost<T>(this List<T> records, Func<T, string> key, Func<T, object> row) => records.RemoveAll(record => IsLost(record, record is null ? null : key(record), row));

    static bool IsLost<T>(T record, string key, Func<T, object> row)
    {
        if (record is not (null or BaseData<string> { Key: null }) && row(record) is not null) return false;
        EngineLog.Warning($"The save's {typeof(T).Name} \"{key}\" is left out, because the game has no such thing any more.");
        return true;
    }
}
