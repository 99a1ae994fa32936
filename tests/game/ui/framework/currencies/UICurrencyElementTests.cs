/*
 * Checks the widget that shows one currency: how it writes the amount, whether it offers a
 * purchase, and how it counts up to a new value. Amounts are set in the player's save, and the
 * widget reads them on Initialize or TweenCurrency.
 */
namespace Tests;

public class UICurrencyElementTests : LobbyWidgetTests
{
    readonly UICurrencyElement slot;

    public UICurrencyElementTests() => slot = Show(new UICurrencyElement());

    [Theory]
    [InlineData("Currency_Gold", 9999, false, "9999")]
    [InlineData("Currency_Gold", 12500, false, "12500")]
    [InlineData("Currency_Gold", 12500, true, "12.5K")]
    [InlineData("Currency_Gem", 12500, true, "12500")]
    [InlineData("Currency_Energy", 35, true, "35 / 60")]
    public void OnlyGoldIsShortened(string key, int amount, bool isShort, string expected)
    {
        // This switch is static and shared with other tests, so it is set back to true at the end.
        UtilNumber.useShortNumber = isShort;
        User.Currency.SetValue(key, amount);
        slot.Initialize(key);
        Assert.Equal(expected, slot.textAmount.text);
        // Energy alone can be bought here, and it alone is written with its maximum.
        Assert.Equal(key == "Currency_Energy", slot.objPurchase.Active);
        UtilNumber.useShortNumber = true;
    }

    /// <summary>New levels bring energy on top of what there is.</summary>
    [Theory]
    [InlineData(219)]
    [InlineData(1219)]
    public void TheEnergyOfTheHighestLevelFits(int amount)
    {
        // The highest level has the longest maximum to write. The amount is set afterwards,
        // because the new levels add energy of their own.
        User.Account.AddLevel(User.Account.MaxLevel - User.Account.Level);
        User.Currency.SetValue("Currency_Energy", amount);
        slot.Initialize("Currency_Energy");
        // Gives the label time to be laid out before it is asked whether the text fits.
        Loop.Run(0.1f);
        Assert.True(slot.textAmount.Get<Label>().IsWhole, slot.textAmount.text);
    }

    [Fact]
    public void ItSellsEnergyInOneWindow()
    {
        slot.Initialize("Currency_Energy");
        // The second click must not open another window over the first.
        for (var times = 0; times < 2; times++) slot.OnClickPurchase();
        Assert.Single(Popups.OpenPopups);
    }

    [Fact]
    public void ItCountsInAPauseAndIsNeverLeftOnTheWay()
    {
        slot.Initialize("Currency_Gem");
        User.Currency.SetValue("Currency_Gem", 100);
        User.Currency.SetValue("Currency_Gem", 160);
        slot.TweenCurrency();
        Loop.Run(0.15f);
        // Strictly between 100 and 160, so the number is really counting and has neither stood
        // still nor jumped.
        Assert.InRange(int.Parse(slot.textAmount.text), 101, 159);
        Loop.Run(0.3f);
        Assert.Equal("160", slot.textAmount.text);

        User.Currency.AddValue("Currency_Gem", 5);
        slot.TweenCurrency();
        // Switching the widget off in the middle must write the final 165 at once, as no further
        // frame would do it.
        slot.SceneObject.Active = false;
        Assert.Equal("165", slot.textAmount.text);
    }
}
