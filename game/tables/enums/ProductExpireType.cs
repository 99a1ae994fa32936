/// <summary>When an offer leaves the shop.</summary>
public enum ProductExpireType
{
    None = 0,
    /// <summary>A fixed time after it came.</summary>
    TTL = 1,
    Daily = 2,
    Weekly = 3,
    Monthly = 4,
    /// <summary>With the popup that announced it.</summary>
    OfferClose = 5,
}
