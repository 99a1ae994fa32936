namespace Engine;

/// <summary>A drawing that bends smoothly over a chain of bones, as a tail does: a net of points that each follow two of them.</summary>
sealed class SkeletonBend
{
    readonly record struct Knot(Vector2 At, Vector2 Share, int Bone, int Other, float Weight);

    readonly Knot[] knots;
    readonly int[] corners;

    public SkeletonBend(in Rect area, SkeletonBone[] chain)
    {
        // Two cells for each bone look round.
        var cell = Math.Max(1, Length(chain) / (chain.Length * 2));
        var columns = Math.Clamp((int)MathF.Ceiling(area.Width / cell), 1, 12);
        var rows = Math.Clamp((int)MathF.Ceiling(area.Height / cell), 1, 12);
        knots = new Knot[(columns + 1) * (rows + 1)];
        for (var i = 0; i < knots.Length; i++)
        {
            var share = new Vector2(i % (columns + 1) / (float)columns, i / (columns + 1) / (float)rows);
            knots[i] = Hang(area.Min + area.Size * share, share, chain);
        }
        corners = Cells(columns, rows);
    }

    public void Draw(DrawList to, Sprite sprite, Matrix3x2[] moves, in Matrix3x2 toWorld)
    {
        to.Add(sprite.Texture, knots.Length, corners.Length, out var vertices, out var indices, out var first);
        vertices.Fill(to.Brush);
        var uv = sprite.Uv;
        for (var i = 0; i < knots.Length; i++)
        {
            ref readonly var knot = ref knots[i];
            var at = Vector2.Lerp(Vector2.Transform(knot.At, moves[knot.Bone]), Vector2.Transform(knot.At, moves[knot.Other]), knot.Weight);
            vertices[i].Position = Vector2.Transform(at, toWorld);
            vertices[i].Uv = new Vector2(uv.Left + uv.Width * knot.Share.X, uv.Top - uv.Height * knot.Share.Y);
        }
        for (var i = 0; i < corners.Length; i++) indices[i] = first + corners[i];
    }

    static float Length(SkeletonBone[] chain)
    {
        var length = 0f;
        for (var i = 1; i < chain.Length; i++) length += (chain[i].At - chain[i - 1].At).Length();
        return length;
    }

    /// <summary>In the middle between two joints a point follows the first bone alone; at the next joint it is shared by both.</summary>
    static Knot Hang(Vector2 at, Vector2 share, SkeletonBone[] chain)
    {
        var place = Math.Clamp(Along(at, chain) - 0.5f, 0, chain.Length - 1);
        var bone = (int)place;
        return new Knot(at, share, chain[bone].Index, chain[Math.Min(bone + 1, chain.Length - 1)].Index, place - bone);
    }

    /// <summary>How many joints along the chain a point is. All stretches have a say, the nearest by far the most, so that nothing tears inside a bend.</summary>
    static float Along(Vector2 at, SkeletonBone[] chain)
    {
        float along = 0, all = 0;
        for (var i = 0; i < chain.Length - 1; i++)
        {
            var way = chain[i + 1].At - chain[i].At;
            // The last stretch goes on behind the last joint.
            var t = Math.Clamp(Vector2.Dot(at - chain[i].At, way) / Math.Max(way.LengthSquared(), 1e-6f), 0, i == chain.Length - 2 ? 2 : 1);
            var say = 1 / MathF.Pow((chain[i].At + way * t - at).LengthSquared() + 1, 2);
            along += (i + t) * say;
            all += say;
        }
        return all > 0 ? along / all : 0;
    }

    static int[] Cells(int columns, int rows)
    {
        var corners = new List<int>();
        for (var row = 0; row < rows; row++)
            for (var column = 0; column < columns; column++)
            {
                var a = row * (columns + 1) + column;
                var b = a + columns + 1;
                corners.AddRange([a, a + 1, b + 1, a, b + 1, b]);
            }
        return [.. corners];
    }
}
