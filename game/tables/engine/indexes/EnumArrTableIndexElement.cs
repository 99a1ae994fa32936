using System.Runtime.CompilerServices;

namespace KOL.Vantor.Table;

/// <summary>For members of an enumeration that follow each other without a gap: the place is the distance from the first.</summary>
public sealed class EnumArrTableIndexElement<D>(int offset, int count) : TableIndexElement<D>
{
    public override int ToIndex(D value)
    {
        var place = Unsafe.As<D, int>(ref value) - offset;
        return place < count ? place : -1;
    }
}
