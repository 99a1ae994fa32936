/*
 * Compares cached queries by their text and then by their values, one by one and in order, with
 * the hash worked out once in the constructor.
 */
namespace KOL.Vantor.Table;

/// <summary>A query by its text and the values that it depends on.</summary>
public readonly struct CachedListKey : IEquatable<CachedListKey>
{
    readonly string query;
    /// <summary>
    /// This is the caller's array, not a copy; changing it later would leave the hash stale.
    /// </summary>
    readonly object[] values;
    readonly int hash;

    public CachedListKey(string query, object[] values)
    {
        (this.query, this.values) = (query, values);
        hash = unchecked(17 * 31 + (query?.GetHashCode() ?? 0));
        foreach (var value in values ?? []) hash = unchecked(hash * 31 + (value?.GetHashCode() ?? 0));
    }

    public bool Equals(CachedListKey other) => query == other.query
        && (values is null || other.values is null ? values == other.values : values.SequenceEqual(other.values));

    public override bool Equals(object other) => other is CachedListKey key && Equals(key);

    public override int GetHashCode() => hash;
}
