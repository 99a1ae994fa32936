using System.Globalization;
using System.Xml;
using System.Xml.Linq;
using SkiaSharp;
using Svg.Skia;

namespace Tools.Art;

/// <summary>A picture of a vector file with what the file's root element says about its use.</summary>
/// <remarks>
/// width and height are canvas units. <c>data-pivot="0.5 0"</c>: the point, in fractions from the lower left, that it is placed
/// by (the middle). <c>data-border="12 12 12 12"</c>: left, top, right and bottom that keep their size when stretched.
/// <c>data-reach="12 8 12 16"</c>: how far it reaches beyond the rectangle of a widget, as shadows and glows do.
/// <c>data-scale="1"</c>: pixels for each unit (2). <c>data-repeat="true"</c>: a texture of its own that can be laid in rows.
/// <c>data-parts="true"</c>: each named group is a picture of its own, File_Group, cut to its size and placed by the point 0, 0
/// of the file, so that all of them at one place show the whole. Hidden groups count too: they are other looks of a part.
/// <c>data-frame="65"</c>: parts that are shown beside each other, each in the middle of a square of so many units, so that their
/// outlines are equally thick.
/// </remarks>
sealed class Drawing
{
    /// <summary>Clear pixels around a part, so that its outline ends softly also in smaller sizes.</summary>
    const int Rim = 4;
    /// <summary>So many pixels beyond the edge of its file a part may reach.</summary>
    const int Beyond = 40;

    readonly SKSvg svg = new();
    readonly string file;
    readonly XElement root;
    SKRectI area;

    Drawing(string file, XElement root)
    {
        this.file = file;
        this.root = root;
        Name = Path.GetFileNameWithoutExtension(file);
        Size = new Vector2(Length("width"), Length("height"));
        Pivot = Numbers("data-pivot", 2) is [var x, var y] ? new Vector2(x, y) : new Vector2(0.5f, 0.5f);
        Border = Edges("data-border");
        Reach = Edges("data-reach");
        Scale = Numbers("data-scale", 1) is [var scale] ? scale : 2;
        Repeats = (string?)root.Attribute("data-repeat") == "true";
        area = new SKRectI(0, 0, (int)MathF.Ceiling(Size.X * Scale), (int)MathF.Ceiling(Size.Y * Scale));
    }

    Drawing(string file, XElement root, XElement part) : this(file, root)
    {
        Name += "_" + (string?)part.Attribute("id");
        var alone = new XElement(root);
        alone.Elements().Where(IsPart).Remove();
        alone.Add(new XElement(part));
        alone.Elements().Last().Attribute("display")?.Remove();
        if (Numbers("viewBox", 4) is not [var left, var top, var width, var height]) throw new FormatException($"{Where(root)}: a drawing in parts needs a viewBox.");

        // Hair and ears may reach over the edge of the file.
        var pixels = area.Width / width;
        var beyond = Beyond / pixels;
        (left, top) = (left - beyond, top - beyond);
        Size += new Vector2(2 * Beyond / Scale);
        alone.SetAttributeValue("viewBox", FormattableString.Invariant($"{left} {top} {width + beyond * 2} {height + beyond * 2}"));
        alone.SetAttributeValue("width", Size.X);
        alone.SetAttributeValue("height", Size.Y);
        Load(alone);
        area.Right += Beyond * 2;
        area.Bottom += Beyond * 2;
        area = Visible();
        if (area.IsEmpty) throw new FormatException($"{Where(part)}: the part {Name} shows nothing.");
        area.Inflate(Rim, Rim);
        if (Numbers("data-frame", 1) is [var frame]) Widen((int)(frame * Scale), part);
        Pivot = new Vector2((-left * pixels - area.Left) / area.Width, 1 - (-top * pixels - area.Top) / area.Height);
        Size = new Vector2(area.Width, area.Height) / Scale;
    }

    public static List<Drawing> Read(string file)
    {
        var root = XDocument.Load(file, LoadOptions.SetLineInfo).Root!;
        if ((string?)root.Attribute("data-parts") == "true") return [.. root.Elements().Where(IsPart).Select(part => new Drawing(file, root, part))];
        var whole = new Drawing(file, root);
        whole.Load(root);
        return [whole];
    }

    public string Name { get; }
    public Vector2 Size { get; }
    public Vector2 Pivot { get; }
    public Vector4 Border { get; }
    public Vector4 Reach { get; }
    public float Scale { get; }
    public bool Repeats { get; }
    public int Width => area.Width;
    public int Height => area.Height;

    public SKBitmap Rasterise()
    {
        var bitmap = new SKBitmap(new SKImageInfo(Width, Height, SKColorType.Rgba8888, SKAlphaType.Premul));
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear(SKColors.Transparent);
        canvas.Translate(-area.Left, -area.Top);
        canvas.Scale(Width / Size.X, Height / Size.Y);
        canvas.DrawPicture(svg.Picture);
        return bitmap;
    }

    static bool IsPart(XElement element) => element.Name.LocalName == "g" && element.Attribute("id") is not null;

    void Load(XElement drawing)
    {
        if (svg.FromSvg(drawing.ToString()) is null) throw new FormatException($"{file}: not a drawing.");
    }

    /// <summary>What is left of the whole when its clear edges are cut off.</summary>
    SKRectI Visible()
    {
        using var bitmap = Rasterise();
        var pixels = bitmap.GetPixelSpan();
        int left = int.MaxValue, top = int.MaxValue, right = 0, bottom = 0;
        for (var i = 3; i < pixels.Length; i += 4)
        {
            if (pixels[i] == 0) continue;
            int x = i / 4 % bitmap.Width, y = i / 4 / bitmap.Width;
            left = Math.Min(left, x);
            top = Math.Min(top, y);
            right = Math.Max(right, x + 1);
            bottom = Math.Max(bottom, y + 1);
        }
        return right == 0 ? SKRectI.Empty : new SKRectI(left, top, right, bottom);
    }

    void Widen(int frame, XElement part)
    {
        if (area.Width > frame || area.Height > frame)
            throw new FormatException($"{Where(part)}: the part {Name} needs {Math.Max(area.Width, area.Height) / Scale} units and its frame has {frame / Scale}.");
        area = SKRectI.Create(area.Left - (frame - area.Width) / 2, area.Top - (frame - area.Height) / 2, frame, frame);
    }

    float Length(string attribute) =>
        Numbers(attribute, 1) is [> 0 and var length] ? length : throw new FormatException($"{Where(root)}: the drawing needs a {attribute} in units.");

    Vector4 Edges(string attribute) =>
        Numbers(attribute, 4) is [var left, var top, var right, var bottom] ? new Vector4(left, top, right, bottom) : default;

    float[]? Numbers(string attribute, int count)
    {
        if (root.Attribute(attribute) is not { } found) return null;
        var parts = found.Value.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        var numbers = new float[parts.Length];
        for (var i = 0; i < parts.Length; i++)
            if (!float.TryParse(parts[i], NumberStyles.Float, CultureInfo.InvariantCulture, out numbers[i])) numbers = [];
        return numbers.Length == count ? numbers : throw new FormatException($"{Where(found)}: {attribute} takes {count} numbers, not \"{found.Value}\".");
    }

    string Where(IXmlLineInfo at) => $"{file}({at.LineNumber})";
}
