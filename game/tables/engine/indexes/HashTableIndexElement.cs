namespace KOL.Vantor.Table;

/// <summary>A map from values to numbers in the order of their first appearance.</summary>
public sealed class HashTableIndexElement<D> : TableIndexElement<D>
{
    readonly Dictionary<D, int> _key0 = [];

    internal HashTableIndexElement(ColumnValues values)
    {
        foreach (var value in values.All) _key0.Add((D)value, _key0.Count);
    }

    public override int ToIndex(D value) => value is not null && _key0.TryGetValue(value, out var number) ? number : -1;
}
