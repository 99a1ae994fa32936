namespace qo;

/// <summary>An event with two values. The latest listener is called first.</summary>
public abstract class KActionArg2<T, T1, T2> : KActionBase where T : KActionArg2<T, T1, T2>
{
    readonly KListeners<Action<T1, T2>> _listeners = new();

    public void AddListener(Action<T1, T2> listener) => _listeners.Add(listener);

    public void RemoveListener(Action<T1, T2> listener) => _listeners.Remove(listener);

    public void Invoke(T1 value1, T2 value2)
    {
        foreach (var listener in _listeners) listener(value1, value2);
    }

    public static T operator +(KActionArg2<T, T1, T2> c1, Action<T1, T2> c2)
    {
        c1.AddListener(c2);
        return (T)c1;
    }

    public static T operator -(KActionArg2<T, T1, T2> c1, Action<T1, T2> c2)
    {
        c1.RemoveListener(c2);
        return (T)c1;
    }
}
