/*
 * Shares one pool for each type argument through the singleton base; taking, returning and GetPool
 * all reach the same queue.
 */
namespace Vantor;

/// <summary>The process's one pool of T.</summary>
public class ObjectPoolManager<T> : Singleton<ObjectPoolManager<T>> where T : class, new()
{
    readonly ObjectPool<T> pool = new();

    public T Get() => pool.Get();

    public void Return(T item) => pool.Return(item);

    public ObjectPool<T> GetPool() => pool;
}
