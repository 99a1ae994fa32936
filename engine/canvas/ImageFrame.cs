namespace Engine;

/// <summary>Draws a sprite whose corners keep their size while the edges and the middle fill the rest.</summary>
static class ImageFrame
{
    /// <summary>A middle that would repeat more often in one direction is stretched instead.</summary>
    const int MostPieces = 200;

    /// <summary>A third of the frame in one direction, from left or bottom. The source is in fractions of the sprite.</summary>
    readonly record struct Band(float At, float Length, float Source, float SourceLength, float PieceLength);

    public static void Draw(in FillCut cut, Sprite sprite, in Rect area, bool repeats)
    {
        Span<Band> columns = stackalloc Band[3];
        Span<Band> rows = stackalloc Band[3];
        Split(columns, area.Width, sprite.Size.X, sprite.Border.X, sprite.Border.Z, repeats);
        Split(rows, area.Height, sprite.Size.Y, sprite.Border.W, sprite.Border.Y, repeats);
        foreach (ref readonly var row in rows)
            foreach (ref readonly var column in columns)
                DrawBand(cut, sprite.Uv, area.Min, column, row);
    }

    static void Split(Span<Band> bands, float length, float source, float before, float after, bool repeats)
    {
        // A frame that is too small for its edges shrinks them.
        var shrink = before + after > length ? length / (before + after) : 1;
        var inner = MathF.Max(0, length - (before + after) * shrink);
        var middle = source - before - after;
        // Between two edges, what doesn't fit is left out: squeezed, it would blur the outline.
        var cuts = before > 0 && after > 0 && inner < middle;
        var piece = cuts || repeats && middle > 0 && inner / middle <= MostPieces ? middle : inner;
        bands[0] = new Band(0, before * shrink, 0, before / source, before * shrink);
        bands[1] = new Band(before * shrink, inner, before / source, middle / source, piece);
        bands[2] = new Band(length - after * shrink, after * shrink, 1 - after / source, after / source, after * shrink);
    }

    static void DrawBand(in FillCut cut, in Rect uv, Vector2 corner, in Band column, in Band row)
    {
        for (var y = 0f; row.Length - y > 0.01f; y += row.PieceLength)
        {
            var height = MathF.Min(row.PieceLength, row.Length - y);
            var v = row.SourceLength * height / row.PieceLength;
            for (var x = 0f; column.Length - x > 0.01f; x += column.PieceLength)
            {
                var width = MathF.Min(column.PieceLength, column.Length - x);
                var u = column.SourceLength * width / column.PieceLength;
                var piece = new Rect(corner + new Vector2(column.At + x, row.At + y), new Vector2(width, height));
                var from = new Rect(uv.Left + column.Source * uv.Width, uv.Top - (row.Source + v) * uv.Height, u * uv.Width, v * uv.Height);
                cut.Draw(piece, from);
            }
        }
    }
}
