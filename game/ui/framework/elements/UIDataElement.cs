/// <summary>Shows one record of a list. Subclasses fill their widgets when they are initialised.</summary>
public class UIDataElement<T> : Component where T : class
{
    public T Data;
    public int Index;

    public virtual void Initialize(T t) => Data = t;

    public virtual void Release() { }

    public virtual void Initialize(T t, int index)
    {
        Data = t;
        Index = index;
    }
}
