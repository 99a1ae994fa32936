/// <summary>Shows a small value, of which it has a copy.</summary>
public class UIStructDataElement<T> : Component where T : struct
{
    public T Data;

    public virtual void Initialize(T t) => Data = t;

    public virtual void Release() { }
}
