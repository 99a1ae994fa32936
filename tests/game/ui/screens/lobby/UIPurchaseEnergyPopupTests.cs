/*
 * Buys energy with gems through the purchase popup and checks who is told of it. Callbacks write
 * into one list, so its content shows which of them ran and how often.
 */
namespace Tests;

public class UIPurchaseEnergyPopupTests : LobbyWidgetTests
{
    readonly List<string> told = [];

    [Fact]
    public void WhoOpensItHearsOfItsOwnPurchase()
    {
        User.Currency.SetValue("Currency_Gem", 50);
        var energy = User.Currency.Energy.Balance;
        UIPopupUtility.OpenPurchasePopup(() => told.Add("first"));
        // Closing without buying must drop the first callback, or the later purchase would report
        // to it as well.
        Popups.ClosePopup();
        UIPopupUtility.OpenPurchasePopup(() => told.Add("second"));
        Popups.GetPopup<UIPurchaseEnergyPopup>().OnPurchaseClick();

        Assert.Equal(["second"], told);
        // The price is 20 gems, so 50 leaves 30.
        Assert.Equal(30, User.Currency.Gem.Balance);
        Assert.True(User.Currency.Energy.Balance > energy);
        Assert.Equal((false, true), (Popups.IsOpen<UIPurchaseEnergyPopup>(), Popups.IsOpen<UIRewardPopup>()));
    }

    [Fact]
    public void ItStaysOpenForThoseWhoCanNotPay()
    {
        // One gem short of the price: the button is grey, yet a press is still answered with a
        // toast.
        User.Currency.SetValue("Currency_Gem", 19);
        UIPopupUtility.OpenPurchasePopup(() => told.Add("bought"));
        var popup = Popups.GetPopup<UIPurchaseEnergyPopup>();
        Assert.Same(ResourceManager.UIGrayscale, popup.uiPrice.imageButton.Material);
        popup.OnPurchaseClick();
        Assert.Empty(told);
        Assert.Equal((19, Localize.Get("Localize_Toast_2")), (User.Currency.Gem.Balance, Toasts));
        Assert.True(Popups.IsOpen<UIPurchaseEnergyPopup>());
    }
}
