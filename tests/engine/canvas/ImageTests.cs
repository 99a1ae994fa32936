/*
 * Draws a single image into a DrawList and checks the triangles themselves: their total area,
 * their bounds and the texture position at chosen points. Drawn builds a fresh canvas in the world
 * around the image, runs a frame and returns the picture. AreaOf and UvAt then read the index list
 * three entries at a time. The canvas and the image are centred on the origin, so expected
 * positions run from minus half to plus half of the image's size.
 */
namespace Tests;

public class ImageTests : WorldTests
{
    static readonly Texture texture = new("test", 40, 40, new byte[40 * 40 * 4]);
    /// <summary>
    /// The border takes 10 of the 40 pixels on each side, leaving a middle of 20 by 20.
    /// </summary>
    static readonly Sprite framed = new("framed", texture, new Rect(0, 0, 40, 40), new Vector2(40, 40), new Vector2(0.5f, 0.5f), new Vector4(10, 10, 10, 10));
    static readonly Sprite plain = framed with { Border = default };

    static DrawList Drawn(Image image, float width = 100, float height = 100)
    {
        new SceneObject("Canvas", Place.Center(1280, 720)) { new Canvas { InWorld = true }, new SceneObject("Image", Place.Center(width, height)) { image } }.Place();
        var picture = new DrawList();
        Loop.RunFrame();
        Loop.Draw(picture);
        return picture;
    }

    /// <summary>
    /// Half the cross product of two edges is a triangle's area, and Abs makes the winding
    /// irrelevant. Overlapping triangles count twice, so a matching sum also speaks against
    /// overlaps.
    /// </summary>
    static float AreaOf(DrawList picture)
    {
        var area = 0f;
        for (var i = 0; i < picture.Indices.Length; i += 3)
        {
            var a = picture.Vertices[picture.Indices[i]].Position;
            var b = picture.Vertices[picture.Indices[i + 1]].Position - a;
            var c = picture.Vertices[picture.Indices[i + 2]].Position - a;
            area += MathF.Abs(b.X * c.Y - b.Y * c.X) / 2;
        }
        return area;
    }

    [Theory]
    [InlineData(ImageFill.FromLeft, 0.25f, -50, -50, 25, 100)]
    [InlineData(ImageFill.FromRight, 0.25f, 25, -50, 25, 100)]
    [InlineData(ImageFill.FromTop, 0.5f, -50, 0, 100, 50)]
    [InlineData(ImageFill.Radial, 0.25f, 0, 0, 50, 50)]
    [InlineData(ImageFill.Radial, 0.75f, -50, -50, 100, 100)]
    public void AFillShowsItsPart(ImageFill fill, float amount, float x, float y, float width, float height)
    {
        // A quarter of the 100 by 100 image has area 2500 whichever way it fills. Area alone can't
        // tell the sides apart, hence the bounds: a radial quarter lies in the upper right, while
        // three quarters already touch all four edges.
        var picture = Drawn(new Image { Sprite = framed, Fill = fill, FillAmount = amount });
        Assert.Equal(10000 * amount, AreaOf(picture), 1f);
        var min = new Vector2(float.MaxValue);
        var max = new Vector2(float.MinValue);
        foreach (var vertex in picture.Vertices)
        {
            min = Vector2.Min(min, vertex.Position);
            max = Vector2.Max(max, vertex.Position);
        }
        Assert.True((min - new Vector2(x, y)).Length() < 0.01f, $"{min}");
        Assert.True((max - min - new Vector2(width, height)).Length() < 0.01f, $"{max - min}");
    }

    /// <summary>A plain image is a box of colour; an icon that isn't filled yet must not be one.</summary>
    [Theory]
    [InlineData(false, 10000)]
    [InlineData(true, 0)]
    public void AnIconWithoutAPictureIsNotSeen(bool keepsShape, float area) => Assert.Equal(area, AreaOf(Drawn(new Image { KeepsShape = keepsShape })), 1f);

    /// <summary>Each point of the picture shows the pixel that belongs there, whether stretched, squeezed, framed or repeated, also where it is cut.</summary>
    [Theory]
    [InlineData(100, false, false, -45, 45, 2, 2)]
    [InlineData(100, true, false, -45, 45, 5, 5)]
    [InlineData(100, true, false, 0, 0, 20, 20)]
    [InlineData(100, true, true, -30, 10, 20, 20)]
    [InlineData(100, true, true, -49, -49, 1, 39)]
    [InlineData(24, true, false, 1.5f, 7, 13.5f, 5)]
    [InlineData(24, false, false, 6, 6, 30, 10)]
    public void ShowsTheRightPixel(float size, bool frame, bool repeats, float x, float y, float pixelX, float pixelY)
    {
        // Point (-45, 45) lies 5 from the left and top: stretched that is 5 / 100 * 40 = pixel 2,
        // but in a frame the corner keeps its size and shows pixel 5. With repeats, (-30, 10) lies
        // 20 across and 40 down, and 10 + (40 - 10) % 20 gives pixel 20.
        var picture = Drawn(new Image { Sprite = frame ? framed : plain, Repeats = repeats, Fill = ImageFill.Radial, FillAmount = 0.95f, FillStart = 180 }, size, size);
        var uv = UvAt(picture, new Vector2(x, y)) * 40;
        Assert.True((uv - new Vector2(pixelX, pixelY)).Length() < 0.05f, $"{uv}");
    }

    /// <summary>
    /// Returns the texture position at a point by blending the corners of the first triangle that
    /// holds it. Where nothing was drawn it gives NaN, which fails the caller's comparison.
    /// </summary>
    static Vector2 UvAt(DrawList picture, Vector2 point)
    {
        for (var i = 0; i < picture.Indices.Length; i += 3)
        {
            var a = picture.Vertices[picture.Indices[i]];
            var b = picture.Vertices[picture.Indices[i + 1]];
            var c = picture.Vertices[picture.Indices[i + 2]];
            // The matrix takes (1, 0) to b and (0, 1) to c, so its inverse turns the point into
            // weights for those corners. Triangles without area have no inverse and are skipped.
            if (!Matrix3x2.Invert(new Matrix3x2(b.Position.X - a.Position.X, b.Position.Y - a.Position.Y, c.Position.X - a.Position.X, c.Position.Y - a.Position.Y, a.Position.X, a.Position.Y), out var m)) continue;
            var at = Vector2.Transform(point, m);
            if (at.X >= -1e-4f && at.Y >= -1e-4f && at.X + at.Y <= 1.0001f) return a.Uv + (b.Uv - a.Uv) * at.X + (c.Uv - a.Uv) * at.Y;
        }
        return new Vector2(float.NaN);
    }

    [Fact]
    public void AFrameSmallerThanItsEdgesStaysInside()
    {
        // Both side borders need 20 but have only 12, so edges drawn at full size would cover more
        // than 12 * 100.
        var picture = Drawn(new Image { Sprite = framed }, 12, 100);
        Assert.Equal(1200, AreaOf(picture), 1f);
    }

    /// <summary>A shadow lies around the rectangle: it neither shrinks the body nor takes taps.</summary>
    [Fact]
    public void WhatReachesBeyondIsDrawnAround()
    {
        // The reach adds 2 + 6 to the width and 4 + 8 to the height. Bounds grow with it, while
        // the point at -55 lies below the body's edge at -50 and isn't covered. The least width of
        // 12 equals the side borders, 20, less the 8 that reach out.
        var image = new Image { Sprite = framed with { Reach = new Vector4(2, 4, 6, 8) } };
        Assert.Equal(108 * 112, AreaOf(Drawn(image)), 1f);
        Assert.Equal((-52, -58), (image.Bounds.Left, image.Bounds.Bottom));
        Assert.False(image.Covers(new Vector2(0, -55)));
        Assert.Equal(12, image.MinWidth);
    }
}
