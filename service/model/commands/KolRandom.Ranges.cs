namespace KOL.Base;

/// <summary>Numbers from min up to, but without, max. An empty range gives min and draws nothing.</summary>
public partial class KolRandom
{
    public int Random(int min, int max) => max <= min ? min : unchecked(min + (int)((uint)(GetRandomNum() >> 32) % (uint)(max - min)));

    public byte Random(byte min, byte max) => min >= max ? min : (byte)(min + (int)(GetRandomNum() >> 48) % (max - min));

    public short Random(short min, short max) => min >= max ? min : (short)(min + (int)(GetRandomNum() >> 48) % (max - min));

    public uint Random(uint min, uint max) => max <= min ? min : min + (uint)(GetRandomNum() % (max - min));

    public ulong Random(ulong min, ulong max)
    {
        if (max <= min) return min;
        var drawn = GetRandomNum();
        return min == 0 && max == ulong.MaxValue ? drawn : min + drawn % (max - min);
    }

    /// <summary>Here the end can come out too.</summary>
    public BigNum Random(BigNum min, BigNum max) => min >= max ? min : min + (max - min) * GetRandomBigNum();

    public long Random(long min, long max)
    {
        if (min >= max) return min;
        if (min == long.MinValue && max == long.MaxValue) return Random();
        // Where the negative side is the longer one, a first draw chooses the side.
        if (min < 0 && max >= 1 && max + min < 0) (min, max) = (GetRandomNum() & 1) == 0 ? (min, -1L) : (0L, max);
        var width = unchecked((ulong)(max - min));
        var drawn = GetRandomNum();
        if (width <= uint.MaxValue) return min + (long)(drawn % width);
        var high = Below((uint)(drawn >> 32), (uint)(width >> 32));
        var low = high == (uint)(width >> 32) ? Below((uint)drawn, (uint)width) : (uint)drawn;
        var value = unchecked(min + (long)((ulong)high << 32 | low));
        return min <= value && value < max ? value : min;
    }

    static uint Below(uint drawn, uint last) => last == uint.MaxValue ? drawn : drawn % (last + 1);
}
