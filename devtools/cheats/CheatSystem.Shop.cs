namespace Devtools;

public partial class CheatSystem
{
    /// <summary>Makes an offer new again.</summary>
    void AddPackageInternal(string arg)
    {
        if (User.Shop.GetShopData(ToString(arg, 0)) is not { } product) return;
        product.activateAt = FixedDateTime.UtcNow;
        UIMenuManager.Instance.UpdateLimitTimeOffers();
    }

    /// <param name="arg">The end of its key: "1000100".</param>
    void ShopOffer(string arg) => Logic.Shop.ForceStock("ShopOffer_" + arg);

    void ShopOfferAll(string arg)
    {
        foreach (var offer in Table.ShopOffer.Values) Logic.Shop.ForceStock(offer.Key);
    }

    /// <summary>As the game would bring it, and once at a time.</summary>
    void StockPackage(string arg)
    {
        var offer = Table.ShopOffer.Get(arg) ?? throw new ArgumentException($"There is no offer \"{arg}\".");
        if (User.Shop.GetProductByOfferKey(arg) is not null) LogEx.W(Log.Shop, "[TryStock] 이미 오퍼중인 상품이 있습니다. OfferKey : " + arg);
        else if (Logic.Shop.GetProductForTier(arg) is { } product) User.Shop.Stock(product.Key, offer.GetStockTime());
    }
}
