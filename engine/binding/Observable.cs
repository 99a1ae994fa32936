namespace Engine;

/// <summary>A value that tells when it becomes another one.</summary>
public sealed class Observable<T>(T value)
{
    T value = value;

    public event Action<T>? Changed;

    public T Value
    {
        get => value;
        set
        {
            if (EqualityComparer<T>.Default.Equals(this.value, value)) return;
            this.value = value;
            foreach (var listener in Delegate.EnumerateInvocationList(Changed)) Tell(listener, value);
        }
    }

    /// <summary>An error in one listener is logged and stops no other.</summary>
    static void Tell(Action<T> listener, T value)
    {
        try
        {
            listener(value);
        }
        catch (Exception error)
        {
            EngineLog.Exception(error, $"a listener of an observable {typeof(T).Name}");
        }
    }
}
