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
        foreach (var map in Directory.EnumerateFiles(Path.Combine(target, "MapData"), "Map_*.json").Select(static file => Path.GetFileNameWithoutExtension(file)!).Order(StringComparer.Ordinal))
        {
            if (map.StartsWith("Map_Field_", StringComparison.Ordinal)) continue;
            writer.Add("View_" + map["Map_".Length..], Paint(map, painter), new Vector2(CanvasWidth, CanvasHeight), new Vector2(0.5f));
        }
    }

    static SpriteWriter.Packed Paint(string map, FigurePainter painter)
    {
        Loop.Start();
        SceneObject.Create("Camera", new Camera { Size = UnitsAcross / 2 * Height / Width });
        SceneObject.Create(map, new MapScenery { Map = map });
        var drawing = new DrawList();
        Loop.Draw(drawing);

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
