/*
 * Lets Convert and other callers of IConvertible turn a BigNum into built-in types. The numeric
 * members use the explicit casts, so integers lose their decimals, values out of range throw and
 * the provider is ignored. Being explicit, these members are reached only through the interface.
 */
namespace KOL.Base;

public partial struct BigNum : IConvertible
{
    readonly TypeCode IConvertible.GetTypeCode() => TypeCode.Object;
    /// <summary>
    /// Fractions and negative numbers count as true as well, such as 0.001.
    /// </summary>
    readonly bool IConvertible.ToBoolean(IFormatProvider provider) => !IsZero();
    readonly byte IConvertible.ToByte(IFormatProvider provider) => (byte)this;
    readonly sbyte IConvertible.ToSByte(IFormatProvider provider) => (sbyte)this;
    readonly short IConvertible.ToInt16(IFormatProvider provider) => (short)this;
    readonly ushort IConvertible.ToUInt16(IFormatProvider provider) => (ushort)this;
    readonly int IConvertible.ToInt32(IFormatProvider provider) => (int)this;
    readonly uint IConvertible.ToUInt32(IFormatProvider provider) => (uint)this;
    readonly long IConvertible.ToInt64(IFormatProvider provider) => (long)this;
    readonly ulong IConvertible.ToUInt64(IFormatProvider provider) => (ulong)this;
    readonly float IConvertible.ToSingle(IFormatProvider provider) => (float)this;
    readonly double IConvertible.ToDouble(IFormatProvider provider) => (double)this;
    readonly decimal IConvertible.ToDecimal(IFormatProvider provider) => (decimal)this;
    readonly char IConvertible.ToChar(IFormatProvider provider) => throw new InvalidCastException("A BigNum is no character.");
    readonly DateTime IConvertible.ToDateTime(IFormatProvider provider) => throw new InvalidCastException("A BigNum is no date.");

    readonly object IConvertible.ToType(Type conversionType, IFormatProvider provider)
    {
        if (conversionType == typeof(BigNum))
            return this;
        // Text keeps the provider's culture. Other types take the way through decimal, so a number
        // outside decimal's range throws an OverflowException whichever of them is asked for.
        return conversionType == typeof(string) ? ToString(provider) : Convert.ChangeType((decimal)this, conversionType, provider);
    }
}
