namespace KOL.Vantor.Table;

/// <summary>A column and its place in the rows of its tab.</summary>
public sealed class SheetColumn(int index, KolFieldInfo info)
{
    public int Index { get; } = index;
    public KolFieldInfo Info { get; } = info;
}
