namespace Engine;

/// <summary>The graph of walkable places, ways over it, and the agents that walk them.</summary>
public static class Paths
{
    readonly record struct Query(Vector3 From, Vector3 To, Action<Route> Answered, int AskedIn);

    static readonly PathSearch search = new();
    static readonly Queue<Query> queries = new();
    static readonly Stack<Route> spare = new();
    static readonly List<Vector2> corners = [];
    static PathGrid? grid;

    internal static List<PathAgent> Agents { get; } = [];
    internal static Crowd Crowd { get; private set; } = new();

    public static PathSettings Settings { get; set; } = new();

    /// <summary>Makes the graph anew from the solid colliders as they are now. Before the first time agents walk straight.</summary>
    public static void Scan() => grid = PathGrid.Scan(Settings);

    public static bool IsWalkable(Vector3 point) => grid is not null && grid.IsWalkable(point.XY());

    /// <summary>The middle of the nearest walkable cell; false when there is none.</summary>
    public static bool TryNearest(Vector3 point, out Vector3 nearest)
    {
        nearest = point;
        if (grid is null || !grid.TryNearest(point.XY(), out var found)) return false;
        nearest = found.WithZ();
        return true;
    }

    /// <summary>Looks for a way and answers in the next frame.</summary>
    public static void Find(Vector3 from, Vector3 to, Action<Route> answered) => queries.Enqueue(new Query(from, to, answered, Time.Frame));

    internal static bool IsClear(Vector2 from, Vector2 to) => grid is null || grid.IsClear(from, to);

    internal static bool TryFind(Vector2 from, Vector2 to, List<Vector2> corners) => grid is not null && search.TryFind(grid, from, to, corners);

    /// <summary>Where a step leads that doesn't leave the walkable ground; from outside of it any step is good.</summary>
    internal static Vector2 StayOnGround(Vector2 from, Vector2 step)
    {
        var to = from + step;
        if (grid is null || grid.IsWalkable(to) || !grid.IsWalkable(from)) return to;
        var (alongX, alongY) = (new Vector2(to.X, from.Y), new Vector2(from.X, to.Y));
        var (first, second) = MathF.Abs(step.X) > MathF.Abs(step.Y) ? (alongX, alongY) : (alongY, alongX);
        return grid.IsWalkable(first) ? first : grid.IsWalkable(second) ? second : from;
    }

    internal static void Step()
    {
        while (queries.TryPeek(out var query) && query.AskedIn != Time.Frame) Answer(queries.Dequeue());
        if (Time.Step <= 0) return;
        Crowd.Look();
        foreach (var agent in Agents) agent.Step(Crowd, Time.Step);
        Crowd.Part(Time.Step);
    }

    internal static void Reset()
    {
        grid = null;
        queries.Clear();
        Agents.Clear();
        Crowd = new Crowd();
        Settings = new PathSettings();
    }

    static void Answer(in Query query)
    {
        if (!spare.TryPop(out var route)) route = new Route();
        route.Failed = !TryFind(query.From.XY(), query.To.XY(), corners);
        if (!route.Failed) route.PointList.Add(query.From);
        foreach (var corner in corners) route.PointList.Add(corner.WithZ());
        try
        {
            query.Answered(route);
        }
        catch (Exception error)
        {
            EngineLog.Exception(error, "the answer to a path query");
        }
        route.PointList.Clear();
        spare.Push(route);
    }
}
