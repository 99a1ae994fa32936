/// <summary>How good a capture net is.</summary>
public enum NetRarity
{
    COMMON = 0,
    UNCOMMON = 1,
    RARE = 2,
    EPIC = 3,
}
