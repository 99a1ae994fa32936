/*
 * Checks that queries on a CachedList are remembered by their name and arguments, and dropped when
 * unused. The first test relies on the built-in caching, and the second registers a result with
 * its own CacheListManager to control the time of removal.
 */
using KOL.Vantor.Table;

namespace Tests;

public class CachedListTests
{
    readonly CachedList<int> numbers = new([1, 2, 3, 4]);

    [Fact]
    public void TheSameQueryGivesTheSameList()
    {
        // The lambda's captured limit is passed again as an argument, because the key is made of
        // the arguments: without it Above(3) could get the list of Above(2).
        CachedList<int> Above(int limit) => numbers.FindAllCache(number => number > limit, [limit]);

        Assert.Equal([3, 4], Above(2));
        Assert.Same(Above(2), Above(2));
        Assert.Equal([4], Above(3));
        Assert.Equal([2, 4], numbers.SelectCache(number => number * 2, []).WhereCache(number => number < 5, []));
        Assert.Throws<ArgumentException>(() => numbers.FindAllCache(number => true, [new object()]));
    }

    [Fact]
    public void ForgetsWhatNobodyAsksFor()
    {
        var manager = new CacheListManager();
        var found = numbers.FindAllCache(number => number > 2, [], "query");
        manager.Register(found, numbers, new CachedListKey("query", []), CacheType.FindAll);

        manager.CacheRemove(DateTime.Now + TimeSpan.FromMinutes(9));
        Assert.Same(found, numbers.FindAllCache(number => number > 2, [], "query"));
        // Ten minutes without a lookup is the limit: at nine the list survives, at ten the query
        // builds a new one.
        manager.CacheRemove(DateTime.Now + TimeSpan.FromMinutes(10));
        Assert.NotSame(found, numbers.FindAllCache(number => number > 2, [], "query"));
    }
}
