namespace Tests;

public class PurchaseManagerTests : PlayerTests
{
    /// <summary>With 100 gold and 10 gems.</summary>
    [Theory]
    [InlineData(100, 10, PurchaseResult.Success, 0, 0)]
    [InlineData(60, 11, PurchaseResult.Failure, 100, 10)]
    [InlineData(101, 10, PurchaseResult.Failure, 100, 10)]
    public void AllIsPaidOrNothing(int gold, int gems, PurchaseResult expected, int goldLeft, int gemsLeft)
    {
        User.Currency.SetValue("Currency_Gold", 100);
        User.Currency.SetValue("Currency_Gem", 10);
        PurchaseResult? result = null;
        PurchaseManager.Instance.Purchase([new Price("Currency_Gold", gold), new Price("Currency_Gem", gems), Price.Free], RSN.Shop, "", done => result = done, PurchaseFailResponse.None);
        Assert.Equal((expected, goldLeft, gemsLeft), (result, User.Currency.Gold.Balance, User.Currency.Gem.Balance));
    }
}
