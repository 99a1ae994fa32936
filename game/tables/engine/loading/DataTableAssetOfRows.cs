namespace KOL.Vantor.Table;

/// <summary>The packed rows of one table. The table takes these very objects.</summary>
public abstract partial class DataTableAsset<T> : DataTableAsset where T : KolTableItem, new()
{
    T[] _items = [];

    public T[] Items => _items;

    private protected sealed override void Read(PackedReader reader)
    {
        _items = new T[reader.Count()];
        for (var i = 0; i < _items.Length; i++) _items[i] = ReadRow(reader);
    }

    public sealed override byte[] Pack() => PackedWriter.Pack(this);

    private protected abstract T ReadRow(PackedReader reader);
}
