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
            Changed?.Invoke(value);
        }
    }
}
