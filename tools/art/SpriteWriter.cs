/*
 * Appends pictures to two files that belong together: compressed pixels in one, and in the other a
 * line for each picture that says where its pixels lie. Pack does the costly work and shares no
 * state, so it can run in parallel. Add then writes the result and must be called by one thread at
 * a time, as it uses the position of the pixel file.
 */
using System.IO.Compression;
using System.Runtime.InteropServices;
using SkiaSharp;

namespace Tools.Art;

/// <summary>Adds drawings to the baked content, as the engine reads them.</summary>
sealed class SpriteWriter : IDisposable
{
    readonly FileStream pixels;
    readonly StreamWriter list;

    /// <param name="target">The baked content. What is there already stays.</param>
    public SpriteWriter(string target)
    {
        // Appending starts at the end of the file, so positions count from its beginning, earlier
        // content included.
        pixels = new FileStream(Path.Combine(target, SpriteSheet.PixelsName), FileMode.Append);
        list = new StreamWriter(Path.Combine(target, SpriteSheet.ListName), append: true) { NewLine = "\n" };
    }

    /// <summary>A picture ready to be written.</summary>
    public readonly record struct Packed(byte[] Bytes, int Width, int Height, bool Repeats);

    /// <summary>Slow, and good on any thread.</summary>
    public static Packed Pack(SKBitmap picture, bool repeats = false)
    {
        int width = StoredPixels.FullSize(picture.Width, repeats), height = StoredPixels.FullSize(picture.Height, repeats);
        var all = SmallerSizes.With(WithMargin(picture, width, height, repeats ? 0 : StoredPixels.UsualMargin), width, height);
        using var bytes = new MemoryStream();
        using (var packer = new ZLibStream(bytes, CompressionLevel.Optimal)) packer.Write(all);
        return new Packed(bytes.ToArray(), picture.Width, picture.Height, repeats);
    }

    public void Add(string name, in Packed picture, Vector2 size, Vector2 pivot, Vector4 border = default, Vector4 reach = default)
    {
        // The position must be read before the write, which moves it past this picture.
        var stored = new StoredPixels(pixels.Name, pixels.Position, picture.Bytes.Length, picture.Width, picture.Height, picture.Repeats);
        pixels.Write(picture.Bytes);
        list.WriteLine(SpriteSheet.LineOf(name, stored, size, pivot, border, reach));
    }

    public void Dispose()
    {
        pixels.Dispose();
        list.Dispose();
    }

    /// <summary>Around the picture its edge pixels are repeated.</summary>
    static byte[] WithMargin(SKBitmap picture, int width, int height, int margin)
    {
        // One uint is one pixel, so the picture must have four bytes per pixel and no gaps between
        // its rows.
        var from = MemoryMarshal.Cast<byte, uint>(picture.GetPixelSpan());
        var to = new uint[width * height];
        for (var y = 0; y < height; y++)
        {
            var row = from.Slice(Math.Clamp(y - margin, 0, picture.Height - 1) * picture.Width, picture.Width);
            // With a margin of 2 and a picture 4 wide, x from 0 to 2 takes column 0, x = 3 takes
            // column 1, and all from x = 5 on takes column 3.
            for (var x = 0; x < width; x++) to[y * width + x] = row[Math.Clamp(x - margin, 0, picture.Width - 1)];
        }
        return MemoryMarshal.AsBytes(to.AsSpan()).ToArray();
    }
}
