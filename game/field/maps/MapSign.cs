/// <summary>What a sign in the rows of a map stands for.</summary>
public sealed record MapSign
{
    /// <summary>As at the place to the left.</summary>
    public const string SameGround = "same";

    /// <summary>One of the grounds of the legend, or "same"; bare ground unless set.</summary>
    public string Ground { get; init; }

    /// <summary>Drawings, of which one stands there.</summary>
    public string[] Things { get; init; } = [];

    /// <summary>Nobody can walk there.</summary>
    public bool Solid { get; init; }

    /// <summary>It lies on the ground, and whoever comes walks over it.</summary>
    public bool Flat { get; init; }

    /// <summary>Stands exactly in its place, as houses, fences and planks do. Others stand a little beside it, so that they don't line up.</summary>
    public bool Exact { get; init; }

    /// <summary>1 as it is drawn, less for what is far away.</summary>
    public float Size { get; init; } = 1;

    /// <summary>Steam rises from there, once the player has done so many steps of the field.</summary>
    public int? Steam { get; init; }
}
