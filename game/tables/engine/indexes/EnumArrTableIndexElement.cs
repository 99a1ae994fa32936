using System.Runtime.CompilerServices;

namespace KOL.Vantor.Table;

/// <summary>For members of an enumeration that follow each other without a gap: the place is the distance from the first.</summary>
public sealed class EnumArrTableIndexElement<D> : TableIndexElement<D>
{
    readonly int offset;
    readonly int count;

    EnumArrTableIndexElement(int offset, int count) => (this.offset, this.count) = (offset, count);

    public override int ToIndex(D value)
    {
        var place = Unsafe.As<D, int>(ref value) - offset;
        return place < count ? place : -1;
    }

    internal static EnumArrTableIndexElement<D> TryCreate(ColumnValues values)
    {
        if (values.All.Count == 0 || !typeof(D).IsEnum || Enum.GetUnderlyingType(typeof(D)) != typeof(int)) return null;
        var (first, last) = (int.MaxValue, int.MinValue);
        foreach (var value in values.All) (first, last) = (Math.Min(first, (int)value), Math.Max(last, (int)value));
        return (long)last - first + 1 == values.All.Count ? new EnumArrTableIndexElement<D>(first, values.All.Count) : null;
    }
}
