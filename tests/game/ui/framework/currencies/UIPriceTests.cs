/*
 * Checks that a price button is grey while the player can't pay and clears once he can. The
 * constructor puts the button under the root and sets gems to 0, so each test starts from a known
 * balance; rewards and purchases then move it.
 */
using KOL.Vantor.Table;

namespace Tests;

public class UIPriceTests : LobbyWidgetTests
{
    readonly UIPrice price;
    readonly SceneObject button;

    public UIPriceTests()
    {
        button = Look.PriceButton(Place.Center(200, 62), out price, null);
        RootManager.Root.SceneObject.Add(button);
        User.Currency.SetValue(CurrencyKey.Currency_Gem, 0);
    }

    bool IsGrey => price.imageButton.Material == ResourceManager.UIGrayscale;

    static void Give(int gems) => RewardManager.Instance.ClearRewards().AddReward(RewardData.Create(ItemKey.Item_Gem, gems)).Receive(RSN.None, "");

    [Fact]
    public void ItFollowsWhatThePlayerHas()
    {
        price.Refresh(new Price(CurrencyKey.Currency_Gem, 10));
        Assert.True(IsGrey);
        Give(10);
        Assert.False(IsGrey);
        // The purchase leaves 9 of 10 gems while the button is inactive, so the button has to
        // catch up when it is switched on again.
        button.Active = false;
        PurchaseManager.Instance.Consume(new Price(CurrencyKey.Currency_Gem, 1), RSN.None, "");
        button.Active = true;
        Assert.True(IsGrey);
        // A store's price is paid elsewhere.
        price.Refresh("1.99");
        Give(1);
        Assert.False(IsGrey);
    }

    [Fact]
    public void AButtonThatTakesMoreThanItSaysAsksForAllOfIt()
    {
        User.Currency.SetValue(CurrencyKey.Currency_Egg_Basic, 0);
        price.Refresh(new Price(CurrencyKey.Currency_Gem, 10));
        // The 10 gems shown are covered below, but the egg isn't, so the button stays grey.
        price.Ask(new Price(CurrencyKey.Currency_Gem, 10), new Price(CurrencyKey.Currency_Egg_Basic, 1));
        Give(10);
        Assert.True(IsGrey);
    }
}
