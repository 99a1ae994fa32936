/// <summary>A way through the air: from a puffball over the other one with its sign to the free place behind that.</summary>
public readonly record struct MapLeap(Vector2 From, Vector2 Over, Vector2 To);

/// <summary>How one gets around on a map: on foot within each of its parts, and by leaps from one to another.</summary>
public sealed class MapWays
{
    static readonly (int X, int Y)[] sides = [(1, 0), (-1, 0), (0, 1), (0, -1)];

    readonly MapGrid grid;
    /// <summary>The number of its part for each place, 0 where nobody stands.</summary>
    readonly int[,] parts;
    readonly List<MapLeap> leaps = [];

    public MapWays(MapGrid grid)
    {
        this.grid = grid;
        parts = new int[grid.Width, grid.Height];
        var last = 0;
        for (var y = 0; y < grid.Height; y++)
            for (var x = 0; x < grid.Width; x++)
                if (IsOpen(x, y) && parts[x, y] == 0) Number(x, y, ++last);
        PairPuffballs();
    }

    public IReadOnlyList<MapLeap> Leaps => leaps;

    /// <summary>Puffballs that lead nowhere, because not exactly two have their sign.</summary>
    public List<Vector2> Alone { get; } = [];

    /// <summary>Whoever steps on this point flies.</summary>
    public MapLeap? LeapFrom(Vector2 point)
    {
        foreach (var leap in leaps)
            if (grid.PlaceAt(leap.From) == grid.PlaceAt(point)) return leap;
        return null;
    }

    /// <summary>Where to walk to get there in the end: the point itself, or the first puffball on the way. Null when there is no way.</summary>
    public Vector2? Next(Vector2 from, Vector2 to)
    {
        var (start, end) = (PartAt(from), PartAt(to));
        if (start == 0 || end == 0) return null;
        if (start == end) return to;
        // Backwards from the end, one leap more each time.
        var reached = new HashSet<int> { end };
        while (true)
        {
            var further = leaps.FindAll(leap => reached.Contains(PartAt(leap.To)));
            var near = further.FindAll(leap => IsBeside(leap.From, start));
            if (near.Count > 0) return near.MinBy(leap => Vector2.DistanceSquared(leap.From, from)).From;
            var before = reached.Count;
            foreach (var leap in further)
                foreach (var (x, y) in sides) reached.Add(PartAt(leap.From + new Vector2(x, y)));
            reached.Remove(0);
            if (reached.Count == before) return null;
        }
    }

    bool IsBeside(Vector2 puffball, int part) => Array.Exists(sides, side => PartAt(puffball + new Vector2(side.X, side.Y)) == part);

    int PartAt(Vector2 point)
    {
        var (x, y) = grid.PlaceAt(point);
        return x >= 0 && y >= 0 && x < grid.Width && y < grid.Height ? parts[x, y] : 0;
    }

    bool IsOpen(int x, int y) => x >= 0 && y >= 0 && x < grid.Width && y < grid.Height && !grid[x, y].Solid && !grid[x, y].Leap;

    void Number(int fromX, int fromY, int part)
    {
        var open = new Stack<(int X, int Y)>([(fromX, fromY)]);
        parts[fromX, fromY] = part;
        while (open.TryPop(out var at))
            foreach (var side in sides)
            {
                var (x, y) = (at.X + side.X, at.Y + side.Y);
                if (!IsOpen(x, y) || parts[x, y] != 0) continue;
                parts[x, y] = part;
                open.Push((x, y));
            }
    }

    void PairPuffballs()
    {
        var puffballs = from y in Enumerable.Range(0, grid.Height) from x in Enumerable.Range(0, grid.Width) where grid[x, y].Leap select (Sign: grid[x, y], At: grid.MiddleOf(x, y));
        foreach (var pair in puffballs.GroupBy(static puffball => puffball.Sign, static puffball => puffball.At, ReferenceEqualityComparer.Instance))
        {
            if (pair.ToArray() is not [var one, var other]) Alone.AddRange(pair);
            else leaps.AddRange([Between(one, other), Between(other, one)]);
        }
    }

    /// <summary>One hops on in the direction in which one came.</summary>
    static MapLeap Between(Vector2 from, Vector2 over)
    {
        var way = over - from;
        var ahead = MathF.Abs(way.X) >= MathF.Abs(way.Y) ? new Vector2(MathF.Sign(way.X), 0) : new Vector2(0, MathF.Sign(way.Y));
        return new MapLeap(from, over, over + ahead);
    }
}
