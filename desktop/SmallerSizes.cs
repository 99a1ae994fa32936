using System.Runtime.InteropServices;

/// <summary>Halves pictures, so that small drawings don't flicker.</summary>
static class SmallerSizes
{
    const uint EvenBytes = 0x00ff00ff;

    /// <summary>The picture in half the size, followed by half of that, and so on.</summary>
    public static byte[] Of(ReadOnlySpan<byte> pixels, int width, int height, int count)
    {
        var total = 0;
        for (var level = 1; level <= count; level++) total += SizeOf(width, level) * SizeOf(height, level);
        var all = GC.AllocateUninitializedArray<byte>(total * 4);
        var from = MemoryMarshal.Cast<byte, uint>(pixels);
        var to = MemoryMarshal.Cast<byte, uint>(all.AsSpan());
        for (var level = 0; level < count; level++)
        {
            Halve(from, SizeOf(width, level), SizeOf(height, level), to);
            from = to;
            to = to[(SizeOf(width, level + 1) * SizeOf(height, level + 1))..];
        }
        return all;
    }

    public static int SizeOf(int length, int level) => Math.Max(1, length >> level);

    static void Halve(ReadOnlySpan<uint> from, int width, int height, Span<uint> to)
    {
        var (right, down) = (width > 1 ? 1 : 0, height > 1 ? width : 0);
        for (int y = 0, at = 0; y < Math.Max(1, height / 2); y++)
        for (int x = 0; x < Math.Max(1, width / 2); x++)
        {
            var i = y * 2 * width + x * 2;
            to[at++] = Mean(from[i], from[i + right], from[i + down], from[i + right + down]);
        }
    }

    /// <summary>Two of the four bytes at a time, each with room for the sum.</summary>
    static uint Mean(uint a, uint b, uint c, uint d)
    {
        var even = (a & EvenBytes) + (b & EvenBytes) + (c & EvenBytes) + (d & EvenBytes) + 0x00020002;
        var odd = (a >> 8 & EvenBytes) + (b >> 8 & EvenBytes) + (c >> 8 & EvenBytes) + (d >> 8 & EvenBytes) + 0x00020002;
        return even >> 2 & EvenBytes | (odd >> 2 & EvenBytes) << 8;
    }
}
