using KOL.Vantor.Table;

namespace Tests;

/// <summary>Offers come by themselves, once, and go again.</summary>
public class ShopStockTests : PlayerTests
{
    const string WithTheShop = "ShopOffer_1400300";

    static ShopData Offered(string offer) => User.Shop.GetProductByOfferKey(offer);

    [Fact]
    public void WhatHappensBringsOffers()
    {
        // Not before the shop opens: it comes only once.
        var opening = Table.Unlock.Get(UnlockKey.Unlock_Shop).unlockLevel;
        TaskManager.Instance.ReportTamerLvUp(opening - 1);
        Assert.Null(Offered(WithTheShop));
        TaskManager.Instance.ReportTamerLvUp(opening);
        Assert.NotNull(Offered(WithTheShop));

        // A day later it is gone, and stays away.
        Wait(TimeSpan.FromDays(1));
        Logic.Shop.OnRefreshPerSecond();
        TaskManager.Instance.ReportTamerLvUp(opening);
        Assert.Null(Offered(WithTheShop));
    }

    /// <summary>The program ended before the popup did.</summary>
    [Fact]
    public void AnOfferThatWasBoughtInItsPopupComesAgain()
    {
        const string flash = "ShopOffer_1400500";
        Logic.Shop.TryStockProcess(Table.ShopOffer.GetData(flash));
        Logic.Shop.Purchase(Offered(flash));
        DataManager.Instance.Initialize();
        var offers = new PackageManager();
        offers.Initialize();
        offers.Release();
        Assert.Null(Offered(flash));

        Wait(TimeSpan.FromDays(3));
        Logic.Shop.TryStockProcess(Table.ShopOffer.GetData(flash));
        Assert.True(Offered(flash).CanPurchase());
    }

    [Fact]
    public void WhatWasSoldOutIsFilledUpAtMidnight()
    {
        Logic.Shop.StockProcessOnInitialize();
        var product = User.Shop.Products.First(product => product.TableShopOfferData.rechargeType == ProductRechargeType.Daily);
        while (product.CanPurchase()) product.OnPurchased();
        Wait(TimeSpan.FromHours(16));
        Logic.Shop.RefreshShopDatas();
        Assert.True(product.CanPurchase());
        // Otherwise it would be filled up again and again until the next day.
        Assert.Equal(Monday.Date.AddDays(1), product.activateAt);
    }

    [Theory]
    [InlineData(1, "Shop_1400100_1")]
    [InlineData(2, "Shop_1400100_2")]
    [InlineData(4, "Shop_1400100_2")]
    public void OffersAreAsDearAsWhatThePlayerBuys(int tier, string key)
    {
        JsonHelper.DeserializeObjectOverwrite($$"""{"m_Tier":{{tier}}}""", User.Shop.PST);
        Assert.Equal(key, Logic.Shop.GetProductForTier("ShopOffer_1400100").Key);
    }
}
