/// <summary>How screens print the value of a stat.</summary>
public enum StatFormat
{
    /// <summary>A whole number.</summary>
    Flat = 0,
    /// <summary>0.25 as 25%.</summary>
    Percent = 1,
    /// <summary>Three decimals.</summary>
    Float = 2,
}
