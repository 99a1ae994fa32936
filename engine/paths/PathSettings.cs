namespace Engine;

/// <summary>How the graph of walkable places is made.</summary>
public sealed record PathSettings
{
    /// <summary>In world units. Smaller cells follow the walls more closely and take longer.</summary>
    public float CellSize { get; init; } = 0.25f;

    /// <summary>The distance that the middle of an agent keeps from walls.</summary>
    public float Margin { get; init; } = 0.3f;

    /// <summary>Pockets between walls that are smaller, in square units, are no ground: whoever is thrown there would never get out.</summary>
    public float LeastGround { get; init; } = 1.5f;

    /// <summary>Solid colliders on other layers are no walls.</summary>
    public int Layers { get; init; } = Physics.AllLayers;

    /// <summary>What can be walked on at most; unless set, the ground that the solid colliders and maps cover together.</summary>
    public Rect? Area { get; init; }
}
