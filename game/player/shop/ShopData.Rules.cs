using Newtonsoft.Json;

// What the rows of the product say about it now.
public partial class ShopData
{
    [JsonIgnore] public DateTime NextRechargeTime => TableShopOfferData.GetNextRechargeTime(Now, activateAt, lastPurchasedAt);
    [JsonIgnore] public TimeSpan RechargeReamingTime => NextRechargeTime - Now;

    [JsonIgnore] public bool HasTimeOut => TableShopOfferData.HasTimeOut();
    [JsonIgnore] public TimeSpan TimeOutRemainTime => TableShopOfferData.GetLeftTimeOutTime(activateAt, Now);
    [JsonIgnore] public bool IsTimeOut => TableShopOfferData.IsTimeOut(activateAt, Now);

    [JsonIgnore] public bool HasPurchaseLimit => TableShopOfferData.purchaseLimit > 0;
    [JsonIgnore] public bool IsSoldOut => HasPurchaseLimit && purchaseCount >= TableShopOfferData.purchaseLimit;

    [JsonIgnore] public bool IsFree => TableShopData.IsFree();
    /// <summary>The shop lists it. Some products come there only after their popups.</summary>
    [JsonIgnore] public bool IsOnSale => TableShopOfferData.IsOnSale(totalOfferCount);

    /// <summary>Popups may praise it again in this run of the game.</summary>
    [JsonIgnore] public bool IsLeftSessionOfferCount => sessionOfferCount < TableShopOfferData.sessionOfferCount;
    [JsonIgnore] public bool IsPassedOfferDelay => TableShopOfferData.IsPassedOfferDelay(Now, activateAt);

    static DateTime Now => FixedDateTime.UtcNow;

    public bool CanPurchase() => !IsTimeOut && !IsSoldOut;

    public bool ShouldRecharge() => TableShopOfferData.rechargeType != ProductRechargeType.None && RechargeReamingTime <= TimeSpan.Zero;

    /// <summary>A pack whose steps the player still collects stays.</summary>
    public bool ShouldExpire() => HasTimeOut && !User.Shop.ProgressPack.HasPackage(TableShopData.progressPackGroupKey) && !CanPurchase();
}
