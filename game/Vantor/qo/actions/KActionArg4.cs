namespace qo;

/// <summary>An event with four values. The latest listener is called first.</summary>
public abstract class KActionArg4<T1, T2, T3, T4> : KActionBase
{
    readonly KListeners<Action<T1, T2, T3, T4>> _listeners = new();

    public void AddListener(Action<T1, T2, T3, T4> listener) => _listeners.Add(listener);

    public void RemoveListener(Action<T1, T2, T3, T4> listener) => _listeners.Remove(listener);

    public void Invoke(T1 value1, T2 value2, T3 value3, T4 value4)
    {
        foreach (var listener in _listeners) listener(value1, value2, value3, value4);
    }
}
