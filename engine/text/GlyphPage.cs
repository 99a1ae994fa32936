using SkiaSharp;

namespace Engine;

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
