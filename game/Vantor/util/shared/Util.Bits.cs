namespace Vantor;

public partial class Util
{
    /// <summary>Any of the bits.</summary>
    public static bool HasBit(int mask, int bit) => (mask & bit) != 0;

    public static bool HasBit(Enum mask, Enum bit) => HasBit(unchecked((int)Convert.ToInt64(mask)), unchecked((int)Convert.ToInt64(bit)));

    /// <summary>All of the bits.</summary>
    public static bool HasBitExact(int mask, int bit) => (bit & ~mask) == 0;

    public static int AddBit(int mask, int bit) => mask | bit;

    public static int SubBit(int mask, int bit) => mask & ~bit;

    public static bool HasLayer(int mask, int layer) => (mask & 1 << layer) != 0;

    /// <summary>Two small numbers in one: l in the upper half, r, from 0 to 65535, in the lower one.</summary>
    public static int GetParam(int l, int r) => l << 16 | r;

    public static int GetLParam(int val) => val >> 16;

    public static int GetRParam(int val) => val & 0xffff;

    public static int SetLParam(int param, int val) => val << 16 | param & 0xffff;

    public static int SetRParam(int param, int val) => param & ~0xffff | val;
}
