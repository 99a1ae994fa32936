using SkiaSharp;

namespace Engine;

/// <summary>Which drawing of a glyph is meant. Sizes are in pixels, shift, edge and blur in quarters of a pixel.</summary>
/// <param name="Shift">How far right of a whole pixel it stands.</param>
/// <param name="Edge">How much it is thickened all around.</param>
/// <param name="Blur">How far its edges run out.</param>
readonly record struct GlyphKey(ushort Font, ushort Glyph, ushort Size, byte Shift, byte Edge, byte Blur);

/// <summary>A drawn glyph.</summary>
/// <param name="Shape">In pixels, seen from the pen on the baseline.</param>
sealed record GlyphImage(GlyphPage Page, Rect Shape, Rect Uv);

/// <summary>A texture that fills with white glyphs.</summary>
sealed class GlyphPage
{
    public const int Size = 1024;

    readonly PageRoom room = new(Size, Size);
    readonly SKSurface surface;

    public GlyphPage(int number)
    {
        // Pinned, because the surface draws straight into it.
        var pixels = GC.AllocateArray<byte>(Size * Size * 4, pinned: true);
        Texture = new Texture($"text page {number}", Size, Size, pixels);
        surface = SKSurface.Create(new SKImageInfo(Size, Size, SKColorType.Rgba8888, SKAlphaType.Premul), System.Runtime.InteropServices.Marshal.UnsafeAddrOfPinnedArrayElement(pixels, 0), Size * 4);
    }

    public Texture Texture { get; }

    /// <summary>The latest frame in which something on it was drawn, counted by <see cref="GlyphPages"/>.</summary>
    public long LastUsed;

    public void Clear()
    {
        room.Clear();
        surface.Canvas.Clear();
        Texture.MarkChanged(0, Size);
    }

    /// <summary>Draws the path with the upper left corner of its frame at a free place; null when the page is full.</summary>
    public GlyphImage? Draw(SKPath path, SKPaint paint, SKRectI frame, float shift)
    {
        if (!room.Find(frame.Width + 1, frame.Height + 1, out var x, out var y)) return null;
        var canvas = surface.Canvas;
        canvas.Save();
        canvas.ClipRect(SKRect.Create(x, y, frame.Width, frame.Height));
        canvas.Translate(x - frame.Left + shift, y - frame.Top);
        canvas.DrawPath(path, paint);
        canvas.Restore();
        Texture.MarkChanged(y, y + frame.Height);
        return new GlyphImage(this,
            new Rect(frame.Left, -frame.Bottom, frame.Width, frame.Height),
            new Rect((float)x / Size, (float)y / Size, (float)frame.Width / Size, (float)frame.Height / Size));
    }
}
