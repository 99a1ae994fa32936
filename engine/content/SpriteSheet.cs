using System.Globalization;
using SkiaSharp;

namespace Engine;

/// <summary>All drawings by name. Their texture pages are read when something of them is drawn.</summary>
static class SpriteSheet
{
    static readonly Dictionary<string, Sprite> sprites = [];

    public static IReadOnlyCollection<string> Names => sprites.Keys;

    public static Sprite? Find(string name) => sprites.GetValueOrDefault(name);

    public static void Open(string folder)
    {
        sprites.Clear();
        var list = Path.Combine(folder, "sprites.tsv");
        if (!File.Exists(list)) return;
        Texture? page = null;
        foreach (var line in File.ReadLines(list))
        {
            var cells = line.Split('\t');
            if (cells[0] == "page") page = PageOf(folder, cells);
            else sprites[cells[0]] = SpriteOf(cells, page!);
        }
    }

    static Texture PageOf(string folder, string[] cells)
    {
        var file = Path.Combine(folder, "pages", cells[1] + ".png");
        return new Texture(cells[1], int.Parse(cells[2]), int.Parse(cells[3]), () => Read(file)) { Repeats = cells[4] == "1" };
    }

    static Sprite SpriteOf(string[] cells, Texture page)
    {
        // Most have neither border nor reach, so a line may end before them.
        Span<float> n = stackalloc float[16];
        for (var i = 0; i < cells.Length - 1; i++) n[i] = float.Parse(cells[i + 1], CultureInfo.InvariantCulture);
        return new Sprite(cells[0], page, new Rect(n[0], n[1], n[2], n[3]), new Vector2(n[4], n[5]), new Vector2(n[6], n[7]), new Vector4(n[8], n[9], n[10], n[11]), new Vector4(n[12], n[13], n[14], n[15]));
    }

    static byte[] Read(string file)
    {
        using var codec = SKCodec.Create(file) ?? throw new InvalidDataException($"{file} is no picture.");
        var pixels = GC.AllocateUninitializedArray<byte>(codec.Info.Width * codec.Info.Height * 4);
        unsafe
        {
            fixed (byte* to = pixels)
                codec.GetPixels(new SKImageInfo(codec.Info.Width, codec.Info.Height, SKColorType.Rgba8888, SKAlphaType.Premul), (nint)to);
        }
        return pixels;
    }
}
