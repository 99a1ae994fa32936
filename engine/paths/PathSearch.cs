namespace Engine;

/// <summary>Finds the shortest way over the grid and pulls it straight.</summary>
sealed class PathSearch
{
    const float Diagonal = 1.41421356f;
    static readonly (int X, int Y, float Cost)[] steps =
        [(1, 0, 1), (0, 1, 1), (-1, 0, 1), (0, -1, 1), (1, 1, Diagonal), (-1, 1, Diagonal), (-1, -1, Diagonal), (1, -1, Diagonal)];

    readonly PriorityQueue<int, float> open = new();
    readonly List<Vector2> line = [], pulled = [];
    float[] costs = [];
    int[] cameFrom = [];
    /// <summary>The search in which a cell was last reached, and in which it was last done with.</summary>
    int[] reached = [], done = [];
    int search;

    /// <summary>
    /// The corners of the way, the end included and the start not. A place where nobody can walk counts as the nearest one
    /// that can be reached; false when there is none.
    /// </summary>
    public bool TryFind(PathGrid grid, Vector2 from, Vector2 to, List<Vector2> corners)
    {
        corners.Clear();
        var start = from;
        if (!grid.IsWalkable(from) && !grid.TryNearest(from, out start)) return false;
        var region = grid.RegionAt(start);
        if (grid.RegionAt(to) != region) grid.TryNearest(to, out to, region);

        if (start != from) corners.Add(start);
        if (grid.IsClear(start, to))
        {
            corners.Add(to);
            return true;
        }
        Walk(grid, start, to);
        Pull(grid, line, pulled);
        // Once more from the other side: it cuts the corners that the first pull could not see.
        pulled.Reverse();
        Pull(grid, pulled, line);
        for (var i = 1; i < line.Count; i++) corners.Add(line[i]);
        return true;
    }

    /// <summary>Leaves the way in the line, cell by cell from its end to its start.</summary>
    void Walk(PathGrid grid, Vector2 from, Vector2 to)
    {
        MakeRoom(grid.Width * grid.Height);
        var (startX, startY) = grid.CellOf(from);
        var (endX, endY) = grid.CellOf(to);
        var (start, end) = (startY * grid.Width + startX, endY * grid.Width + endX);
        search++;
        open.Clear();
        reached[start] = search;
        costs[start] = 0;
        open.Enqueue(start, 0);
        while (open.TryDequeue(out var cell, out _) && cell != end)
        {
            if (done[cell] == search) continue;
            done[cell] = search;
            var (x, y) = (cell % grid.Width, cell / grid.Width);
            foreach (var (stepX, stepY, stepCost) in steps)
            {
                var (nextX, nextY) = (x + stepX, y + stepY);
                if (!grid.IsWalkable(nextX, nextY)) continue;
                if (stepX != 0 && stepY != 0 && !(grid.IsWalkable(nextX, y) && grid.IsWalkable(x, nextY))) continue;
                var next = nextY * grid.Width + nextX;
                var cost = costs[cell] + stepCost;
                if (reached[next] == search && costs[next] <= cost) continue;
                reached[next] = search;
                costs[next] = cost;
                cameFrom[next] = cell;
                open.Enqueue(next, cost + AtLeast(endX - nextX, endY - nextY));
            }
        }
        line.Clear();
        line.Add(to);
        for (var cell = cameFrom[end]; cell != start; cell = cameFrom[cell]) line.Add(grid.MiddleOf(cell % grid.Width, cell / grid.Width));
        line.Add(from);
    }

    static float AtLeast(int x, int y)
    {
        var (more, less) = (Math.Max(Math.Abs(x), Math.Abs(y)), Math.Min(Math.Abs(x), Math.Abs(y)));
        // A touch too much: of equally long ways only one is followed to its end.
        return (more + less * (Diagonal - 1)) * 1.001f;
    }

    /// <summary>Keeps of a line only the corners that a rope along it would touch, seen from its first point.</summary>
    static void Pull(PathGrid grid, List<Vector2> line, List<Vector2> pulled)
    {
        pulled.Clear();
        pulled.Add(line[0]);
        var last = line[0];
        for (var i = 1; i < line.Count; i++)
        {
            var (from, to) = (line[i - 1], line[i]);
            var pieces = Math.Max(1, (int)(Vector2.Distance(from, to) / grid.CellSize));
            for (var piece = 1; piece <= pieces; piece++)
            {
                var point = piece == pieces ? to : Vector2.Lerp(from, to, piece / (float)pieces);
                if (!grid.IsClear(pulled[^1], point)) pulled.Add(last);
                last = point;
            }
        }
        pulled.Add(last);
    }

    void MakeRoom(int cells)
    {
        if (costs.Length >= cells) return;
        costs = new float[cells];
        cameFrom = new int[cells];
        reached = new int[cells];
        done = new int[cells];
        search = 0;
    }
}
