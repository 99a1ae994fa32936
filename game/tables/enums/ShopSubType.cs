/// <summary>Narrows a shelf; None is on all of them.</summary>
public enum ShopSubType
{
    None = 0,
    SkillBook = 1,
    Gem = 2,
    Resource = 3,
    ExpBooster = 4,
}
