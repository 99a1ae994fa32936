/// <summary>A cell of a long list that shows a row of a table.</summary>
public class UKolTableItemCellView<T> : ListCell where T : class
{
    public T Data;

    public override void Release()
    {
        base.Release();
        Data = null;
    }

    public virtual void Initialize(T t) => Data = t;
}
