using SkiaSharp;

namespace Engine;

/// <summary>A font of the system, as glyphs are drawn from it.</summary>
sealed class FontFile(SKTypeface typeface, int number)
{
    /// <summary>Fine enough to measure with; whoever draws sets another size.</summary>
    const int MeasuringSize = 1000;

    static readonly List<FontFile> all = [];

    public int Number { get; } = number;
    public SKTypeface Typeface => typeface;

    /// <summary>Unhinted, so that widths are the same at all sizes and on all machines.</summary>
    public SKFont Font { get; } = new(typeface, MeasuringSize) { LinearMetrics = true, Subpixel = true, Hinting = SKFontHinting.None };

    public static FontFile Of(SKTypeface typeface)
    {
        lock (all)
        {
            foreach (var file in all)
                if (file.Typeface.Handle == typeface.Handle) return file;
            all.Add(new FontFile(typeface, all.Count));
            return all[^1];
        }
    }

    /// <summary>Whether it has a shape for the character. Some fonts know characters that they leave blank.</summary>
    public bool Draws(int character)
    {
        var id = Font.GetGlyph(character);
        if (id == 0) return false;
        using var path = Font.GetGlyphPath(id);
        return path is { IsEmpty: false };
    }

    public Glyph Measure(int character)
    {
        Font.Size = MeasuringSize;
        ReadOnlySpan<ushort> ids = [Font.GetGlyph(character)];
        Span<float> widths = [0];
        Font.GetGlyphWidths(ids, widths, []);
        return new Glyph(this, ids[0], MathF.Round(widths[0]) / MeasuringSize);
    }
}
