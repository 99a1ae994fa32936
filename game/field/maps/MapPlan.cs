/// <summary>All of a map that can be made before it is in the world, on any thread.</summary>
sealed class MapPlan
{
    static (string Map, Task<MapPlan> Plan) ahead;

    MapPlan(string map, MapSketch sketch)
    {
        Sketch = sketch;
        Legend = MapLegend.For(sketch);
        Grid = new MapGrid(sketch, Legend);
        Noise = new MapNoise(map);
        Shapes = Cover();
    }

    public MapSketch Sketch { get; }
    public MapLegend Legend { get; }
    public MapGrid Grid { get; }
    public MapNoise Noise { get; }

    /// <summary>Patches of sun, and all grounds above them.</summary>
    public MapShape[] Shapes { get; }

    /// <summary>For a map that will soon be needed: other threads make it meanwhile.</summary>
    public static void Begin(string map) => ahead = (map, Task.Run(() => Make(map)));

    /// <summary>Null when there is no such map.</summary>
    public static MapPlan For(string map)
    {
        var (known, plan) = ahead;
        if (known != map) return Make(map);
        ahead = default;
        return plan.GetAwaiter().GetResult();
    }

    static MapPlan Make(string map) => MapSketch.Load(map) is { } sketch ? new MapPlan(map, sketch) : null;

    /// <summary>Shapes take a while, so they are made side by side.</summary>
    MapShape[] Cover()
    {
        var kinds = Legend.Grounds.Where(kind => Grid.Has(kind.Key)).ToArray();
        var shapes = new MapShape[kinds.Length + 1][];
        Parallel.For(0, shapes.Length, i => shapes[i] = i == 0
            ? ShapesOf(Noise.IsPatch, [new MapGroundCoat { Color = Sketch.Patches }])
            : ShapesOf((x, y) => Grid.GroundAt(x, y) == kinds[i - 1].Key, kinds[i - 1].Value.Coats));
        return [.. shapes.SelectMany(static kind => kind)];
    }

    MapShape[] ShapesOf(Func<int, int, bool> isThere, MapGroundCoat[] coats)
    {
        var field = new MapField(Grid.Width, Grid.Height, isThere);
        return [.. coats.Select(coat => new MapShape(new MapField(field, coat), Grid.Area.Min, Color.Hex(coat.Color)))];
    }
}
