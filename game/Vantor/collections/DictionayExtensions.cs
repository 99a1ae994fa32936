namespace Vantor;

public static class DictionayExtensions
{
    /// <summary>Draws the picks without a condition; tests put a seeded one here.</summary>
    public static System.Random rand = new();

    public static bool Exist<K, V>(this Dictionary<K, V> variable, Predicate<V> match)
    {
        foreach (var value in variable.Values)
            if (match(value)) return true;
        return false;
    }

    /// <summary>The first matching value, or the default.</summary>
    public static V Find<K, V>(this Dictionary<K, V> variable, Predicate<V> match)
    {
        foreach (var value in variable.Values)
            if (match(value)) return value;
        return default;
    }

    public static List<V> FindAll<K, V>(this Dictionary<K, V> variable, Predicate<V> match)
    {
        var found = new List<V>();
        foreach (var value in variable.Values)
            if (match(value)) found.Add(value);
        return found;
    }

    public static void Foreach<K, V>(this Dictionary<K, V> variable, Action<K, V> action)
    {
        foreach (var (key, value) in variable) action?.Invoke(key, value);
    }

    public static void ForeachKey<K, V>(this Dictionary<K, V> variable, Action<K> action)
    {
        foreach (var key in variable.Keys) action?.Invoke(key);
    }

    public static void ForeachValue<K, V>(this Dictionary<K, V> variable, Action<V> action)
    {
        foreach (var value in variable.Values) action?.Invoke(value);
    }

    public static V GetFirst<K, V>(this Dictionary<K, V> variable) => variable.Values.First();

    public static V GetLast<K, V>(this Dictionary<K, V> variable) => variable.Values.Last();

    /// <summary>A random value, or the default when there is none.</summary>
    public static V Random<K, V>(this Dictionary<K, V> variable) =>
        variable is { Count: > 0 } ? variable.Values.ElementAt(rand.Next(variable.Count)) : default;

    /// <summary>A random matching value, or the default.</summary>
    public static V Random<K, V>(this Dictionary<K, V> variable, Predicate<V> match) => variable.FindAll(match).Random();

    /// <summary>At most max matching values, drawn at random.</summary>
    public static List<V> RandomRange<K, V>(this Dictionary<K, V> variable, int max, Predicate<V> match) =>
        variable.FindAll(match).RandomRange(max, false);

    public static List<V> ToList<K, V>(this Dictionary<K, V> variable) => [.. variable.Values];
}
