namespace KOL.Base;

/// <summary>Where a half goes.</summary>
public enum RoundingStrategy
{
    AwayFromZero = 0,
    TowardZero = 1,
    ToEven = 2,
}
