/// <summary>Where a tribe rule helps: in dealing damage or in taking it.</summary>
public enum TribeAdvantageType
{
    None = 0,
    Offensive = 1,
    Defensive = 2,
}
