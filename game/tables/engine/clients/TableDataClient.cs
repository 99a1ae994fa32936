namespace KOL.Vantor.Table;

/// <summary>What only the game's client knows about a row, such as its pictures. Each row has one companion, made when it is first asked for.</summary>
public abstract class TableDataClient<T> where T : KolTableItem
{
    public T Data { get; private set; }

    public void OnCreate(T data) => Data = data;

    /// <summary>Computes what will be asked for again and again.</summary>
    public virtual void OnInit() { }
}
