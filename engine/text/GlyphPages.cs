/*
 * Hands out drawn glyphs by key and draws each when it is first asked for. Get looks in the cache,
 * Draw tries the pages in turn, and FreePage adds a page or empties the one marked longest ago.
 * Emptying raises Version: whoever holds images must then get them again.
 */
using SkiaSharp;

namespace Engine;

/// <summary>All glyphs that have been drawn, on a bounded number of pages. When these are full, the one that was unseen for longest starts anew.</summary>
static class GlyphPages
{
    const int MostPages = 8;

    static readonly List<GlyphPage> pages = [];
    static readonly Dictionary<GlyphKey, GlyphImage?> images = [];
    static readonly SKPaint paint = new() { IsAntialias = true, Color = SKColors.White, StrokeJoin = SKStrokeJoin.Round };
    static long uses;

    /// <summary>Grows when images that were handed out lose their place.</summary>
    public static int Version { get; private set; }

    public static int Count => pages.Count;

    /// <summary>
    /// Counts marks, not time, so the lowest number is the page unused for longest.
    /// </summary>
    public static void MarkUsed(GlyphPage page) => page.LastUsed = ++uses;

    /// <summary>Null for glyphs that show nothing.</summary>
    public static GlyphImage? Get(FontFile file, in GlyphKey key)
    {
        // Null is kept too, so a blank glyph is not tried again. Only the key is compared, so it
        // must belong to this file.
        if (!images.TryGetValue(key, out var image)) images[key] = image = Draw(file, key);
        if (image is not null) MarkUsed(image.Page);
        return image;
    }

    static GlyphImage? Draw(FontFile file, in GlyphKey key)
    {
        file.Font.Size = key.Size;
        using var path = file.Font.GetGlyphPath(key.Glyph);
        if (path is null || path.IsEmpty) return null;

        var shift = key.Shift / 4f;
        var edge = key.Edge / 4f;
        var blur = key.Blur / 4f;
        var bounds = path.Bounds;
        bounds.Offset(shift, 0);
        // Edge 2 and blur 4 are 0.5 and 1 pixels, so each side grows by 1.5.
        bounds.Inflate(edge + blur, edge + blur);
        var frame = SKRectI.Ceiling(bounds, outwards: true);

        paint.Style = edge > 0 ? SKPaintStyle.StrokeAndFill : SKPaintStyle.Fill;
        // Half of a stroke falls inside the outline, hence twice the edge.
        paint.StrokeWidth = edge * 2;
        using var filter = blur > 0 ? SKMaskFilter.CreateBlur(SKBlurStyle.Normal, blur / 2) : null;
        paint.MaskFilter = filter;
        foreach (var page in pages)
            if (page.Draw(path, paint, frame, shift) is { } image) return image;
        return FreePage().Draw(path, paint, frame, shift);
    }

    static GlyphPage FreePage()
    {
        if (pages.Count < MostPages)
        {
            pages.Add(new GlyphPage(pages.Count + 1));
            return pages[^1];
        }
        var oldest = pages[0];
        foreach (var page in pages)
            if (page.LastUsed < oldest.LastUsed) oldest = page;
        // Entries left here would show whatever is drawn in their place next. A Dictionary allows
        // Remove while it is enumerated.
        foreach (var (key, image) in images)
            if (ReferenceEquals(image?.Page, oldest)) images.Remove(key);
        oldest.Clear();
        Version++;
        return oldest;
    }
}
