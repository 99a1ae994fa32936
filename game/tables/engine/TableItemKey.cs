namespace KOL.Vantor.Table;

/// <summary>The constant of one row. It stands for the row's name wherever a text is asked for.</summary>
public struct TableItemKey<T>(ushort index)
{
    public ushort Index { readonly get; set; } = index;

    public readonly string Name => TableKeyStringMap.GetStringKey(typeof(T), Index);

    public static implicit operator string(TableItemKey<T> key) => key.Name;

    public override readonly string ToString() => Name;

    public override readonly bool Equals(object other) => other switch
    {
        TableItemKey<T> key => key.Index == Index,
        string name => name == Name,
        ushort index => index == Index,
        _ => false,
    };

    public override readonly int GetHashCode() => unchecked(16337 + 31 * Index + (Name?.GetHashCode() ?? 0));
}
