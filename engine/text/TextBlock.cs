namespace Engine;

/// <summary>A text whose lines have their places.</summary>
sealed class TextBlock
{
    /// <summary>How much of a line's height is above its baseline: capitals then stand in the middle.</summary>
    const float Rise = 0.8f;

    readonly List<TextLine> lines = [];
    readonly List<Vector2> starts = [];

    public string Text { get; set; } = "";
    public TextRun[] Runs { get; set; } = TextRun.Plain;
    public TextForm Form { get; set; }

    public IReadOnlyList<TextLine> Lines => lines;

    /// <summary>What the lines cover.</summary>
    public Rect Box { get; private set; }

    /// <returns>Whether all of it is there and no word was broken.</returns>
    public bool Break(in TextRoom room) => TextLines.Break(Text, Runs, Form, room, lines);

    public Vector2 Size
    {
        get
        {
            var size = Vector2.Zero;
            for (var i = 0; i < lines.Count; i++)
            {
                size.X = MathF.Max(size.X, lines[i].Width);
                size.Y += HeightOf(i);
            }
            return size;
        }
    }

    public void Place(in Rect area, Align align)
    {
        starts.Clear();
        var size = Size;
        Box = new Rect(area.Min + (area.Size - size) * new Vector2(align.X, align.Y), size);
        var top = Box.Top;
        for (var i = 0; i < lines.Count; i++)
        {
            starts.Add(new Vector2(area.Left + (area.Width - lines[i].Width) * align.X, top - HeightOf(i) * Rise));
            top -= HeightOf(i);
        }
    }

    /// <summary>The pen at the start of a line, on its baseline.</summary>
    public Vector2 StartOf(int line) => starts[line];

    /// <summary>The line at a height; the first and the last reach on for ever.</summary>
    public int LineAt(float y)
    {
        for (var i = 0; i < lines.Count - 1; i++)
            if (y >= starts[i].Y - HeightOf(i) * (1 - Rise)) return i;
        return lines.Count - 1;
    }

    public TextWalker Walk(int line)
    {
        var walker = new TextWalker(Text, Runs, Form);
        walker.Restart(lines[line].Start);
        return walker;
    }

    float HeightOf(int line) => Form.Size * TextLines.Height * (lines[line].Scale > 0 ? lines[line].Scale : 1);
}
