using KOL.Vantor.Table;
using Newtonsoft.Json;

/// <summary>A product that the shop has for the player.</summary>
public partial class ShopData(string key) : BaseData<string>(key)
{
    /// <summary>Since it could last be bought anew.</summary>
    public int purchaseCount;
    public int totalPurchaseCount;

    /// <summary>How often popups praised it since the game was started.</summary>
    public int sessionOfferCount;
    public int totalOfferCount;

    /// <summary>When it came, or could last be bought anew.</summary>
    public DateTime activateAt;
    /// <summary>The smallest date when nobody has bought it since.</summary>
    public DateTime lastPurchasedAt;

    [JsonIgnore] public TableShopData TableShopData => Table.Shop.GetData(Key);
    [JsonIgnore] public TableShopOfferData TableShopOfferData => Table.ShopOffer.GetData(TableShopData.offerKey);

    public void OnStock(DateTime stockAt) => activateAt = stockAt;

    public void Offer()
    {
        sessionOfferCount++;
        totalOfferCount++;
    }

    public void OnSessionStart() => sessionOfferCount = 0;

    public void OnPurchased()
    {
        purchaseCount++;
        totalPurchaseCount++;
        lastPurchasedAt = Now;
    }

    public void OnRecharge(DateTime rechargeTime)
    {
        activateAt = rechargeTime;
        purchaseCount = 0;
        lastPurchasedAt = DateTime.MinValue;
    }
}
