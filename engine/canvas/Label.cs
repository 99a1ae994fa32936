namespace Engine;

/// <summary>A text in the rectangle of its object, in the colour of its <see cref="Renderer.Tint"/>.</summary>
/// <remarks>
/// Tags change parts of it: &lt;color=#ff8800&gt; or &lt;color=red&gt;, &lt;size=120%&gt; or &lt;size=30&gt;, &lt;b&gt;, &lt;u&gt; and &lt;link=id&gt;,
/// each up to its closing tag or the end.
/// </remarks>
public sealed class Label : Graphic
{
    static readonly TextBlock measured = new();

    readonly TextBlock block = new();
    readonly TextMesh mesh = new();
    PixelFit pixels;
    string text = "", shown = "";
    TextRun[] runs = TextRun.Plain;
    float size = 24, smallestSize;
    bool bold, markup = true, wraps = true, isRead = true, isWhole;
    int mostLines;
    Align align = Align.Center;
    TextTrim trim = new(Color.Clear, 2, Color.Clear, new Vector2(0, -2), 3);
    Rect? arrangedIn;
    float preferredWidth = -1, preferredHeight = -1, heightForWidth;

    public Label() => TakesPointer = false;

    public string Text { get => text; set => Set(ref text, value ?? ""); }

    /// <summary>Of the letters, in canvas units.</summary>
    public float Size { get => size; set => Set(ref size, value); }

    /// <summary>Down to this size the text shrinks to fit into the rectangle; 0 keeps its size.</summary>
    public float SmallestSize { get => smallestSize; set => Set(ref smallestSize, value); }

    public bool Bold { get => bold; set => Set(ref bold, value); }

    /// <summary>Off, tags show as they are written, as they must in texts that players have typed.</summary>
    public bool Markup { get => markup; set => Set(ref markup, value); }

    /// <summary>Off, lines end only where the text says so.</summary>
    public bool Wraps { get => wraps; set => Set(ref wraps, value); }

    /// <summary>What does not fit into so many lines ends with dots; 0 allows all.</summary>
    public int MostLines { get => mostLines; set => Set(ref mostLines, value); }

    public Align Align { get => align; set => Set(ref align, value); }

    /// <summary>A coloured edge around the letters; clear is none.</summary>
    public Color Outline { get => trim.Outline; set => SetTrim(trim with { Outline = value }); }
    public float OutlineWidth { get => trim.OutlineWidth; set => SetTrim(trim with { OutlineWidth = value }); }

    /// <summary>A soft shadow behind the text; clear is none.</summary>
    public Color Shadow { get => trim.Shadow; set => SetTrim(trim with { Shadow = value }); }
    public Vector2 ShadowOffset { get => trim.ShadowOffset; set => SetTrim(trim with { ShadowOffset = value }); }
    public float ShadowBlur { get => trim.ShadowBlur; set => SetTrim(trim with { ShadowBlur = value }); }

    /// <summary>For typed texts: the others keep their places unseen.</summary>
    public int VisibleCharacters { get; set; } = int.MaxValue;

    /// <summary>Without tags.</summary>
    public int CharacterCount
    {
        get
        {
            Read();
            return shown.Length;
        }
    }

    /// <summary>All of it is seen inside its rectangle, with no word broken.</summary>
    public bool IsWhole
    {
        get
        {
            Arrange();
            return isWhole;
        }
    }

    /// <summary>Without a line break that the text doesn't ask for.</summary>
    public override float PreferredWidth
    {
        get
        {
            if (preferredWidth < 0) preferredWidth = MathF.Ceiling(Measure(TextRoom.Endless with { MostLines = mostLines }).X);
            return preferredWidth;
        }
    }

    public override float PreferredHeight(float width)
    {
        if (preferredHeight >= 0 && heightForWidth == width) return preferredHeight;
        heightForWidth = width;
        return preferredHeight = MathF.Ceiling(Measure(new TextRoom(width, wraps, mostLines)).Y);
    }

    public override float MinWidth => wraps || mostLines > 0 || Shrinks ? 0 : PreferredWidth;
    public override float MinHeight(float width) => Shrinks ? smallestSize * TextLines.Height : PreferredHeight(width);

    public override Rect Bounds
    {
        get
        {
            Arrange();
            // Letters reach over their line a little, and their trimming further.
            var reach = size * 0.25f + trim.OutlineWidth + trim.ShadowBlur + trim.ShadowOffset.Length();
            return Area.Union(block.Box.Grown(reach)).Transformed(Transform.ToWorld);
        }
    }

    /// <summary>The id of the link that lies under a point of the world, or null.</summary>
    public string? LinkAt(Vector2 point)
    {
        Arrange();
        var at = Vector2.Transform(point, Transform.ToLocal);
        if (block.Lines.Count == 0 || !block.Box.Contains(at)) return null;
        var line = block.LineAt(at.Y);
        var x = block.StartOf(line).X;
        if (at.X < x) return null;
        var walker = block.Walk(line);
        while (walker.Next < block.Lines[line].End && walker.Move())
        {
            x += walker.Advance;
            if (at.X <= x) return walker.Look.Link;
        }
        return null;
    }

    protected internal override void Draw(DrawList to)
    {
        Arrange();
        if (block.Lines.Count == 0 || VisibleCharacters <= 0) return;
        var toWorld = pixels.Follow(SceneObject, to.View);
        if (!(pixels.Scale * size >= 1)) return;
        if (!mesh.Fits(pixels.Scale)) mesh.Build(block, pixels.Scale, trim);
        mesh.Draw(to, toWorld, VisibleCharacters, trim);
    }

    bool Shrinks => smallestSize > 0 && smallestSize < size;

    /// <summary>Breaks the lines for the present rectangle, unless it has been done.</summary>
    void Arrange()
    {
        var area = Area;
        if (area == arrangedIn) return;
        arrangedIn = area;
        mesh.Drop();
        Read();
        Dress(block, size);
        var room = new TextRoom(area.Width, wraps, mostLines);
        isWhole = Fits(room, area) || Shrinks && Shrink(room, area);
        block.Place(area, align);
    }

    /// <summary>Finds the largest size that fits, to half a unit. Answers whether there is one.</summary>
    bool Shrink(in TextRoom room, in Rect area)
    {
        int low = 0, high = (int)MathF.Ceiling((size - smallestSize) * 2);
        while (high - low > 1)
        {
            var middle = (low + high) / 2;
            Dress(block, smallestSize + middle * 0.5f);
            if (Fits(room, area)) low = middle;
            else high = middle;
        }
        Dress(block, smallestSize + low * 0.5f);
        return Fits(room, area);
    }

    bool Fits(in TextRoom room, in Rect area)
    {
        if (!block.Break(room)) return false;
        var used = block.Size;
        return used.X <= area.Width + 0.5f && used.Y <= area.Height + 0.5f;
    }

    Vector2 Measure(in TextRoom room)
    {
        Read();
        Dress(measured, size);
        measured.Break(room);
        return measured.Size;
    }

    void Dress(TextBlock target, float letterSize)
    {
        target.Text = shown;
        target.Runs = runs;
        target.Form = new TextForm(letterSize, bold);
    }

    void Read()
    {
        if (isRead) return;
        isRead = true;
        (shown, runs) = (text, TextRun.Plain);
        if (markup) shown = Engine.Markup.Read(text, size, out runs);
    }

    void Set<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value)) return;
        field = value;
        isRead = false;
        arrangedIn = null;
        preferredWidth = preferredHeight = -1;
        MarkPreferenceChanged();
    }

    void SetTrim(in TextTrim value)
    {
        if (trim == value) return;
        trim = value;
        mesh.Drop();
    }
}
