using System.Buffers;
using System.IO.Compression;

namespace Engine;

/// <summary>The pixels of one drawing among all those in a file.</summary>
/// <param name="Offset">Where it begins in the file, packed, in <paramref name="Length"/> bytes.</param>
/// <param name="Repeats">It can be laid in rows, so it has no margin.</param>
sealed record StoredPixels(string File, long Offset, int Length, int Width, int Height, bool Repeats)
{
    /// <summary>The edge pixels are repeated around the drawing, so that neighbours never shine through, not in its smaller sizes either.</summary>
    public const int UsualMargin = 1 << SmallerSizes.Count;

    public int Margin => Repeats ? 0 : UsualMargin;
    public int FullWidth => FullSize(Width, Repeats);
    public int FullHeight => FullSize(Height, Repeats);

    /// <summary>With the margin. Smaller sizes of neighbours must not share a pixel.</summary>
    public static int FullSize(int length, bool repeats) =>
        repeats ? length : (length + UsualMargin * 3 - 1) / UsualMargin * UsualMargin;

    /// <summary>With margin and smaller sizes, as a texture takes them. Good on any thread.</summary>
    /// <returns>An array of the shared pool, which may go on behind them. Give it back: many drawings come at once.</returns>
    public byte[] Read()
    {
        var packed = ArrayPool<byte>.Shared.Rent(Length);
        // While the content is made, others are still being added to the same file.
        using (var file = System.IO.File.OpenHandle(File, share: FileShare.ReadWrite)) RandomAccess.Read(file, packed.AsSpan(0, Length), Offset);
        var size = SmallerSizes.Total(FullWidth, FullHeight) * 4;
        var pixels = ArrayPool<byte>.Shared.Rent(size);
        using (var unpacked = new ZLibStream(new MemoryStream(packed, 0, Length), CompressionMode.Decompress)) unpacked.ReadExactly(pixels, 0, size);
        ArrayPool<byte>.Shared.Return(packed);
        return pixels;
    }
}
