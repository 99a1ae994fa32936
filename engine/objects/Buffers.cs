namespace Engine;

/// <summary>Lists to work in for the length of a using block, so that frames allocate none.</summary>
public static class Buffers<T>
{
    [ThreadStatic] static Stack<List<T>>? free;

    public static Lease Rent(out List<T> list)
    {
        free ??= new Stack<List<T>>();
        list = free.TryPop(out var used) ? used : [];
        return new Lease(list);
    }

    public readonly struct Lease(List<T> list) : IDisposable
    {
        public void Dispose()
        {
            list.Clear();
            free!.Push(list);
        }
    }
}
