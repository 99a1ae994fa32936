namespace Vantor;

/// <summary>Idle objects, oldest first, for any thread. Whoever takes one owns it and gives it back at most once.</summary>
public class ObjectPool<T> where T : class, new()
{
    readonly Queue<T> queue = new();

    public T Get()
    {
        lock (queue) return queue.TryDequeue(out var item) ? item : new T();
    }

    public void Return(T item)
    {
        if (item == null) return;
        lock (queue) queue.Enqueue(item);
    }

    public int Count() => queue.Count;
}
