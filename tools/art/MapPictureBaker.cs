using SkiaSharp;

namespace Tools.Art;

/// <summary>Makes the pictures of battlefields for the screens before a battle: View_Battle_Green shows Map_Battle_Green.</summary>
static class MapPictureBaker
{
    /// <summary>What a battle shows on a wide screen, and its size on the canvas.</summary>
    const float UnitsAcross = 28, CanvasWidth = 1680, CanvasHeight = 960;

    const int Width = 1120, Height = 640;

    /// <param name="target">The baked content, which has the drawings and maps already.</param>
    public static void Bake(string target)
    {
        Assets.Open(target);
        Screen.Resize(Width, Height);
        using var painter = new FigurePainter();
        using var writer = new SpriteWriter(target);
        // Once all maps have been seen, the textures stay as they are, and any thread may paint.
        var maps = Directory.EnumerateFiles(Path.Combine(target, "MapData"), "Map_*.json").Select(static file => Path.GetFileNameWithoutExtension(file)!)
            .Where(static map => !map.StartsWith("Map_Field_", StringComparison.Ordinal)).Order(StringComparer.Ordinal).Select(static map => (Name: map, Drawing: Draw(map))).ToArray();
        foreach (var (name, picture) in maps.AsParallel().AsOrdered().Select(map => (map.Name, Paint(map.Drawing, painter))))
            writer.Add("View_" + name["Map_".Length..], picture, new Vector2(CanvasWidth, CanvasHeight), new Vector2(0.5f));
    }

    static DrawList Draw(string map)
    {
        Loop.Start();
        SceneObject.Create("Camera", new Camera { Size = UnitsAcross / 2 * Height / Width });
        SceneObject.Create(map, new MapScenery { Map = map });
        var drawing = new DrawList();
        Loop.Draw(drawing);
        return drawing;
    }

    static SpriteWriter.Packed Paint(DrawList drawing, FigurePainter painter)
    {
        // Painted at twice the size: the edges of triangles have steps.
        using var large = new SKBitmap(new SKImageInfo(Width * 2, Height * 2, SKColorType.Rgba8888, SKAlphaType.Premul));
        using (var canvas = new SKCanvas(large))
        {
            var scale = large.Width / UnitsAcross;
            canvas.Translate(large.Width / 2f, large.Height / 2f);
            canvas.Scale(scale, -scale);
            painter.Paint(drawing, canvas);
        }
        using var picture = large.Resize(new SKImageInfo(Width, Height, SKColorType.Rgba8888, SKAlphaType.Premul), new SKSamplingOptions(SKFilterMode.Linear));
        return SpriteWriter.Pack(picture);
    }
}
