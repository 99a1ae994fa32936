using System.Globalization;
using System.Xml;
using System.Xml.Linq;
using SkiaSharp;
using Svg.Skia;

namespace Tools.Art;

/// <summary>A vector file with what its root element says about its use.</summary>
/// <remarks>
/// width and height are canvas units. <c>data-pivot="0.5 0"</c>: the point, in fractions from the lower left, that it is placed
/// by (the middle). <c>data-border="12 12 12 12"</c>: left, top, right and bottom that keep their size when stretched.
/// <c>data-scale="1"</c>: pixels for each unit (2). <c>data-repeat="true"</c>: a texture of its own that can be laid in rows.
/// </remarks>
sealed class Drawing
{
    readonly SKSvg svg = new();
    readonly string file;
    readonly XElement root;

    public Drawing(string file)
    {
        this.file = file;
        root = XDocument.Load(file, LoadOptions.SetLineInfo).Root!;
        Name = Path.GetFileNameWithoutExtension(file);
        Size = new Vector2(Length("width"), Length("height"));
        Pivot = Numbers("data-pivot", 2) is [var x, var y] ? new Vector2(x, y) : new Vector2(0.5f, 0.5f);
        Border = Numbers("data-border", 4) is [var left, var top, var right, var bottom] ? new Vector4(left, top, right, bottom) : default;
        Scale = Numbers("data-scale", 1) is [var scale] ? scale : 2;
        Repeats = (string?)root.Attribute("data-repeat") == "true";
        if (svg.Load(file) is null) throw new FormatException($"{file}: not a drawing.");
    }

    public string Name { get; }
    public Vector2 Size { get; }
    public Vector2 Pivot { get; }
    public Vector4 Border { get; }
    public float Scale { get; }
    public bool Repeats { get; }
    public int Width => (int)MathF.Ceiling(Size.X * Scale);
    public int Height => (int)MathF.Ceiling(Size.Y * Scale);

    public SKBitmap Rasterise()
    {
        var bitmap = new SKBitmap(new SKImageInfo(Width, Height, SKColorType.Rgba8888, SKAlphaType.Premul));
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear(SKColors.Transparent);
        canvas.Scale(Width / Size.X, Height / Size.Y);
        canvas.DrawPicture(svg.Picture);
        return bitmap;
    }

    float Length(string attribute) =>
        Numbers(attribute, 1) is [> 0 and var length] ? length : throw new FormatException($"{Where(root)}: the drawing needs a {attribute} in units.");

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
