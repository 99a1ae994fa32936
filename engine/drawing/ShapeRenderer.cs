namespace Engine;

/// <summary>A box with round corners, down to a circle, with or without an outline: for shadows, gauges and signs.</summary>
public sealed class ShapeRenderer : Renderer
{
    /// <summary>In own units; on a canvas the rectangle of the object unless set.</summary>
    public Vector2? Size { get; set; }

    /// <summary>Radius of the corners. Unless set they are as round as the size allows.</summary>
    public float Corner { get; set; } = float.PositiveInfinity;

    /// <summary>Clear leaves a ring.</summary>
    public Color Fill { get; set; } = Color.White;

    public Color Outline { get; set; } = Color.Black;

    /// <summary>The outline lies inside the size.</summary>
    public float OutlineWidth { get; set; }

    /// <summary>How wide the edge fades out, half of it beyond the size.</summary>
    public float Softness { get; set; }

    Rect Area
    {
        get
        {
            if (Size is { } size) return new Rect(-size / 2, size);
            return SceneObject.RectTransform?.Rect ?? new Rect(-0.5f, -0.5f, 1, 1);
        }
    }

    public override Rect Bounds => Area.Grown(Softness / 2).Transformed(Transform.ToWorld);

    protected internal override void Draw(DrawList to)
    {
        var m = Transform.ToWorld;
        var pixel = to.PixelSize / MathF.Sqrt(MathF.Abs(m.GetDeterminant()));
        if (!float.IsFinite(pixel)) return;
        var area = Area;
        var radius = MathF.Min(Corner, MathF.Min(area.Width, area.Height) / 2);
        var contour = new Contour(area, radius, StepsFor(radius / pixel));
        var edge = MathF.Max(Softness, pixel) / 2;

        if (OutlineWidth <= 0)
        {
            Paint(to, contour, Fill, from: edge, fades: edge * 2);
            return;
        }
        edge = MathF.Min(edge, OutlineWidth / 2);
        // The outline fades in over the fill, so that no gap shows between them.
        if (Fill.A > 0) Paint(to, contour, Fill, from: OutlineWidth - edge, fades: 0);
        Ring(to, contour, Outline, OutlineWidth + edge, OutlineWidth - edge, 0, 1);
        Ring(to, contour, Outline, OutlineWidth - edge, edge, 1, 1);
        Ring(to, contour, Outline, edge, -edge, 1, 0);
    }

    void Paint(DrawList to, in Contour contour, Color color, float from, float fades)
    {
        var count = contour.Count;
        to.Add(Texture.White, count, (count - 2) * 3, out var v, out var i, out var first);
        Write(to, contour, v, from, color, 1);
        for (var at = 0; at < count - 2; at++)
        {
            i[at * 3] = first;
            i[at * 3 + 1] = first + at + 1;
            i[at * 3 + 2] = first + at + 2;
        }
        if (fades > 0) Ring(to, contour, color, from, from - fades, 1, 0);
    }

    void Ring(DrawList to, in Contour contour, Color color, float innerInset, float outerInset, float innerAlpha, float outerAlpha)
    {
        var count = contour.Count;
        to.Add(Texture.White, count * 2, count * 6, out var v, out var i, out var first);
        Write(to, contour, v[..count], innerInset, color, innerAlpha);
        Write(to, contour, v[count..], outerInset, color, outerAlpha);
        for (var at = 0; at < count; at++)
        {
            var next = (at + 1) % count;
            var six = i.Slice(at * 6, 6);
            six[0] = first + at;
            six[1] = first + count + at;
            six[2] = first + count + next;
            six[3] = first + at;
            six[4] = first + count + next;
            six[5] = first + next;
        }
    }

    void Write(DrawList to, in Contour contour, Span<Vertex> room, float inset, Color color, float alpha)
    {
        var corner = to.Brush;
        Color tint = corner.Tint;
        corner.Tint = (tint * color).WithAlpha(tint.A * color.A * alpha);
        room.Fill(corner);
        contour.Write(room, inset, Transform.ToWorld);
    }

    /// <summary>Parts of a quarter circle that look round at so many pixels.</summary>
    static int StepsFor(float pixels) =>
        pixels < 0.5f ? 0 : Math.Clamp((int)MathF.Ceiling(MathF.PI / 4 / MathF.Acos(1 - 0.2f / MathF.Max(pixels, 0.5f))), 1, 32);

    /// <summary>The way around the shape, at any distance inside its edge with the same number of points.</summary>
    readonly record struct Contour(Rect Area, float Radius, int Steps)
    {
        public int Count => (Steps + 1) * 4;

        public void Write(Span<Vertex> room, float inset, in Matrix3x2 toWorld)
        {
            var half = Vector2.Max(Vector2.Zero, Area.Size / 2 - new Vector2(inset));
            var radius = Math.Clamp(Radius - inset, 0, MathF.Min(half.X, half.Y));
            for (var quarter = 0; quarter < 4; quarter++)
            {
                var side = new Vector2(quarter is 0 or 3 ? 1 : -1, quarter < 2 ? 1 : -1);
                var middle = Area.Center + side * (half - new Vector2(radius));
                for (var step = 0; step <= Steps; step++)
                {
                    var (sin, cos) = MathF.SinCos((quarter + (Steps == 0 ? 0.5f : (float)step / Steps)) * MathF.PI / 2);
                    room[quarter * (Steps + 1) + step].Position = Vector2.Transform(middle + new Vector2(cos, sin) * radius, toWorld);
                }
            }
        }
    }
}
