/// <summary>The shelves of the shop.</summary>
public enum ShopType
{
    Package = 0,
    Bank = 1,
    Market = 2,
    Gem = 3,
    Progress = 4,
    Limited = 5,
    Flash = 6,
}
