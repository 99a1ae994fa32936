using System.Runtime.InteropServices;

namespace Engine;

/// <summary>Pictures come with themselves in half and in a quarter of their size, so that small drawings don't flicker.</summary>
public static class SmallerSizes
{
    public const int Count = 2;

    const uint EvenBytes = 0x00ff00ff;

    /// <summary>Of a width or height; level 0 is the picture itself.</summary>
    public static int SizeOf(int length, int level) => Math.Max(1, length >> level);

    /// <summary>Pixels in all sizes.</summary>
    public static int Total(int width, int height)
    {
        var total = 0;
        for (var level = 0; level <= Count; level++) total += SizeOf(width, level) * SizeOf(height, level);
        return total;
    }

    /// <summary>The picture, followed by its smaller sizes.</summary>
    public static byte[] With(ReadOnlySpan<byte> pixels, int width, int height)
    {
        var all = new byte[Total(width, height) * 4];
        pixels.CopyTo(all);
        var from = MemoryMarshal.Cast<byte, uint>(all.AsSpan());
        for (var level = 0; level < Count; level++)
        {
            var (w, h) = (SizeOf(width, level), SizeOf(height, level));
            Halve(from, w, h, from[(w * h)..]);
            from = from[(w * h)..];
        }
        return all;
    }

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
