/// <summary>The area in which a field is above one half, as triangles with a smooth edge.</summary>
public sealed class MapShape
{
    /// <summary>A point where the area ends, and the way out of it.</summary>
    readonly record struct EdgePoint(Vector2 At, Vector2 Out);

    readonly record struct Edge(EdgePoint From, EdgePoint To);

    readonly record struct Piece(int First, int Count);

    readonly Vector2 origin;
    readonly List<Vector2> points = [];
    readonly List<Piece> pieces = [];
    readonly List<Edge> edges = [];
    /// <summary>For each row of squares where its pieces and edges begin.</summary>
    readonly List<(int Piece, int Edge)> rows = [];

    /// <param name="origin">Where the point 0, 0 of the field lies.</param>
    public MapShape(MapField field, Vector2 origin, Color color)
    {
        (this.origin, Color) = (origin, color);
        for (var row = 0; row < field.Rows - 1; row++)
        {
            rows.Add((pieces.Count, edges.Count));
            for (var column = 0; column < field.Columns - 1; column++)
                if (field.IsFull(column, row)) column = AddRun(field, column, row);
                else AddSquare(field, column, row);
        }
        rows.Add((pieces.Count, edges.Count));
    }

    public Color Color { get; }

    /// <param name="view">What is seen, in the same units as the map.</param>
    /// <param name="pixel">The size of a pixel in these units: the edge fades over one.</param>
    public void Draw(DrawList to, in Matrix3x2 toWorld, in Rect view, float pixel)
    {
        var corner = to.Brush;
        Color tint = corner.Tint;
        corner.Tint = tint * Color;
        var faded = corner;
        faded.Tint = (tint * Color).WithAlpha(0);

        var first = Math.Clamp((int)MathF.Floor((view.Bottom - origin.Y) * MapField.Fineness), 0, rows.Count - 1);
        var last = Math.Clamp((int)MathF.Ceiling((view.Top - origin.Y) * MapField.Fineness), 0, rows.Count - 1);
        for (var i = rows[first].Piece; i < rows[last].Piece; i++)
        {
            // The first two points of a piece are its lower corners, or closer together than these.
            var (left, right) = (points[pieces[i].First].X, points[pieces[i].First + 1].X);
            if (Math.Max(left, right) > view.Left - 1 && Math.Min(left, right) < view.Right + 1) Draw(pieces[i], to, toWorld, corner);
        }
        for (var i = rows[first].Edge; i < rows[last].Edge; i++)
        {
            var (from, end) = edges[i];
            if (from.At.X < view.Left - 1 || from.At.X > view.Right + 1) continue;
            to.Add(Texture.White, 4, 6, out var v, out var index, out var start);
            v[0] = corner;
            v[1] = corner;
            v[2] = faded;
            v[3] = faded;
            v[0].Position = Vector2.Transform(from.At, toWorld);
            v[1].Position = Vector2.Transform(end.At, toWorld);
            v[2].Position = Vector2.Transform(end.At + end.Out * pixel, toWorld);
            v[3].Position = Vector2.Transform(from.At + from.Out * pixel, toWorld);
            Fan(index, start, 4);
        }
    }

    void Draw(in Piece piece, DrawList to, in Matrix3x2 toWorld, in Vertex corner)
    {
        to.Add(Texture.White, piece.Count, (piece.Count - 2) * 3, out var v, out var index, out var start);
        v.Fill(corner);
        for (var i = 0; i < piece.Count; i++) v[i].Position = Vector2.Transform(points[piece.First + i], toWorld);
        Fan(index, start, piece.Count);
    }

    static void Fan(Span<int> index, int start, int count)
    {
        for (var i = 0; i < count - 2; i++) (index[i * 3], index[i * 3 + 1], index[i * 3 + 2]) = (start, start + i + 1, start + i + 2);
    }

    /// <summary>Squares side by side that lie inside make one piece. Answers the last of them.</summary>
    int AddRun(MapField field, int column, int row)
    {
        var end = column;
        while (end + 1 < field.Columns - 1 && field.IsFull(end + 1, row)) end++;
        pieces.Add(new Piece(points.Count, 4));
        points.AddRange([At(column, row), At(end + 1, row), At(end + 1, row + 1), At(column, row + 1)]);
        return end;
    }

    /// <summary>The part of a square that lies inside: once around its corners, with a point wherever the area begins or ends.</summary>
    void AddSquare(MapField field, int column, int row)
    {
        ReadOnlySpan<(int X, int Y)> corners = [(column, row), (column + 1, row), (column + 1, row + 1), (column, row + 1)];
        var first = points.Count;
        EdgePoint? leaves = null, enters = null;
        for (var i = 0; i < 4; i++)
        {
            var (here, next) = (corners[i], corners[(i + 1) % 4]);
            var (a, b) = (field[here.X, here.Y] - 0.5f, field[next.X, next.Y] - 0.5f);
            if (a > 0) points.Add(At(here.X, here.Y));
            if (a > 0 == b > 0) continue;
            var crossing = Crossing(here, next, a / (a - b), field);
            points.Add(crossing.At);
            if (a > 0) leaves = crossing;
            else if (leaves is { } from)
            {
                edges.Add(new Edge(from, crossing));
                leaves = null;
            }
            else enters = crossing;
        }
        // The way around began outside: its first point closes the last gap.
        if (leaves is { } left && enters is { } back) edges.Add(new Edge(left, back));
        if (points.Count > first) pieces.Add(new Piece(first, points.Count - first));
    }

    EdgePoint Crossing((int X, int Y) from, (int X, int Y) to, float t, MapField field)
    {
        var slope = Vector2.Lerp(field.SlopeAt(from.X, from.Y), field.SlopeAt(to.X, to.Y), t);
        return new EdgePoint(Vector2.Lerp(At(from.X, from.Y), At(to.X, to.Y), t), -slope.Normalized());
    }

    Vector2 At(int column, int row) => origin + new Vector2(column, row) / MapField.Fineness;
}
