namespace qo;

/// <summary>An event that publishers and listeners share, so that neither has to know the other.</summary>
public abstract class KActionBase;

/// <summary>Walks from the latest listener to the first. Whoever joins on the way waits for the next walk.</summary>
sealed class KListeners<T> where T : Delegate
{
    readonly List<T> list = [];

    public int Count => list.Count;

    public void Add(T listener) => list.Add(listener);

    /// <summary>Of a listener that was added twice, only the older entry.</summary>
    public void Remove(T listener) => list.Remove(listener);

    public Walk GetEnumerator() => new(list);

    public struct Walk(List<T> list)
    {
        int at = list.Count;

        public T Current { get; private set; }

        public bool MoveNext()
        {
            while (--at >= 0)
            {
                // A listener can have removed others.
                if (at >= list.Count || list[at] is not { } listener) continue;
                Current = listener;
                return true;
            }
            return false;
        }
    }
}
