/*
 * Turns figures into triangles and paints them onto a Skia canvas. Draw collects the triangles of
 * a figure in a list; Paint goes through such a list command by command, splits each into runs of
 * equal colours and makes one DrawVertices call of each run. The Skia images of textures are kept
 * between calls, under a lock, until Dispose.
 */
using SkiaSharp;

namespace Tools.Art;

/// <summary>Paints what a figure draws into a picture, as the window does.</summary>
sealed class FigurePainter : IDisposable
{
    readonly Dictionary<Texture, (int Version, SKImage Image)> images = [];
    /// <summary>
    /// Shared by the calls of Draw: a list it has returned holds its triangles only until the next
    /// call clears them.
    /// </summary>
    readonly DrawList drawing = new();

    /// <summary>The triangles in world units.</summary>
    public DrawList Draw(Renderer figure)
    {
        drawing.Clear();
        drawing.Brush = new Vertex { Tint = Color.White };
        figure.Draw(drawing);
        drawing.Finish();
        return drawing;
    }

    public void Paint(Renderer figure, SKCanvas canvas) => Paint(Draw(figure), canvas);

    public void Paint(DrawList drawing, SKCanvas canvas)
    {
        foreach (var command in drawing.Commands)
        {
            var indices = drawing.Indices.Slice(command.FirstIndex, command.IndexCount);
            for (var from = 0; from < indices.Length;)
            {
                var brush = drawing.Vertices[indices[from]];
                // The first comparison is of the brush with itself, so a run has at least one
                // triangle. Only the first corner of each triangle is compared. Triangles coloured
                // A, A, B give the runs 0..6 and 6..9.
                var to = from;
                while (to < indices.Length && SameColors(brush, drawing.Vertices[indices[to]])) to += 3;
                Paint(drawing, command.Texture, brush, indices[from..to], canvas);
                from = to;
            }
        }
    }

    public void Dispose()
    {
        foreach (var (_, image) in images.Values) image.Dispose();
    }

    static bool SameColors(in Vertex a, in Vertex b) => a.Tint == b.Tint && a.Dark == b.Dark;

    void Paint(DrawList drawing, Texture texture, in Vertex brush, ReadOnlySpan<int> indices, SKCanvas canvas)
    {
        var positions = new SKPoint[indices.Length];
        var places = new SKPoint[indices.Length];
        for (var i = 0; i < indices.Length; i++)
        {
            ref readonly var corner = ref drawing.Vertices[indices[i]];
            positions[i] = new SKPoint(corner.Position.X, corner.Position.Y);
            // Uv counts in shares of the texture, but the shader wants pixels of the image.
            places[i] = new SKPoint(corner.Uv.X * texture.Width, corner.Uv.Y * texture.Height);
        }
        using var shader = ImageOf(texture).ToShader(SKShaderTileMode.Clamp, SKShaderTileMode.Clamp, new SKSamplingOptions(SKFilterMode.Linear));
        // Each channel becomes dark + texel * (light - dark): a texel of 0.5 between 0.2 and 0.6
        // gives 0.4.
        using var filter = SKColorFilter.CreateColorMatrix(Between(brush.Dark, brush.Tint));
        using var paint = new SKPaint { Shader = shader, ColorFilter = filter };
        canvas.DrawVertices(SKVertexMode.Triangles, positions, places, null, paint);
    }

    /// <summary>Black becomes the dark colour and white the light one.</summary>
    static float[] Between(Color dark, Color light) =>
    [
        light.R - dark.R, 0, 0, 0, dark.R,
        0, light.G - dark.G, 0, 0, dark.G,
        0, 0, light.B - dark.B, 0, dark.B,
        0, 0, 0, light.A, 0,
    ];

    SKImage ImageOf(Texture texture)
    {
        lock (images)
        {
            if (images.TryGetValue(texture, out var known) && known.Version == texture.Version) return known.Image;
            // For a texture not seen before, known is the default and its image null. Otherwise
            // the version has changed, and the old image must go before its entry is replaced.
            known.Image?.Dispose();
            var info = new SKImageInfo(texture.Width, texture.Height, SKColorType.Rgba8888, SKAlphaType.Premul);
            var image = SKImage.FromPixelCopy(info, texture.Pixels);
            images[texture] = (texture.Version, image);
            return image;
        }
    }
}
