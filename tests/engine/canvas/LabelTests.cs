/*
 * Checks how text is broken into lines, cut, measured, shrunk, drawn and hit by a point. Tests of
 * line breaking call TextLines directly; the others place a label through Placed and read the
 * vertices that Draw returns. Rooms and offsets are mostly measured with WidthOf instead of
 * written as numbers, so the tests don't hang on the widths of single glyphs. The later tests
 * cover what must hold from frame to frame: steady vertices, no allocation, and glyphs that stay
 * right while the glyph pages change.
 */
namespace Tests;

public class LabelTests : WorldTests
{
    /// <summary>
    /// Height of a line at size 24, the size the line breaking tests pass and the one a label is
    /// expected to have when none is set.
    /// </summary>
    const float LineHeight = 24 * 1.2f;

    static Label Placed(Label label, float width = 300, float height = 100)
    {
        SceneObject.Create("Camera", new Camera());
        new SceneObject("Canvas", Place.Fill) { new Canvas(), new SceneObject("Label", Place.Center(width, height)) { label } }.Place();
        return label;
    }

    /// <summary>
    /// Steps, draws and ends the frame itself, so that the picture is taken between the step and
    /// the end of the same frame.
    /// </summary>
    static DrawList Draw()
    {
        var picture = new DrawList();
        Loop.Step();
        Loop.Draw(picture);
        Loop.EndFrame();
        return picture;
    }

    /// <summary>
    /// Markup is off, so the characters are measured as they stand.
    /// </summary>
    static float WidthOf(string text) => new Label { Text = text, Markup = false }.PreferredWidth;

    /// <summary>The room is as wide as the text in the second place.</summary>
    [Theory]
    [InlineData("one two three", "one two", "one two|three")]
    [InlineData("one two three", "one tw", "one|two|three")]
    [InlineData("크리처를 잡아 보세요", "크리처를 잡", "크리처를|잡아 보세요")]
    [InlineData("a abcdefgh b", "abcdef", "a|abcdef|gh b")]
    [InlineData("one  \n\n two", "one two", "one|| two")]
    [InlineData("wide😀open", "wide😀", "wide😀|open")]
    public void LinesBreakBetweenWordsAndInsideOnesOnlyWhenTheyMust(string text, string room, string lines)
    {
        var found = new List<TextLine>();
        // The 0 sets no limit on the number of lines. Spaces at a break belong to neither line, an
        // empty line is kept, and a space after a line feed stays. A word is split only when it is
        // wider than the room, as "abcdefgh" is in the room of "abcdef".
        TextLines.Break(text, TextRun.Plain, new TextForm(24, false), new TextRoom(WidthOf(room), true, 0), found);
        Assert.Equal(lines, string.Join('|', found.Select(line => text[line.Start..line.End])));
    }

    [Theory]
    [InlineData(true, 2, "one two three four", "one two", "one two|three...")]
    [InlineData(false, 1, "one two three four", "one two...", "one two...")]
    [InlineData(false, 1, "one two", "one two", "one two")]
    [InlineData(true, 1, "one\ntwo", "one two", "one...")]
    public void WhatIsTooLongEndsWithAnEllipsis(bool wraps, int most, string text, string room, string lines)
    {
        var found = new List<TextLine>();
        var width = WidthOf(room);
        TextLines.Break(text, TextRun.Plain, new TextForm(24, false), new TextRoom(width, wraps, most), found);
        Assert.Equal(lines, string.Join('|', found.Select(line => text[line.Start..line.End] + (line.IsCut ? "..." : ""))));
        // The width of a cut line has to include its dots, so the text gives up characters to make
        // room for them.
        Assert.All(found, line => Assert.InRange(line.Width, 0, width + 0.1f));
    }

    [Fact]
    public void ATextFitsIntoItsPreferredSize()
    {
        var label = new Label { Text = "The <b>quick</b> Avatar\n<size=150%>계단</size>" };
        // The second line is half as tall again, so the sum is 1 + 1.5 = 2.5 lines, or 72. With 10
        // less width something must wrap, which brings at least one more line.
        Assert.Equal(MathF.Ceiling(LineHeight * 2.5f), label.PreferredHeight(label.PreferredWidth));
        Assert.True(label.PreferredHeight(label.PreferredWidth - 10) > LineHeight * 3);
        label.Text = "";
        Assert.Equal((0, 0), (label.PreferredWidth, label.PreferredHeight(100)));
    }

    [Fact]
    public void ShrinksUntilItFits()
    {
        var label = Placed(new Label { Text = "One long line that shrinks", SmallestSize = 10, Wraps = false }, WidthOf("One long line"), 40);
        var inner = label.Area;
        var half = Draw();
        var reach = Extent(half);
        // Vertices are in world units, 100 canvas units to each. The lower bound matters too: it
        // fails if the text shrinks further than it must.
        Assert.InRange(reach.Width * 100, inner.Width * 0.9f, inner.Width + 1);

        // Even at the smallest size this text is too long. Shrinking stops there and the text runs
        // over its area.
        label.Text = string.Concat(Enumerable.Repeat("far too long ", 20));
        Assert.True(Extent(Draw()).Width * 100 > inner.Width);
    }

    /// <summary>The usual font knows rare syllables but leaves them blank.</summary>
    [Fact]
    public void RareSyllablesAreSeen()
    {
        Placed(new Label { Text = "갂뷁" });
        // Each glyph that is drawn makes one quad of 4 vertices; a missing one would lower the
        // count.
        Assert.Equal(2 * 4, Draw().Vertices.Length);
    }

    [Fact]
    public void FindsTheLinkUnderAPoint()
    {
        var label = Placed(new Label { Text = "Deals <u><link=\"burn\">Burn</link></u> to all", Align = Align.TopLeft, Markup = true });
        var corner = new Vector2(-150, 50);
        // Takes offsets from the label's upper left corner with y downwards, and turns them into
        // the world position that LinkAt expects.
        Vector2 InWorld(float x, float y) => Vector2.Transform(corner + new Vector2(x, -y), label.Transform.ToWorld);

        // Subtracting two whole measurements keeps the space before the link in the result,
        // without relying on how a trailing space is measured.
        var start = WidthOf("Deals Burn") - WidthOf("Burn");
        Assert.Equal("burn", label.LinkAt(InWorld(start + 5, 12)));
        Assert.Equal("burn", label.LinkAt(InWorld(WidthOf("Deals Burn") - 5, 12)));
        Assert.Null(label.LinkAt(InWorld(start - 10, 12)));
        // The point at 40 lies below the single line, which is 28.8 tall; the next one lies left
        // of the label.
        Assert.Null(label.LinkAt(InWorld(start + 5, 40)));
        Assert.Null(label.LinkAt(InWorld(-5, 12)));
    }

    [Fact]
    public void ARestingTextStandsOnWholePixelsWhereverTheCameraIs()
    {
        // The odd sizes and the crooked camera position put the label off the pixel grid unless
        // the drawing corrects for it.
        var label = Placed(new Label { Text = "Sharp", Outline = Color.Black }, 301, 77);
        Camera.Main.Transform.Position = new Vector3(12.3456f, -7.891f, 0);
        // The first frame follows the camera's jump; the second, with everything at rest, is the
        // one judged.
        Draw();
        var picture = Draw();
        // Five letters are drawn twice, once for the outline and once for the face, with 4
        // vertices each.
        Assert.Equal(2 * 5 * 4, picture.Vertices.Length);
        foreach (var vertex in picture.Vertices)
        {
            var pixel = Camera.Main.WorldToScreen(vertex.Position.WithZ());
            Assert.True((pixel - new Vector2(MathF.Round(pixel.X), MathF.Round(pixel.Y))).Length() < 0.01f, $"{pixel}");
        }
        Assert.True(label.IsRunning);
    }

    [Fact]
    public void TypedTextKeepsItsPlaces()
    {
        var label = Placed(new Label { Text = "<b>ab</b> cd" });
        var all = Draw().Vertices.ToArray();
        // Tags don't count, but the space does: the four visible characters are a, b, the space
        // and c. The space has no quad, so 3 * 4 vertices remain, and they must equal the start of
        // the full text's.
        label.VisibleCharacters = 4;
        Assert.Equal(5, label.CharacterCount);
        Assert.Equal(all[..(3 * 4)], Draw().Vertices.ToArray());
    }

    [Fact]
    public void ASettledTextAllocatesNothing()
    {
        Placed(new Label { Text = "Still <u>here</u>", Outline = Color.Black, Shadow = Color.Black, SmallestSize = 10 });
        var picture = new DrawList();
        void Frames(int count)
        {
            for (var i = 0; i < count; i++)
            {
                Loop.Step();
                Loop.Draw(picture);
                Loop.EndFrame();
            }
        }
        // The first frames may allocate while lists grow and glyphs are made, so they run before
        // the count starts.
        Frames(10);
        var before = GC.GetAllocatedBytesForCurrentThread();
        Frames(100);
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    }

    /// <summary>However many glyphs were drawn meanwhile, each text still shows its own.</summary>
    [Fact]
    public void PagesAreBoundedAndTextsSurviveTheirChange()
    {
        var label = Placed(new Label { Text = "A" });
        var other = new SceneObject("Other", Place.Center(1000, 600)) { new Label { Size = 240, Wraps = false } };
        label.SceneObject.Parent.Add(other);
        var glyph = PixelsOf(Draw());
        for (var i = 0; i < 60; i++)
        {
            // Each round asks for four large glyphs not used before, 240 in all, so that the pages
            // have to be given up and filled anew.
            other.Get<Label>().Text = string.Concat(Enumerable.Range(0, 4).Select(n => (char)('가' + i * 40 + n)));
            var picture = Draw();
            Assert.Equal(glyph, PixelsOf(picture));
        }
        Assert.InRange(GlyphPages.Count, 2, 8);
        Assert.True(GlyphPages.Version > 0);
    }

    /// <summary>What the first quad of the picture shows.</summary>
    static byte[] PixelsOf(DrawList picture)
    {
        // Vertices 3 and 1 are taken as the corners with the smallest and largest texture
        // position. Both axes are scaled by the width, so this holds for square pages only. The
        // label under test must be drawn first.
        var texture = picture.Commands[0].Texture;
        var min = picture.Vertices[3].Uv * texture.Width;
        var max = picture.Vertices[1].Uv * texture.Width;
        var found = new List<byte>();
        for (var y = (int)min.Y; y < (int)max.Y; y++)
            for (var x = (int)min.X; x < (int)max.X; x++) found.Add(texture.Pixels[(y * texture.Width + x) * 4 + 3]);
        // Without this, two blank glyphs would compare as equal and the test would pass on
        // nothing.
        Assert.Contains(found, static alpha => alpha > 200);
        return [.. found];
    }

    static Rect Extent(DrawList picture)
    {
        // Starts at the first vertex, since an empty rectangle would pull the origin in. The
        // picture must therefore hold at least one vertex.
        var extent = new Rect(picture.Vertices[0].Position, Vector2.Zero);
        foreach (var vertex in picture.Vertices) extent = extent.Union(new Rect(vertex.Position, Vector2.Zero));
        return extent;
    }
}
