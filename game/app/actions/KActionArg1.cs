namespace qo;

/// <summary>An event with one value. The latest listener is called first.</summary>
public abstract class KActionArg1<T, T1> : KActionBase where T : KActionArg1<T, T1>
{
    readonly List<Action<T1>> _listeners = [];

    public void AddListener(Action<T1> listener) => _listeners.Add(listener);

    /// <summary>Of a listener that was added twice, only the older entry.</summary>
    public void RemoveListener(Action<T1> listener) => _listeners.Remove(listener);

    public void Invoke(T1 value)
    {
        // A listener can remove others; those that it adds wait for the next call.
        for (var i = _listeners.Count - 1; i >= 0; i--)
            if (i < _listeners.Count) _listeners[i]?.Invoke(value);
    }

    public static T operator +(KActionArg1<T, T1> c1, Action<T1> c2)
    {
        c1.AddListener(c2);
        return (T)c1;
    }

    public static T operator -(KActionArg1<T, T1> c1, Action<T1> c2)
    {
        c1.RemoveListener(c2);
        return (T)c1;
    }
}

public class KActionBool : KActionArg1<KActionBool, bool>;

public class KActionLong : KActionArg1<KActionLong, long>;
