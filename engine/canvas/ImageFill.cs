namespace Engine;

/// <summary>How an image is uncovered as its amount grows.</summary>
public enum ImageFill { All, FromLeft, FromRight, FromBottom, FromTop, Radial }

/// <summary>Draws the pieces of an image, cut to the part that its fill shows.</summary>
readonly ref struct FillCut(DrawList to, Texture texture, Matrix3x2 toWorld)
{
    /// <summary>What is seen of the area by a straight fill.</summary>
    public required Rect Window { get; init; }

    /// <summary>Where the pie of a radial fill has its tip, and its edges in degrees clockwise from the top.</summary>
    public Vector2 Center { get; init; }
    public float From { get; init; }
    public float Sweep { get; init; }

    public void Draw(in Rect piece, in Rect uv)
    {
        var seen = piece.Intersect(Window);
        if (seen.Width <= 0 || seen.Height <= 0) return;
        var part = seen == piece ? uv : Part(piece, uv, seen);
        if (Sweep <= 0)
        {
            to.Quad(texture, toWorld, seen, part);
            return;
        }
        // Only pies of half a turn or less are convex.
        DrawPie(seen, part, From, MathF.Min(Sweep, 180));
        if (Sweep > 180) DrawPie(seen, part, From + 180, Sweep - 180);
    }

    void DrawPie(in Rect piece, in Rect uv, float from, float sweep)
    {
        Span<Vector2> corners = [piece.Min, new(piece.Right, piece.Bottom), piece.Max, new(piece.Left, piece.Top), default, default];
        Span<Vector2> spare = stackalloc Vector2[6];
        var count = Cut(corners[..4], spare, -Normal(from));
        count = Cut(spare[..count], corners, Normal(from + sweep));
        if (count < 3) return;

        to.Add(texture, count, (count - 2) * 3, out var vertices, out var indices, out var first);
        vertices.Fill(to.Brush);
        for (var i = 0; i < count; i++)
        {
            vertices[i].Position = Vector2.Transform(corners[i], toWorld);
            var at = (corners[i] - piece.Min) / piece.Size;
            vertices[i].Uv = new Vector2(uv.Left + at.X * uv.Width, uv.Top - at.Y * uv.Height);
        }
        for (var i = 0; i < count - 2; i++)
        {
            indices[i * 3] = first;
            indices[i * 3 + 1] = first + i + 1;
            indices[i * 3 + 2] = first + i + 2;
        }
    }

    /// <summary>Keeps what lies on the side of the center that the normal points to.</summary>
    int Cut(ReadOnlySpan<Vector2> corners, Span<Vector2> kept, Vector2 normal)
    {
        var count = 0;
        for (var i = 0; i < corners.Length; i++)
        {
            var a = corners[i];
            var b = corners[(i + 1) % corners.Length];
            var heightA = Vector2.Dot(a - Center, normal);
            var heightB = Vector2.Dot(b - Center, normal);
            if (heightA >= 0) kept[count++] = a;
            if (heightA >= 0 != heightB >= 0) kept[count++] = Vector2.Lerp(a, b, heightA / (heightA - heightB));
        }
        return count;
    }

    /// <summary>Points to the side that lies before the direction, seen clockwise.</summary>
    static Vector2 Normal(float degrees)
    {
        var (sin, cos) = MathF.SinCos(degrees * Angles.ToRadians);
        return new Vector2(-cos, sin);
    }

    static Rect Part(in Rect piece, in Rect uv, in Rect seen)
    {
        var scale = uv.Size / piece.Size;
        return new Rect(uv.Left + (seen.Left - piece.Left) * scale.X, uv.Bottom + (piece.Top - seen.Top) * scale.Y, seen.Width * scale.X, seen.Height * scale.Y);
    }
}
