/// <summary>A map as it is written in content/MapData: a sign for each unit of the ground.</summary>
public sealed record MapSketch
{
    /// <summary>The sign of bare ground.</summary>
    public const char Bare = '.';

    /// <summary>Whose grounds and signs it has besides those of all maps: "Ridge" is Legend_Ridge.json.</summary>
    public string Legend { get; init; }

    /// <summary>The colour of bare ground.</summary>
    public string Color { get; init; } = "#86c964";

    /// <summary>The colour of patches on it, as the sun makes them.</summary>
    public string Patches { get; init; } = "#ffffff20";

    /// <summary>From the top down. The middle of the map is the point 0, 0.</summary>
    public string[] Rows { get; init; } = [];

    /// <summary>What goes on around the map, as far as one can see.</summary>
    public char Around { get; init; } = '^';

    /// <summary>Drawings that grow on bare ground, each with its share of it.</summary>
    public Dictionary<string, float> Scatter { get; init; } = [];

    /// <summary>Grounds and signs that only this map has, written as in the legend.</summary>
    public Dictionary<string, MapGroundKind> Grounds { get; init; } = [];

    public Dictionary<string, MapSign> Signs { get; init; } = [];

    /// <summary>Null for a clear day.</summary>
    public MapWeather Weather { get; init; }

    public static MapSketch Load(string name) => Assets.Load<MapSketch>("MapData/" + name);
}
