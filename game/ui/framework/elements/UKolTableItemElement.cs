/// <summary>Shows a row of a table.</summary>
public class UKolTableItemElement<T> : Component where T : class
{
    public T Data;

    public virtual void Initialize(T t) => Data = t;

    public virtual void Release() => Data = null;
}
