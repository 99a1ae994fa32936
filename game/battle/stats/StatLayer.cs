/// <summary>Which share of a stat is meant: the whole, or what one source adds to it.</summary>
public enum StatLayer
{
    Base = 0,
    Final = 1,
    /// <summary>With rank and level, before everything else.</summary>
    Creature = 2,
    Artifact = 3,
    Symbol = 4,
    /// <summary>The factor on top of the whole: 0.3 for a third more.</summary>
    Buff = 5,
}
