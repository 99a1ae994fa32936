/// <summary>When an offer comes to the shop.</summary>
public enum ShopStockType
{
    /// <summary>It is always there.</summary>
    Initialize = 0,
    /// <summary>One of these is drawn each day.</summary>
    DailyRandom = 1,
    /// <summary>After something that the player did.</summary>
    OnTrigger = 2,
}
