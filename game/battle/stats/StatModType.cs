/// <summary>How a modifier changes a stat. Smaller values act first.</summary>
public enum StatModType
{
    RankLevel = 101,
    /// <summary>A share of the value with rank and level.</summary>
    ArtifactPer = 301,
    ArtifactFlat = 302,
    /// <summary>A share of the value with rank and level.</summary>
    AreaSymbol = 401,
    Add = 1000,
    Sub = 2000,
    /// <summary>0.2 gives a fifth more.</summary>
    Mul = 4000,
    /// <summary>0.2 takes a fifth away.</summary>
    Div = 5000,
    /// <summary>These add up before they act on the whole.</summary>
    BuffStat = 10000,
}
