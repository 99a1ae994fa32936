/*
 * Lets CacheListManager drop a result from its parent without knowing the element type.
 */
namespace KOL.Vantor.Table;

public interface ICachedList
{
    void RemoveCache(CachedListKey key, CacheType cacheType);
}
