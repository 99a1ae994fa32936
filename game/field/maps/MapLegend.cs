/// <summary>The signs and grounds that maps are drawn with: those of content/MapData/Legend.json, then what an area adds, and then what a map does.</summary>
public sealed record MapLegend
{
    static readonly MapSign bare = new();

    /// <summary>Later ones cover earlier ones.</summary>
    public Dictionary<string, MapGroundKind> Grounds { get; init; } = [];

    public Dictionary<string, MapSign> Signs { get; init; } = [];

    /// <summary>Where a legend lies: the one that all maps share, or that of an area.</summary>
    public static string FileOf(string area) => area is null ? "Legend" : "Legend_" + area;

    /// <summary>All that a map may be drawn with.</summary>
    public static MapLegend For(MapSketch sketch)
    {
        var legend = Load(null);
        if (sketch.Legend is { } area) legend = legend.With(Load(area));
        return legend.With(new MapLegend { Grounds = sketch.Grounds, Signs = sketch.Signs });
    }

    static MapLegend Load(string area) => Assets.Load<MapLegend>("MapData/" + FileOf(area)) ?? new MapLegend();

    MapLegend With(MapLegend own) => new() { Grounds = Join(Grounds, own.Grounds), Signs = Join(Signs, own.Signs) };

    /// <summary>A sign that isn't in the legend is bare ground.</summary>
    public MapSign this[char sign] => Signs.GetValueOrDefault(sign.ToString(), bare);

    static Dictionary<string, T> Join<T>(Dictionary<string, T> common, Dictionary<string, T> own)
    {
        var all = new Dictionary<string, T>(common);
        foreach (var (name, look) in own) all[name] = look;
        return all;
    }
}

/// <summary>What a kind of ground looks like.</summary>
public sealed record MapGroundKind
{
    /// <summary>From the lowest up.</summary>
    public MapGroundCoat[] Coats { get; init; } = [];

    /// <summary>Drawings that lie on it, each with its share of the places.</summary>
    public Dictionary<string, float> Scatter { get; init; } = [];
}

/// <summary>One colour over a ground. A wider one below another shows as its rim.</summary>
public sealed record MapGroundCoat
{
    public string Color { get; init; } = "#ffffff";

    /// <summary>How far it reaches beyond the ground's own edge, in units.</summary>
    public float Wider { get; init; }

    /// <summary>How much lower its upper edge lies, as water lies below its bank.</summary>
    public float Lower { get; init; }

    /// <summary>How far treetops bulge out of its edge.</summary>
    public float Bumps { get; init; }
}
