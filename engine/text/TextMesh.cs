/*
 * Turns a laid-out text into glyph images at pixel positions once, and draws them again frame
 * after frame. Build walks the lines and fills two lists, letters and underlines, for one scale
 * and one version of the glyph pages. Draw replays those lists in passes and lays out nothing
 * itself, so Build has to come first. Fits tells whether the lists still match, and Drop makes the
 * next check fail.
 */
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>What surrounds the letters of a text. Widths are in units.</summary>
readonly record struct TextTrim(Color Outline, float OutlineWidth, Color Shadow, Vector2 ShadowOffset, float ShadowBlur);

/// <summary>The glyphs of a text in pixels around the pivot of its widget, ready to be drawn in each frame.</summary>
sealed class TextMesh
{
    /// <summary>Larger letters are drawn at this size and enlarged.</summary>
    const int LargestSize = 250;

    /// <summary>From this size on nobody sees fractions of a pixel between letters.</summary>
    const int LargeSize = 48;

    struct Letter
    {
        public int Character;
        public Vector2 At;
        public float Growth;
        public Color32? Color;
        /// <summary>
        /// Outline and Shadow are null when the trim had none at the time of Build; drawing then
        /// passes over them, even if the trim has one by now.
        /// </summary>
        public GlyphImage? Body, Outline, Shadow;
    }

    readonly record struct Bar(int Character, Rect Shape, Color32? Color);

    readonly List<Letter> letters = [];
    readonly List<Bar> underlines = [];
    int pagesVersion = -1;
    float scale;

    /// <summary>
    /// Compares neither the block nor the trim: after a change of those it still answers true until
    /// Drop is called.
    /// </summary>
    public bool Fits(float forScale) => pagesVersion == GlyphPages.Version && scale == forScale;

    public void Drop() => pagesVersion = -1;

    /// <param name="forScale">Pixels in a unit.</param>
    public void Build(TextBlock block, float forScale, in TextTrim trim)
    {
        letters.Clear();
        underlines.Clear();
        scale = forScale;
        // Taken first: should a page be given up meanwhile, the next frame builds anew.
        pagesVersion = GlyphPages.Version;
        for (var i = 0; i < block.Lines.Count; i++)
        {
            var line = block.Lines[i];
            var pen = block.StartOf(i) * scale;
            // Rounds to whole pixels, halves upwards (10.5 becomes 11). Only X keeps fractions,
            // through the glyph's shift.
            pen.Y = MathF.Floor(pen.Y + 0.5f);
            var walker = block.Walk(i);
            while (walker.Next < line.End && walker.Move()) pen.X += Add(walker, pen, trim);
            if (!line.IsCut) continue;
            foreach (var dot in TextLines.Ellipsis)
            {
                // Append leaves the walker's At alone, so the dots carry the index of the last
                // character walked and appear together with it.
                walker.Append(dot);
                pen.X += Add(walker, pen, trim);
            }
        }
    }

    /// <param name="visible">So many characters from the start.</param>
    public void Draw(DrawList to, in Matrix3x2 toWorld, int visible, in TextTrim trim)
    {
        var own = to.Brush.Tint;
        // Shadows, then outlines, then bodies, each for the whole text: otherwise the outline of
        // one letter would cover its neighbour.
        if (trim.Shadow.A > 0)
        {
            to.Brush.Tint = Faded(trim.Shadow, own);
            // The offset is applied before toWorld, so it turns and grows with the text.
            var moved = Matrix3x2.CreateTranslation(trim.ShadowOffset * scale) * toWorld;
            foreach (ref readonly var letter in Seen(visible)) Draw(to, moved, letter, letter.Shadow);
        }
        if (trim.Outline.A > 0)
        {
            to.Brush.Tint = Faded(trim.Outline, own);
            foreach (ref readonly var letter in Seen(visible)) Draw(to, toWorld, letter, letter.Outline);
            DrawUnderlines(to, toWorld, visible, trim.OutlineWidth * scale, to.Brush.Tint);
        }
        foreach (ref readonly var letter in Seen(visible))
        {
            to.Brush.Tint = letter.Color is { } color ? Faded(color, own) : own;
            Draw(to, toWorld, letter, letter.Body);
        }
        DrawUnderlines(to, toWorld, visible, 0, own);
    }

    /// <summary>
    /// Gives back the advance in pixels. A glyph without a file adds no letter, but still moves the
    /// pen and can be underlined.
    /// </summary>
    float Add(in TextWalker walker, Vector2 pen, in TextTrim trim)
    {
        var advance = walker.Advance * scale;
        if (walker.Look.Underlined) AddUnderline(walker, pen, advance);
        if (walker.Glyph.File is not { } file) return advance;

        var wanted = walker.Size * scale;
        var size = Math.Clamp((int)(wanted + 0.5f), 1, LargestSize);
        var steps = size < LargeSize ? 4 : 1;
        // Snaps to quarter pixels for small letters, to whole ones for large. With four steps 10.6
        // gives 42 quarters: pixel 10, shift 2. Floor keeps the shift positive left of the pivot
        // too: -0.3 gives -1 quarter, which is pixel -1, shift 3.
        var quarters = (int)MathF.Floor((pen.X + walker.Gap * scale) * steps + 0.5f);
        var whole = (int)MathF.Floor((float)quarters / steps);
        var body = new GlyphKey((ushort)file.Number, walker.Glyph.Id, (ushort)size, (byte)(quarters - whole * steps), 0, 0);
        // What surrounds a letter is costly to draw, and half pixels are fine enough for it.
        var around = body with { Shift = (byte)(body.Shift & 2), Edge = trim.Outline.A > 0 ? Quarters(trim.OutlineWidth) : (byte)0 };
        // The shadow's key keeps the edge of the outline, so an outlined letter casts a wider
        // shadow. An edge that rounds to 0 gets no outline image.
        letters.Add(new Letter
        {
            Character = walker.At,
            At = new Vector2(whole, pen.Y),
            Growth = wanted > LargestSize ? wanted / LargestSize : 1,
            Color = walker.Look.Color,
            Body = GlyphPages.Get(file, body),
            Outline = around.Edge > 0 ? GlyphPages.Get(file, around) : null,
            Shadow = trim.Shadow.A > 0 ? GlyphPages.Get(file, around with { Blur = Quarters(trim.ShadowBlur) }) : null,
        });
        return advance;
    }

    /// <summary>
    /// Both ends are rounded alike, so the bars of neighbouring characters meet without a gap. At
    /// 40 pixels the bar is 3 thick and reaches from 4 to 7 below the baseline.
    /// </summary>
    void AddUnderline(in TextWalker walker, Vector2 pen, float advance)
    {
        var em = walker.Size * scale;
        var thickness = MathF.Max(1, MathF.Floor(em * 0.07f + 0.5f));
        var top = pen.Y - MathF.Floor(em * 0.1f + 0.5f);
        var left = MathF.Floor(pen.X + 0.5f);
        underlines.Add(new Bar(walker.At, Rect.Between(new(left, top - thickness), new(MathF.Floor(pen.X + advance + 0.5f), top)), walker.Look.Color));
    }

    void DrawUnderlines(DrawList to, in Matrix3x2 toWorld, int visible, float grown, Color32 own)
    {
        foreach (ref readonly var bar in CollectionsMarshal.AsSpan(underlines))
        {
            // Bars lie in the order of their characters, so the first one out of sight ends the
            // loop.
            if (bar.Character >= visible) return;
            to.Brush.Tint = grown == 0 && bar.Color is { } color ? Faded(color, own) : own;
            to.Quad(Texture.White, toWorld, bar.Shape.Grown(grown), new Rect(0, 0, 1, 1));
        }
    }

    static void Draw(DrawList to, in Matrix3x2 toWorld, in Letter letter, GlyphImage? image)
    {
        if (image is null) return;
        GlyphPages.MarkUsed(image.Page);
        to.Quad(image.Page.Texture, toWorld, new Rect(letter.At + image.Shape.Min * letter.Growth, image.Shape.Size * letter.Growth), image.Uv);
    }

    /// <summary>
    /// Cuts from the end, which relies on letters being in text order. With 3 visible, indices 0 to
    /// 2 remain; int.MaxValue keeps all.
    /// </summary>
    ReadOnlySpan<Letter> Seen(int visible)
    {
        var seen = CollectionsMarshal.AsSpan(letters);
        while (seen.Length > 0 && seen[^1].Character >= visible) seen = seen[..^1];
        return seen;
    }

    /// <summary>
    /// Units to rounded quarter pixels: 1.5 units at scale 2 give 12. Anything above 63.75 pixels
    /// stays at 255.
    /// </summary>
    byte Quarters(float units) => (byte)Math.Clamp(units * scale * 4 + 0.5f, 0, 255);

    /// <summary>
    /// Multiplies the alphas and keeps the colour: 128 by 128 gives 64, and 255 changes nothing.
    /// </summary>
    static Color32 Faded(Color32 color, Color32 by) => color with { A = (byte)(color.A * by.A / 255) };
}
