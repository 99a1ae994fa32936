/*
 * Checks that PurchaseManager takes either the full payment or none, and that it refuses before
 * paying when the goods can't be given. Purchase reports through a callback that has run by the
 * time the call returns, so the tests read the result right after it. Handing over the goods isn't
 * the manager's work: that happens in the callback, through Logic.Shop.
 */
namespace Tests;

public class PurchaseManagerTests : PlayerTests
{
    /// <summary>
    /// xUnit creates the class anew for each case, so the objects are placed and initialized before
    /// every purchase.
    /// </summary>
    public PurchaseManagerTests()
    {
        ObjectManager.Layout().Place();
        ObjectManager.Instance.Initialize();
    }

    /// <summary>With 100 gold and 10 gems.</summary>
    [Theory]
    [InlineData(100, 10, PurchaseResult.Success, 0, 0)]
    [InlineData(60, 11, PurchaseResult.Failure, 100, 10)]
    [InlineData(101, 10, PurchaseResult.Failure, 100, 10)]
    public void AllIsPaidOrNothing(int gold, int gems, PurchaseResult expected, int goldLeft, int gemsLeft)
    {
        User.Currency.SetValue("Currency_Gold", 100);
        User.Currency.SetValue("Currency_Gem", 10);
        // Stays null if the callback is never called, which fails the comparison as well.
        PurchaseResult? result = null;
        // 60 gold could be paid, but 11 gems can't, so the gold must remain at 100. Paying exactly
        // what is there succeeds and leaves 0, and the free price neither blocks nor costs
        // anything.
        PurchaseManager.Instance.Purchase([new Price("Currency_Gold", gold), new Price("Currency_Gem", gems), Price.Free], RSN.Shop, "", done => result = done, PurchaseFailResponse.None);
        Assert.Equal((expected, goldLeft, gemsLeft), (result, User.Currency.Gold.Balance, User.Currency.Gem.Balance));
    }

    [Fact]
    public void TwoPricesInOneCurrencyCountTogether()
    {
        User.Currency.SetValue("Currency_Gold", 100);
        // Each price alone fits into 100, but together they are 120. The callback of Buy stands
        // for success, so reaching it fails the test.
        PurchaseManager.Buy([new Price("Currency_Gold", 60), new Price("Currency_Gold", 60)], RSN.Shop, "", () => Assert.Fail("There isn't enough gold."));
        Assert.Equal(100, User.Currency.Gold.Balance);
    }

    /// <summary>One that is sold out, a pack that the player holds already, and real money while nothing can be saved.</summary>
    [Theory]
    [InlineData("Shop_1000700_1", 1, false, false)]
    [InlineData("Shop_1300200_1", 0, true, false)]
    [InlineData("Shop_1400100_2", 0, false, true)]
    public void WhatCantBeGivenIsNotPaid(string key, int bought, bool isHeld, bool isLocked)
    {
        // There is plenty of money, so that a refusal comes from the product's state and not from
        // its price.
        User.Currency.SetValue("Currency_Gold", 100_000);
        User.Currency.SetValue("Currency_Gem", 1000);
        var product = new ShopData(key) { purchaseCount = bought };
        if (isHeld) User.Shop.ProgressPack.Purchase(product);
        DataManager.IsLockSaveData = isLocked;
        PurchaseResult? result = null;
        PurchaseManager.Instance.Purchase(product, done => result = done);
        Assert.Equal((PurchaseResult.Failure, 100_000, 1000), (result, User.Currency.Gold.Balance, User.Currency.Gem.Balance));
    }

    [Fact]
    public void ABoughtProductIsGivenAndCounted()
    {
        User.Currency.SetValue("Currency_Gold", 2000);
        User.Shop.Stock("Shop_1000700_1", Monday);
        var product = User.Shop.GetShopData("Shop_1000700_1");
        var gems = User.Currency.Gem.Balance;
        // The manager takes the 2000 gold, then the callback gives the 10 gems and counts the
        // purchase. That count is what makes CanPurchase false afterwards.
        PurchaseManager.Instance.Purchase(product, _ => Logic.Shop.Purchase(product));
        Assert.Equal((0, gems + 10, false), (User.Currency.Gold.Balance, User.Currency.Gem.Balance, product.CanPurchase()));
    }
}
