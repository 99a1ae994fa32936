/// <summary>
/// Ranks quality in rising order, from None up to Superior.
/// </summary>
public enum QualityType
{
    None = 0,
    Lesser = 1,
    Greater = 2,
    Superior = 3,
}
