namespace qo;

/// <summary>An event without values.</summary>
public class KAction<T> : KActionBase
{
    readonly KListeners<Action> _listeners = new();

    public void AddListener(Action listener) => _listeners.Add(listener);

    public void RemoveListener(Action listener) => _listeners.Remove(listener);

    public void Invoke()
    {
        foreach (var listener in _listeners) listener();
    }

    /// <summary>Answers how many listeners there are now.</summary>
    public static int operator +(KAction<T> c1, Action c2)
    {
        c1.AddListener(c2);
        return c1._listeners.Count;
    }

    public static int operator -(KAction<T> c1, Action c2)
    {
        c1.RemoveListener(c2);
        return c1._listeners.Count;
    }
}
