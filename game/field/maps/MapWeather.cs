/// <summary>What falls or drifts over a map.</summary>
public sealed record MapWeather
{
    public string Drawing { get; init; }
    public string Color { get; init; } = "#ffffff";

    /// <summary>So many are in sight.</summary>
    public int Count { get; init; } = 40;

    /// <summary>Until one is gone.</summary>
    public float Seconds { get; init; } = 1;

    /// <summary>In units, as its height is.</summary>
    public float Speed { get; init; } = 1;
    public float Size { get; init; } = 0.3f;

    /// <summary>Degrees from the right, counter-clockwise: 270 falls.</summary>
    public float Direction { get; init; } = 270;

    /// <summary>Degrees a second.</summary>
    public float Spin { get; init; }
}
