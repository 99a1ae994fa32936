/*
 * Finds a glyph for each character and the kerning of character pairs, and keeps both for the next
 * time. The indexer answers from blocks made on demand and calls Find for a slot still unset. Find
 * tries the first font, then the other families, then the system's choice, and ends with the first
 * font's box. Kerning comes from the first font alone.
 */
using System.Globalization;
using System.Text;
using SkiaSharp;

namespace Engine;

/// <summary>What a character looks like and how far it moves the pen, for a font size of 1.</summary>
readonly record struct Glyph(FontFile? File, ushort Id, float Advance);

/// <summary>One weight of the text font, with other fonts behind it for characters that it lacks.</summary>
sealed class FontFace
{
    const int BlockSize = 256;
    const int KernedCharacters = 128;

    readonly SKFontStyle style;
    readonly FontFile file;
    readonly Lazy<FontFile[]> others;
    readonly Glyph[]?[] blocks = new Glyph[]?[0x110000 / BlockSize];
    readonly float[]?[] kerning = new float[]?[KernedCharacters];

    public FontFace(IReadOnlyList<string> families, SKFontStyle style)
    {
        this.style = style;
        // A query, not a list: FirstOrDefault opens families only up to the first one found.
        // Asking others runs it again from the start, so that list holds the first font too.
        var found = families.Select(family => Assets.Load<SKTypeface>(FileOf(family, style)) ?? SKFontManager.Default.MatchFamily(family, style)).OfType<SKTypeface>();
        others = new(() => [.. found.Select(FontFile.Of)]);
        if (found.FirstOrDefault() is { } first)
        {
            file = FontFile.Of(first);
            return;
        }
        EngineLog.Warning($"None of the fonts {string.Join(", ", families)} is installed: texts use the system's own, which may lack Korean letters.");
        file = FontFile.Of(SKTypeface.Default);
    }

    /// <summary>Where the content may have it.</summary>
    public static string FileOf(string family, SKFontStyle style) => $"fonts/{family}{(style.Weight == (int)SKFontStyleWeight.Bold ? "Bold" : "")}";

    public Glyph this[int character]
    {
        get
        {
            // NaN marks a slot not looked up yet, since 0 is a real advance. U+AC00 is 44032:
            // block 172, slot 0.
            ref var glyph = ref (blocks[character / BlockSize] ??= NewBlock())[character % BlockSize];
            if (float.IsNaN(glyph.Advance)) glyph = Find(character);
            return glyph;
        }
    }

    /// <summary>How much further than usual two characters stand apart; mostly less than 0.</summary>
    public float Kerning(int left, int right) =>
        left >= KernedCharacters || right >= KernedCharacters ? 0 : (kerning[left] ??= LoadKerning(left))[right];

    static Glyph[] NewBlock()
    {
        var block = new Glyph[BlockSize];
        Array.Fill(block, new Glyph(null, 0, float.NaN));
        return block;
    }

    Glyph Find(int character)
    {
        // A lone surrogate is no rune, and new Rune would throw on it.
        if (!Rune.IsValid(character)) return file.Measure(character);
        switch (Rune.GetUnicodeCategory(new Rune(character)))
        {
            case UnicodeCategory.Control or UnicodeCategory.Format or UnicodeCategory.LineSeparator or UnicodeCategory.ParagraphSeparator:
                return default;
            case UnicodeCategory.SpaceSeparator:
                // Blanks move the pen but leave nothing to draw.
                return file.Measure(character) with { File = null };
        }
        if (file.Draws(character)) return file.Measure(character);
        foreach (var other in others.Value)
            if (other.Draws(character)) return other.Measure(character);
        if (SKFontManager.Default.MatchCharacter(null, style, null, character) is { } last && FontFile.Of(last).Draws(character)) return FontFile.Of(last).Measure(character);
        // The first glyph of a font is the box that stands for what it lacks.
        return file.Measure(char.MaxValue);
    }

    /// <summary>
    /// Lays the glyphs out as left, right, left, right. Entry right * 2 of the answer belongs to
    /// the wanted pair; the odd ones lie between a right glyph and the next left one and are
    /// skipped. With 1000 units per em, -50 becomes -0.05. A font without pairs gives zeros, which
    /// are kept too.
    /// </summary>
    float[] LoadKerning(int left)
    {
        var pairs = new ushort[KernedCharacters * 2];
        for (var right = 0; right < KernedCharacters; right++)
        {
            pairs[right * 2] = file.Font.GetGlyph(left);
            pairs[right * 2 + 1] = file.Font.GetGlyph(right);
        }
        var row = new float[KernedCharacters];
        if (file.Typeface.GetKerningPairAdjustments(pairs) is not { Length: > 0 } found) return row;
        for (var right = 0; right < KernedCharacters; right++) row[right] = (float)found[right * 2] / file.Typeface.UnitsPerEm;
        return row;
    }
}
