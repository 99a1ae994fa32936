namespace Engine;

/// <summary>The walkable places among solid colliders, as the cells of a grid.</summary>
sealed class PathGrid
{
    readonly Vector2 origin;
    readonly float perUnit;
    /// <summary>0 where nobody can walk; cells with the same number can be reached from each other.</summary>
    readonly int[] regions;

    PathGrid(in Rect area, float cellSize)
    {
        origin = area.Min;
        CellSize = cellSize;
        perUnit = 1 / cellSize;
        Width = Math.Max(1, (int)MathF.Ceiling(area.Width * perUnit - 0.01f));
        Height = Math.Max(1, (int)MathF.Ceiling(area.Height * perUnit - 0.01f));
        regions = new int[Width * Height];
    }

    public int Width { get; }
    public int Height { get; }
    public float CellSize { get; }

    /// <summary>Null when there is neither a solid collider nor a given area.</summary>
    public static PathGrid? Scan(PathSettings settings)
    {
        using var lease = Buffers<Collider>.Rent(out var walls);
        Physics.Solids(settings.Layers, walls);
        // What walks by itself is no wall.
        walls.RemoveAll(static wall => wall.InParents<Body>() is not null || wall.InParents<PathAgent>() is not null);
        if (settings.Area is null && walls.Count == 0) return null;

        var area = settings.Area ?? walls[0].Bounds;
        if (settings.Area is null)
            foreach (var wall in walls) area = area.Union(wall.Bounds);
        var grid = new PathGrid(area, settings.CellSize);
        Array.Fill(grid.regions, -1);
        foreach (var wall in walls) grid.Block(wall, settings.Margin);
        grid.NumberRegions((int)(settings.LeastGround / (settings.CellSize * settings.CellSize)));
        return grid;
    }

    public bool IsWalkable(int x, int y) => (uint)x < (uint)Width && (uint)y < (uint)Height && regions[y * Width + x] > 0;

    public bool IsWalkable(Vector2 point) => RegionAt(point) > 0;

    /// <summary>0 where nobody can walk.</summary>
    public int RegionAt(Vector2 point)
    {
        var (x, y) = CellOf(point);
        return IsWalkable(x, y) ? regions[y * Width + x] : 0;
    }

    public (int X, int Y) CellOf(Vector2 point)
    {
        var at = (point - origin) * perUnit;
        return ((int)MathF.Floor(at.X), (int)MathF.Floor(at.Y));
    }

    /// <summary>In whole thousandths of a unit.</summary>
    public Vector2 MiddleOf(int x, int y)
    {
        var middle = origin + new Vector2(x + 0.5f, y + 0.5f) * CellSize;
        return new Vector2(MathF.Round(middle.X * 1000), MathF.Round(middle.Y * 1000)) * 0.001f;
    }

    /// <summary>The middle of the nearest walkable cell, in any region or in the given one.</summary>
    public bool TryNearest(Vector2 point, out Vector2 nearest, int region = 0)
    {
        nearest = point;
        var inside = Vector2.Clamp(point, origin, origin + new Vector2(Width, Height) * CellSize);
        var outside = Vector2.DistanceSquared(point, inside);
        var (x, y) = CellOf(inside);
        var best = float.PositiveInfinity;
        // Ring by ring, until no cell of the next one can be nearer.
        for (var ring = 0; ring <= Math.Max(Width, Height); ring++)
        {
            var atLeast = Math.Max(0, ring - 1) * CellSize;
            if (best <= outside + atLeast * atLeast) break;
            for (var dy = -ring; dy <= ring; dy++)
                for (var dx = -ring; dx <= ring; dx += Math.Abs(dy) == ring || ring == 0 ? 1 : ring * 2)
                    Consider(x + dx, y + dy, ref nearest);
        }
        return best < float.PositiveInfinity;

        void Consider(int cellX, int cellY, ref Vector2 nearest)
        {
            if (!IsWalkable(cellX, cellY) || region != 0 && regions[cellY * Width + cellX] != region) return;
            var middle = MiddleOf(cellX, cellY);
            var distance = Vector2.DistanceSquared(point, middle);
            if (distance >= best) return;
            best = distance;
            nearest = middle;
        }
    }

    /// <summary>Can one walk straight from here to there?</summary>
    public bool IsClear(Vector2 from, Vector2 to)
    {
        var start = (from - origin) * perUnit;
        var way = (to - from) * perUnit;
        var (x, y) = CellOf(from);
        var (endX, endY) = CellOf(to);
        if (!IsWalkable(x, y) || !IsWalkable(endX, endY) || !float.IsFinite(way.X + way.Y)) return false;

        var (stepX, stepY) = (Math.Sign(way.X), Math.Sign(way.Y));
        var (perX, perY) = (1 / MathF.Abs(way.X), 1 / MathF.Abs(way.Y));
        // When, from 0 at the start to 1 at the end, the next border between columns and between rows is crossed.
        var nextX = (stepX > 0 ? x + 1 - start.X : start.X - x) * perX;
        var nextY = (stepY > 0 ? y + 1 - start.Y : start.Y - y) * perY;
        while (x != endX || y != endY)
        {
            if (y == endY || x != endX && nextX < nextY)
            {
                x += stepX;
                nextX += perX;
            }
            else
            {
                y += stepY;
                nextY += perY;
            }
            if (regions[y * Width + x] <= 0) return false;
        }
        return true;
    }

    void Block(Collider wall, float margin)
    {
        var bounds = wall.Bounds.Grown(margin);
        var (minX, minY) = CellOf(bounds.Min);
        var (maxX, maxY) = CellOf(bounds.Max);
        for (var y = Math.Max(0, minY); y <= Math.Min(Height - 1, maxY); y++)
            for (var x = Math.Max(0, minX); x <= Math.Min(Width - 1, maxX); x++)
            {
                // A little less than the margin, so that a passage just wide enough stays open.
                var figure = Shape.Circle(origin + new Vector2(x + 0.5f, y + 0.5f) * CellSize, margin * 0.999f);
                if (wall.Overlaps(figure)) regions[y * Width + x] = 0;
            }
    }

    void NumberRegions(int leastCells)
    {
        var open = new Stack<int>();
        var cells = new List<int>();
        var last = 0;
        for (var start = 0; start < regions.Length; start++)
        {
            if (regions[start] >= 0) continue;
            regions[start] = ++last;
            open.Push(start);
            cells.Clear();
            while (open.TryPop(out var cell))
            {
                cells.Add(cell);
                var (x, y) = (cell % Width, cell / Width);
                if (x > 0) Visit(cell - 1);
                if (x < Width - 1) Visit(cell + 1);
                if (y > 0) Visit(cell - Width);
                if (y < Height - 1) Visit(cell + Width);
            }
            if (cells.Count < leastCells) foreach (var cell in cells) regions[cell] = 0;
        }

        void Visit(int cell)
        {
            if (regions[cell] >= 0) return;
            regions[cell] = last;
            open.Push(cell);
        }
    }
}
