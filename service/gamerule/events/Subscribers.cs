namespace qo;

/// <summary>Callbacks in the order in which they came. Whoever is called may add and remove some: it counts from the next call on.</summary>
public class Subscribers<T>
{
    (Delegate Callback, Action<T> Call)[] entries = [];

    public int Count => entries.Length;

    public void Add(Action<T> callback) => entries = [.. entries, (callback, callback)];

    /// <summary>For callbacks that don't care about the value.</summary>
    public void Add(Action callback) => entries = [.. entries, (callback, _ => callback())];

    /// <summary>Takes the last one out.</summary>
    public void Remove(Delegate callback)
    {
        var index = Array.FindLastIndex(entries, entry => entry.Callback == callback);
        if (index >= 0) entries = [.. entries[..index], .. entries[(index + 1)..]];
    }

    public void Invoke(T value)
    {
        foreach (var (_, call) in entries) call(value);
    }

    internal ISubscription Subscribe(Action<T> callback)
    {
        Add(callback);
        return new Subscription(() => Remove(callback));
    }
}
