namespace KOL.Vantor.Table;

/// <summary>What only the game's client knows about a table. Each table has one companion, made when it is first asked for.</summary>
public abstract class TableClient<T> where T : class, IDataTable
{
    public T Table { get; private set; }

    public void OnCreate(T table) => Table = table;

    /// <summary>Computes what will be asked for again and again.</summary>
    public virtual void OnInit() { }
}
