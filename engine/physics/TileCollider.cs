/*
 * Answers overlap, push-out and ray questions for a whole grid as one collider. Measure turns the
 * transform, offset and cell size into an outer box and the fields toCells, firstCell, right and
 * up, so it must have run since the latest change before the queries are right. Overlaps and
 * Blocks let CellsNear pick a range of cells and test each solid one as a Shape, while Enter walks
 * from cell to cell along its line.
 */
namespace Engine;

/// <summary>The walls of a map: a grid of square cells about its offset, some of them solid.</summary>
public sealed class TileCollider : Collider
{
    /// <summary>
    /// Row by row from the bottom: in a grid 4 wide, cell (1, 2) is entry 2 * 4 + 1 = 9.
    /// </summary>
    readonly bool[] solid;
    float cellSize = 1;

    // As of the latest measure: from the world to cells, and back to the middle of a cell.
    Matrix3x2 toCells;
    Vector2 firstCell, right, up;

    public TileCollider(int width, int height)
    {
        Width = width;
        Height = height;
        solid = new bool[width * height];
        IsSolid = true;
    }

    /// <summary>Written as it is seen, from the top down: each # is solid.</summary>
    public static TileCollider Of(params ReadOnlySpan<string> rows)
    {
        var width = 0;
        foreach (var row in rows) width = Math.Max(width, row.Length);
        var tiles = new TileCollider(width, rows.Length);
        // The first string gets the highest y: of 3 rows, row 0 becomes y 2. Cells past the end of
        // a shorter row stay open.
        for (var y = 0; y < rows.Length; y++)
            for (var x = 0; x < rows[y].Length; x++) tiles[x, rows.Length - 1 - y] = rows[y][x] == '#';
        return tiles;
    }

    public int Width { get; }
    public int Height { get; }

    public float CellSize
    {
        get => cellSize;
        set
        {
            cellSize = value;
            MarkChanged();
        }
    }

    /// <summary>Counted from the lower left. Cells outside the grid are open.</summary>
    public bool this[int x, int y]
    {
        // A negative index becomes a huge uint, so one comparison for each axis rejects both
        // sides.
        get => (uint)x < (uint)Width && (uint)y < (uint)Height && solid[y * Width + x];
        set => solid[y * Width + x] = value;
    }

    internal override Shape Measure()
    {
        var size = new Vector2(Width, Height) * cellSize;
        var corner = Offset - size / 2;
        var toWorld = Transform.ToWorld;
        // Applied from left to right. With 4 by 2 cells of size 2 and no offset the corner is (-4,
        // -2), so the local point (-3, -1) moves to (1, 1) and shrinks to (0.5, 0.5), the middle
        // of the first cell.
        toCells = Transform.ToLocal * Matrix3x2.CreateTranslation(-corner) * Matrix3x2.CreateScale(1 / cellSize);
        firstCell = Vector2.Transform(corner + new Vector2(cellSize / 2), toWorld);
        right = new Vector2(toWorld.M11, toWorld.M12) * cellSize;
        up = new Vector2(toWorld.M21, toWorld.M22) * cellSize;
        return Shape.Box(new Rect(corner, size), toWorld);
    }

    internal override bool Overlaps(in Shape other)
    {
        var near = CellsNear(other.Bounds);
        for (var y = near.FirstY; y <= near.LastY; y++)
            for (var x = near.FirstX; x <= near.LastX; x++)
                if (solid[y * Width + x] && other.Overlaps(Cell(x, y))) return true;
        return false;
    }

    internal override bool Blocks(in Shape other, out Vector2 way, out float depth)
    {
        way = default;
        // Only a greater depth replaces this, so mere contact does not block, and the first of
        // equally deep cells wins.
        depth = 0;
        var near = CellsNear(other.Bounds);
        for (var y = near.FirstY; y <= near.LastY; y++)
            for (var x = near.FirstX; x <= near.LastX; x++)
                if (solid[y * Width + x] && other.WayOutOf(Cell(x, y), out var cellWay, out var cellDepth) && cellDepth > depth)
                    (way, depth) = (cellWay, cellDepth);
        return depth > 0;
    }

    internal override float Enter(Vector2 from, Vector2 direction, float length)
    {
        var enter = Shape.Enter(from, direction);
        // Negated so that NaN ends here too.
        if (!(enter <= length)) return float.NaN;

        // In cells, with the distances of the world: from one border between cells to the next.
        var start = Vector2.Transform(from, toCells);
        var along = Vector2.TransformNormal(direction, toCells);
        var at = start + along * enter;
        // Entering a grid 4 wide from the right gives 4, which is no cell; the clamp makes it 3.
        var x = Math.Clamp((int)MathF.Floor(at.X), 0, Width - 1);
        var y = Math.Clamp((int)MathF.Floor(at.Y), 0, Height - 1);
        while ((uint)x < (uint)Width && (uint)y < (uint)Height && enter <= length)
        {
            if (solid[y * Width + x]) return enter;
            // Measured from start each time, so rounding does not add up. In cells of size 2 a
            // level unit direction has along.X 0.5; from start.X -1 the far border of cell 0 is (0
            // + 1 + 1) / 0.5 = 4 world units away.
            var nextX = along.X == 0 ? float.PositiveInfinity : (x + (along.X > 0 ? 1 : 0) - start.X) / along.X;
            var nextY = along.Y == 0 ? float.PositiveInfinity : (y + (along.Y > 0 ? 1 : 0) - start.Y) / along.Y;
            enter = Math.Max(enter, Math.Min(nextX, nextY));
            if (nextX < nextY) x += Math.Sign(along.X);
            else if (along.Y != 0) y += Math.Sign(along.Y);
            else break;
        }
        return float.NaN;
    }

    Shape Cell(int x, int y) => new(firstCell + right * x + up * y, Shape.Axis, Shape.Half / new Vector2(Width, Height), 0);

    (int FirstX, int FirstY, int LastX, int LastY) CellsNear(in Rect world)
    {
        var cells = world.Transformed(toCells);
        // Clamping keeps the indices valid for solid. Beyond the grid the range is empty: Left 5.2
        // in a grid 4 wide gives 5 to 3, and the loops do not run.
        return (Math.Max(0, (int)MathF.Floor(cells.Left)), Math.Max(0, (int)MathF.Floor(cells.Bottom)),
            Math.Min(Width - 1, (int)MathF.Floor(cells.Right)), Math.Min(Height - 1, (int)MathF.Floor(cells.Top)));
    }
}
