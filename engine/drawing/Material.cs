namespace Engine;

/// <summary>How pixels are changed on their way to the picture; shared by all that refer to it.</summary>
public sealed class Material(string name)
{
    public string Name { get; } = name;

    /// <summary>Multiplies that of whoever uses it.</summary>
    public Color Tint { get; set; } = Color.White;

    /// <summary>0 keeps the colours, 1 leaves greys.</summary>
    public float Gray { get; set; }

    public Color FillColor { get; set; } = Color.White;

    /// <summary>0 keeps the colours, 1 leaves the fill colour in the drawing's shape.</summary>
    public float FillPhase { get; set; }

    /// <summary>Adds light instead of covering.</summary>
    public bool Glows { get; set; }

    /// <summary>Whatever else somebody who draws with it wants to know, by name.</summary>
    public Dictionary<string, float> Numbers { get; init; } = [];

    /// <summary>Another one like it, whose changes nobody else sees.</summary>
    public Material Copy() => new(Name) { Tint = Tint, Gray = Gray, FillColor = FillColor, FillPhase = FillPhase, Glows = Glows, Numbers = new(Numbers) };
}
