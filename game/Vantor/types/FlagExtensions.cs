namespace KOL.Vantor;

public static class FlagExtensions
{
    /// <summary>Whether a value has every bit of the flag; a flag of 0 is always set.</summary>
    public static bool IsSet(this Enum variable, Enum flag) => (Bits(flag) & ~Bits(variable)) == 0;

    // An "everything" value is often -1, which doesn't convert to an unsigned number.
    static ulong Bits(Enum value) =>
        value.GetTypeCode() == TypeCode.UInt64 ? Convert.ToUInt64(value) : (ulong)Convert.ToInt64(value);
}
