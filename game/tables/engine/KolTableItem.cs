namespace KOL.Vantor.Table;

/// <summary>
/// A row. The load calls its hooks in this order: LateBinding when all tables exist, PostProcessing, and OnInit when
/// all tables have their indexes. Afterwards a row never changes.
/// </summary>
public abstract class KolTableItem
{
    public ThreadsafeCache Cache { get; private set; }

    /// <summary>The row's name.</summary>
    public abstract string Key { get; set; }

    /// <summary>Computes what the row's columns lead to, once.</summary>
    public virtual void OnInit(ThreadsafeCacheBuilder cacheBuilder) { }

    public virtual void LateBinding() { }

    public virtual void PostProcessing() { }

    /// <summary>For the tools; the game never calls it.</summary>
    public virtual void ValidationCheck() { }

    public void OnCreate()
    {
        var builder = new ThreadsafeCacheBuilder();
        OnInit(builder);
        Cache = ThreadsafeCache.Create(builder);
    }

    public object GetColumnValue(int column) => KolTableItemFieldInfo.GetColumnValue(GetType(), this, column);

    public object GetColumnValue<C>(C column) where C : struct, Enum => KolTableItemFieldInfo.GetColumnValue(GetType(), this, column);
}
