/*
 * Checks when a price counts as free and how prices are made from a row's lists. Currency and
 * amount both matter: Currency_Free is free even at 50, while 0 gold is not.
 */
namespace Tests;

public class PriceTests
{
    [Theory]
    [InlineData("Currency_Free", 50, true)]
    [InlineData("", 0, true)]
    [InlineData("", 5, false)]
    [InlineData("Currency_Gold", 0, false)]
    public void FreeIsWhatCostsNothing(string currency, int price, bool free) => Assert.Equal(free, new Price(currency, price).IsFree());

    [Fact]
    public void RowsGivePricesOfTheirOwn()
    {
        var prices = Price.ToArray(["Currency_Gold", "Currency_Gem"], [100, 0]);
        Assert.Empty(Price.ToArray([], []));
        // The gem has price 0 and is left out.
        Assert.Equal([("Currency_Gold", 100)], prices.Select(price => (price.currencyKey, price.price)));
        // Fractions are cut towards zero, so -2.9 becomes -2, not -3.
        Assert.Equal(-2, new Price("Currency_Gold", -2.9f));
    }
}
