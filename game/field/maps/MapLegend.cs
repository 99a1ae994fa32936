/// <summary>The signs and grounds that all maps are drawn with, from content/MapData/Legend.json.</summary>
public sealed record MapLegend
{
    static readonly MapSign bare = new();

    /// <summary>Later ones cover earlier ones.</summary>
    public Dictionary<string, MapGroundKind> Grounds { get; init; } = [];

    public Dictionary<string, MapSign> Signs { get; init; } = [];

    public static MapLegend Load() => Assets.Load<MapLegend>("MapData/Legend") ?? new MapLegend();

    /// <summary>A sign that isn't in the legend is bare ground.</summary>
    public MapSign this[char sign] => Signs.GetValueOrDefault(sign.ToString(), bare);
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
