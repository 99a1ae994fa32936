using System.Runtime.CompilerServices;

namespace KOL.Vantor.Table;

/// <summary>
/// A list that remembers the results of queries over it: the same query with the same values gives the same list again.
/// A query is known by the text of its expression, so whatever the expression depends on has to stand among the parameters.
/// </summary>
public class CachedList<T>(IEnumerable<T> elements, int depth = 0) : List<T>(elements), ICachedList
{
    readonly Dictionary<CachedListKey, CachedList<T>> _findAllCache = [];
    readonly Dictionary<CachedListKey, ICachedList> _selectCache = [];

    /// <summary>How many queries lie between this list and the rows.</summary>
    public int Depth { get; } = depth;

    public CachedList<T> FindAllCache(Func<T, bool> expression, object[] parameters, [CallerArgumentExpression(nameof(expression))] string query = "") =>
        Cached(_findAllCache, new CachedListKey(query, Checked(parameters)), CacheType.FindAll, () => new CachedList<T>(this.Where(expression), Depth + 1));

    public CachedList<T> WhereCache(Func<T, bool> expression, object[] parameters, [CallerArgumentExpression(nameof(expression))] string query = "") =>
        FindAllCache(expression, parameters, query);

    public CachedList<T> SelectCache(Func<T, bool> expression, object[] parameters, [CallerArgumentExpression(nameof(expression))] string query = "") =>
        FindAllCache(expression, parameters, query);

    public CachedList<TResult> SelectCache<TResult>(Func<T, TResult> expression, object[] parameters, [CallerArgumentExpression(nameof(expression))] string query = "") =>
        (CachedList<TResult>)Cached(_selectCache, new CachedListKey(query, Checked(parameters)), CacheType.Select, () => new CachedList<TResult>(this.Select(expression), Depth + 1));

    public void RemoveCache(CachedListKey key, CacheType cacheType)
    {
        if (cacheType == CacheType.FindAll) Remove(_findAllCache, key);
        else Remove(_selectCache, key);
    }

    L Cached<L>(Dictionary<CachedListKey, L> cache, CachedListKey key, CacheType cacheType, Func<L> find) where L : ICachedList
    {
        if (TableUtil.isClient) CacheListManager.Instance.UpdateInfo(this);
        lock (cache)
        {
            if (cache.TryGetValue(key, out var known)) return known;
            cache[key] = known = find();
            if (TableUtil.isClient) CacheListManager.Instance.RegisterInfo(known, this, key, cacheType);
            return known;
        }
    }

    static void Remove<L>(Dictionary<CachedListKey, L> cache, CachedListKey key)
    {
        lock (cache) cache.Remove(key);
    }

    static object[] Checked(object[] parameters)
    {
        ArgumentNullException.ThrowIfNull(parameters);
        foreach (var value in parameters)
        {
            ArgumentNullException.ThrowIfNull(value, nameof(parameters));
            if (value is not (ValueType or string)) throw new ArgumentException("Only value types are supported", nameof(parameters));
        }
        return parameters;
    }
}
