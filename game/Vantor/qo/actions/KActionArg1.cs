namespace qo;

/// <summary>An event with one value. The latest listener is called first.</summary>
public abstract class KActionArg1<T, T1> : KActionBase where T : KActionArg1<T, T1>
{
    readonly KListeners<Action<T1>> _listeners = new();

    public void AddListener(Action<T1> listener) => _listeners.Add(listener);

    public void RemoveListener(Action<T1> listener) => _listeners.Remove(listener);

    public void Invoke(T1 value)
    {
        foreach (var listener in _listeners) listener(value);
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
