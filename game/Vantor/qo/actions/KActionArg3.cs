namespace qo;

/// <summary>An event with three values. The latest listener is called first.</summary>
public abstract class KActionArg3<T1, T2, T3> : KActionBase
{
    readonly KListeners<Action<T1, T2, T3>> _listeners = new();

    public void AddListener(Action<T1, T2, T3> listener) => _listeners.Add(listener);

    public void RemoveListener(Action<T1, T2, T3> listener) => _listeners.Remove(listener);

    public void Invoke(T1 value1, T2 value2, T3 value3)
    {
        foreach (var listener in _listeners) listener(value1, value2, value3);
    }
}
