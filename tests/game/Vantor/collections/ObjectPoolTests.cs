/*
 * Checks that a pool hands idle objects out in the order they were returned, ignores null and is
 * shared through its manager.
 */
using Vantor;

public class ObjectPoolTests
{
    [Fact]
    public void OldestIdleObjectComesFirst()
    {
        var pool = ObjectPoolManager<List<int>>.Instance.GetPool();
        var (a, b) = (pool.Get(), pool.Get());
        Assert.NotSame(a, b);
        pool.Return(b);
        pool.Return(null);
        pool.Return(a);
        Assert.Equal(2, pool.Count());
        Assert.Same(b, ObjectPoolManager<List<int>>.Instance.Get());
        Assert.Same(a, pool.Get());
    }
}
