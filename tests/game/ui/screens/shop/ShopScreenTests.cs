using Gallery;
using KOL.Vantor.Table;

namespace Tests;

/// <summary>As a player buys: by touching cards.</summary>
public class ShopScreenTests : WorldTests
{
    static T Open<T>() where T : BaseUIPopup => UIPopupManager.Instance.GetPopup<T>();

    static ShopData Product(string offer) => User.Shop.GetProductByOfferKey(offer);

    static UIShopPopup Shop()
    {
        GalleryShow.Start("shop");
        Loop.RunFrame();
        return Open<UIShopPopup>();
    }

    static T Shelf<T>() where T : UINavPanel => Open<UIShopPopup>().SceneObject.InChildren<T>(inactive: true);

    [Fact]
    public void AProductIsPaidGivenAndSoldOut()
    {
        Shop();
        EventManager.UI.Send(EventName.Shop.OnPackageShortcut, Product("ShopOffer_1100200"));
        var card = Array.Find(Shelf<UIShopNavPanelGem>().resourceShopFrame.uiElements, card => card.Data?.TableShopData.offerKey == "ShopOffer_1100200");
        var (gems, eggs) = (User.Currency.GetValue(CurrencyKey.Currency_Gem), User.Currency.GetValue(CurrencyKey.Currency_Egg_Basic));
        for (var i = 0; i < 3; i++)
        {
            card.OnPurchaseClick();
            Open<UIShopDetailSinglePopup>().OnClickPurchase();
            if (Open<UIShopDetailSinglePopup>() is { } left) left.OnBtnClosePopup();
            Loop.Run(1);
        }
        // Only two a day.
        Assert.Equal((gems - 80, eggs + 6), (User.Currency.GetValue(CurrencyKey.Currency_Gem), User.Currency.GetValue(CurrencyKey.Currency_Egg_Basic)));
    }

    [Fact]
    public void AStepOfAPackIsClaimedOnceADay()
    {
        Shop();
        var pack = Product("ShopOffer_1300100");
        EventManager.UI.Send(EventName.Shop.OnPackageShortcut, pack);
        Loop.Run(1);
        Shelf<UIShopNavPanelProgress>().dailyProgressPackage.packageElement.OnPurchaseClick();
        Loop.Run(1);
        var steps = Open<UIShopPopup>().SceneObject.AllInChildren<UIShopProgressPackageRewardElement>();
        Assert.Equal(["Receivable", "InProgress"], steps.Take(2).Select(step => step.GetState().ToString()));
        var mails = User.Mail.GetMailDatas().Count;
        steps.First().OnClickClaim();
        var paid = User.Mail.GetMailDatas().Count - mails;
        steps.First().OnClickClaim();
        Assert.True(paid > 0 && User.Mail.GetMailDatas().Count == mails + paid);
        Assert.Equal(1, User.Shop.ProgressPack.GetData("Welcome").step);
    }

    [Fact]
    public void ThePlacesOfTheMarketOpenOneAfterTheOther()
    {
        Shop().selector.OnSelect(UIShopNavSwitch.State.Market);
        var places = Shelf<UIShopNavPanelMarket>().marketFrame.uiElements;
        Assert.Equal((true, false, false, true, true), (places[3].togglePrice._Toggle, places[3].toggleUnlockPurchase._Toggle, places[4].togglePrice._Toggle, places[4].toggleUnlockPurchase._Toggle, places[5].toggleLock._Toggle));

        // A locked place sells nothing.
        var gold = User.Currency.GetValue(CurrencyKey.Currency_Gold);
        places[5].OnPurchaseClick();
        Assert.Equal(gold, User.Currency.GetValue(CurrencyKey.Currency_Gold));
        places[4].OnPurchaseClick();
        Assert.Equal((5, true), (User.Market.openCount, places[5].toggleUnlockPurchase._Toggle));
    }
}
