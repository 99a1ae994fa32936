/// <summary>
/// Tells UserShop.Query how to order by activateAt; None keeps the stocking order.
/// </summary>
public enum ShopSortType
{
    None = 0,
    NewestFirst = 1,
    OldestFirst = 2,
}
