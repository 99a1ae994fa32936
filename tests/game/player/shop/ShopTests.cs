/*
 * Checks the life of shop products: stocking, buying, recharging, expiring, sorting on shelves,
 * packs claimed by the day, and the price tier. Stock puts a product on the player's shelves at
 * the present time, and later answers depend on how far Wait has moved the clock since. The clock
 * starts on a Monday at 08:00, which is why 16 hours lead to midnight. Recharging and expiring do
 * not happen by themselves here: the product only says that it is due, and the test calls the
 * step.
 */
namespace Tests;

public class ShopTests : PlayerTests
{
    const string ThriceADay = "Shop_1000100_1", Weekly = "Shop_1000300_1", EveryDaySinceBought = "Shop_1200100_1";
    const string OneDay = "Shop_1400300_1", Today = "Shop_1400600_1", Welcome = "Shop_1300100_1", ForMoney = "Shop_1400100_2";

    /// <summary>
    /// Stocks straight into the player's shop and returns the entry kept there. If the product is
    /// already stocked, that is the old entry with its purchases.
    /// </summary>
    static ShopData Stock(string key)
    {
        User.Shop.Stock(key, FixedDateTime.UtcNow);
        return User.Shop.GetShopData(key);
    }

    [Fact]
    public void WhatIsSoldOutComesBack()
    {
        var product = Stock(ThriceADay);
        for (var i = 0; i < 3; i++)
        {
            Assert.True(product.CanPurchase());
            User.Shop.OnPurchased(product);
        }
        Assert.Equal((false, TimeSpan.FromHours(16), false), (product.CanPurchase(), product.RechargeReamingTime, product.ShouldRecharge()));

        Wait(TimeSpan.FromHours(16));
        Assert.True(product.ShouldRecharge());
        product.OnRecharge(FixedDateTime.UtcNow);
        // A recharge clears the count that limits purchases but keeps the total, which still says
        // 3.
        Assert.Equal((true, 0, 3, false), (product.CanPurchase(), product.purchaseCount, product.totalPurchaseCount, product.ShouldRecharge()));
    }

    [Fact]
    public void TheWaitCanBeginWithThePurchase()
    {
        // For this product the day starts with a purchase, so nine days on the shelf change
        // nothing. 23 hours after buying, one hour is left.
        var product = Stock(EveryDaySinceBought);
        Wait(TimeSpan.FromDays(9));
        Assert.Equal(TimeSpan.FromDays(1), product.RechargeReamingTime);
        product.OnPurchased();
        Wait(TimeSpan.FromHours(23));
        Assert.Equal(TimeSpan.FromHours(1), product.RechargeReamingTime);
        // A weekly product recharges at the start of the next week: seven days less the eight
        // hours of Monday that have already passed.
        Assert.Equal(TimeSpan.FromDays(7) - TimeSpan.FromHours(8), new ShopData(Weekly) { activateAt = Monday }.NextRechargeTime - Monday);
    }

    /// <summary>
    /// One offer lasts 24 hours from stocking, another ends at midnight. Null stands for a product
    /// without an end: its remaining time is TimeSpan.MaxValue, and it can still be bought after
    /// 9999 hours.
    /// </summary>
    [Theory]
    [InlineData(OneDay, 24)]
    [InlineData(Today, 16)]
    [InlineData(ThriceADay, null)]
    public void OffersEnd(string key, int? hours)
    {
        var product = Stock(key);
        Assert.Equal(hours is { } left ? TimeSpan.FromHours(left) : TimeSpan.MaxValue, product.TimeOutRemainTime);
        Assert.False(product.ShouldExpire());
        Wait(TimeSpan.FromHours(hours ?? 9999));
        Assert.Equal((hours is not null, hours is null), (product.ShouldExpire(), product.CanPurchase()));
    }

    [Fact]
    public void NothingIsStockedTwice()
    {
        Stock(ThriceADay).OnPurchased();
        // Stocking again neither replaces the entry nor raises the stock count, so the one
        // purchase is still there.
        Stock(ThriceADay);
        Assert.Equal(1, Assert.Single(User.Shop.Products).totalPurchaseCount);
        Assert.Equal(1, User.Shop.StockData.GetStockCount("ShopOffer_1000100"));
        User.Shop.Expire(User.Shop.GetProductByOfferKey("ShopOffer_1000100"));
        Assert.Null(User.Shop.GetShopData(ThriceADay));
        // Expiry removes the product but not the record of when its offer was last stocked.
        Assert.Equal(Monday, User.Shop.StockData.GetLastStockTime("ShopOffer_1000100"));
    }

    [Fact]
    public void ShelvesHaveParts()
    {
        Stock("Shop_1100100_1");
        Wait(TimeSpan.FromHours(1));
        Stock("Shop_1100200_1");
        Stock(EveryDaySinceBought);
        Stock(ThriceADay);
        Assert.Equal("1100100 1100200", Keys(ShopSubType.Resource, ShopSortType.None));
        Assert.Equal("1100200 1100100", Keys(ShopSubType.Resource, ShopSortType.NewestFirst));
        Assert.Equal("1200100", Keys(ShopSubType.ExpBooster, ShopSortType.OldestFirst));
        // No shelf part gives an empty list, not all products.
        Assert.Equal("", Keys(ShopSubType.None, ShopSortType.None));

        static string Keys(ShopSubType part, ShopSortType order) => string.Join(" ", User.Shop.Select(ShopType.Gem, part, order).Select(product => product.TableShopData.shopOfferID));
    }

    [Fact]
    public void APackGivesOneStepADay()
    {
        var packs = User.Shop.ProgressPack;
        var product = Stock(Welcome);
        packs.Purchase(product);
        // Each day opens one step, and claiming it leaves nothing to receive until the next day.
        // After the fifth claim and one more day the pack is gone.
        for (var step = 1; step <= 5; step++)
        {
            Assert.True(packs.GetData("Welcome").IsClaimableStep(step) && packs.HasReceivableReward("Welcome"));
            packs.OnClaim("Welcome");
            Assert.False(packs.HasReceivableReward("Welcome"));
            Wait(TimeSpan.FromDays(1));
        }
        Assert.False(packs.HasPackage("Welcome"));
    }

    [Fact]
    public void PricesFollowWhatWasSpentLately()
    {
        var tier = Reloaded(User.Shop.PST);
        Assert.Equal(1, tier.Tier);
        var spender = JsonHelper.DeserializeObject<UserPriceSensitivity>("""{"m_Tier":3,"m_History":[1,3]}""");
        // The tier falls by at most one a week and stays at 1 once it gets there.
        Assert.Equal([3, 2, 1, 1], Weeks(spender));
        var saver = JsonHelper.DeserializeObject<UserPriceSensitivity>("""{"m_Tier":3}""");
        saver.OnPurchased(new ShopData(ForMoney));
        Assert.Equal([2, 1], Weeks(saver).Take(2));

        // Starts four weeks in turn and notes the tier after each. This changes the given player,
        // so each one can be used only once.
        static List<int> Weeks(UserPriceSensitivity player) => [.. Enumerable.Range(0, 4).Select(_ =>
        {
            player.OnStartWeek();
            return player.Tier;
        })];
    }
}
