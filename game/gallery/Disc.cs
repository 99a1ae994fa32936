/*
 * Draws a filled circle as a fan of triangles, placed by the object's world transform. Draw first
 * lays down a darkened disc of the full radius, then a smaller one in the plain tint over it, so
 * the rim is the part left uncovered.
 */
namespace Gallery;

/// <summary>A round spot of plain colour with a dark rim, for pages that need a figure and no drawing.</summary>
public sealed class Disc : Renderer
{
    const int Corners = 32;

    public float Radius { get; init; } = 0.5f;
    public float Rim { get; init; } = 0.05f;

    public override Rect Bounds => new Rect(-Radius, -Radius, Radius * 2, Radius * 2).Transformed(Transform.ToWorld);

    protected override void Draw(DrawList to)
    {
        var inner = to.Brush;
        if (Rim > 0)
        {
            to.Brush.Tint = (Color)inner.Tint * new Color(0.45f, 0.35f, 0.4f);
            Fan(to, Radius);
        }
        // The plain brush comes back before the second fan, which would otherwise be dark as well.
        to.Brush = inner;
        Fan(to, Radius - Rim);
    }

    void Fan(DrawList to, float radius)
    {
        // Each triangle shares corner 0, so 32 corners need 30 triangles and 90 indices.
        to.Add(Texture.White, Corners, (Corners - 2) * 3, out var vertices, out var indices, out var first);
        var toWorld = Transform.ToWorld;
        for (var i = 0; i < Corners; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / Corners);
            vertices[i] = to.Brush;
            vertices[i].Position = Vector2.Transform(new Vector2(cos, sin) * radius, toWorld);
        }
        for (var i = 0; i < Corners - 2; i++)
        {
            indices[i * 3] = first;
            indices[i * 3 + 1] = first + i + 1;
            indices[i * 3 + 2] = first + i + 2;
        }
    }
}
