/*
 * Buys in the shop through its cards and popups and compares the balances, mails and markers
 * before and after. Shop starts the "shop" gallery and has to come first, because Shelf and Open
 * look for panels and popups that it has put into the world. Shortcut events lead to the shelf of
 * a product, and the loop runs between steps so that animations and locks on the buttons can end.
 * The tests cover daily limits, the simulated store, packs claimed in steps, market places, paid
 * refreshes and tabs of limited offers.
 */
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

    /// <summary>
    /// Shelves that are not selected are inactive, so the search has to include them.
    /// </summary>
    static T Shelf<T>() where T : UINavPanel => Open<UIShopPopup>().SceneObject.InChildren<T>(inactive: true);

    [Fact]
    public void AProductIsPaidGivenAndSoldOut()
    {
        Shop();
        // The shortcut leads to the shelf that holds the offer, and its cards are filled before
        // one is looked up.
        EventManager.UI.Send(EventName.Shop.OnPackageShortcut, Product("ShopOffer_1100200"));
        var card = Array.Find(Shelf<UIShopNavPanelGem>().resourceShopFrame.uiElements, card => card.Data?.TableShopData.offerKey == "ShopOffer_1100200");
        var (gems, eggs) = (User.Currency.GetValue(CurrencyKey.Currency_Gem), User.Currency.GetValue(CurrencyKey.Currency_Egg_Basic));
        // Three tries against a limit of two: 80 gems are two payments of 40, and 6 eggs are two
        // portions of 3.
        for (var i = 0; i < 3; i++)
        {
            card.OnPurchaseClick();
            Open<UIShopDetailSinglePopup>().OnClickPurchase();
            // A popup that is still open would lie over the next try; null means it has closed by
            // itself.
            if (Open<UIShopDetailSinglePopup>() is { } left) left.OnBtnClosePopup();
            Loop.Run(1);
        }
        // Only two a day.
        Assert.Equal((gems - 80, eggs + 6), (User.Currency.GetValue(CurrencyKey.Currency_Gem), User.Currency.GetValue(CurrencyKey.Currency_Egg_Basic)));
    }

    /// <summary>One product for money is there from the start, and nobody has to fear for it.</summary>
    [Fact]
    public void TheSimulatedStoreSaysWhatItIs()
    {
        Shop();
        // Single fails on none as well as on several, and returns the one product found.
        var product = Assert.Single(User.Shop.Products, static product => product.TableShopData.IsInAppPurchasesProduct());
        UIPopupManager.Instance.OpenPopup<UIShopDetailSinglePopup>(new UIShopPackageParam(product, ShopPackageOpenState.ClickInShop, null));
        var gems = User.Currency.GetValue(CurrencyKey.Currency_Gem);
        Assert.True(Open<UIShopDetailSinglePopup>().objSimulated.Active && !product.IsFree);
        Open<UIShopDetailSinglePopup>().OnClickPurchase();
        // The store may answer in real time, so each turn runs a frame and sleeps 10 ms. It ends
        // as soon as the product is bought, or after 300 turns, at least three seconds.
        for (var left = 300; left > 0 && product.CanPurchase(); left--)
        {
            Loop.RunFrame();
            Thread.Sleep(10);
        }
        Assert.Equal((1, gems + product.TableShopData.Rewards[0].Amount), (product.purchaseCount, User.Currency.GetValue(CurrencyKey.Currency_Gem)));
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
        // On the day of purchase the first step can be taken at once, while the second still has
        // to wait.
        Assert.Equal(["Receivable", "InProgress"], steps.Take(2).Select(step => step.GetState().ToString()));
        var mails = User.Mail.GetMailDatas().Count;
        steps.First().OnClickClaim();
        // The goods come as mail, so the number of new mails is what the first claim paid. The
        // second claim must not add to it.
        var paid = User.Mail.GetMailDatas().Count - mails;
        steps.First().OnClickClaim();
        Assert.True(paid > 0 && User.Mail.GetMailDatas().Count == mails + paid);
        Assert.Equal(1, User.Shop.ProgressPack.GetData("Welcome").step);

        // Tomorrow's row says when it comes.
        Loop.Run(1);
        // Single also makes sure that just one row announces the second day.
        var next = steps.Single(static step => step.txtCondition.text == "Day 2");
        Assert.True(next.txtState.SceneObject.ActiveInHierarchy && next.txtLeftTime.SceneObject.ActiveInHierarchy && next.txtLeftTime.text.Length > 0);
    }

    /// <summary>The mail saves. Goods in a save without their purchase could be taken once more.</summary>
    [Fact]
    public void APurchaseIsCountedBeforeItsGoodsAreSaved()
    {
        Shop();
        var present = Product("ShopOffer_1500200");
        // The count is read at the moment the mail arrives. If the goods went out first, the
        // listener would hear 0 instead of 1.
        var listener = new Listener(EventName.Mail.Receive, () => present.purchaseCount);
        EventManager.UI.Add(listener);
        Logic.Shop.Purchase(present);
        // One entry also means that the purchase sent its mail once.
        Assert.Equal([1], listener.Heard);
    }

    /// <summary>
    /// Calls look whenever the named event arrives and keeps the result, so that a state in the
    /// middle of an action can be checked afterwards. Other events are ignored.
    /// </summary>
    class Listener(string name, Func<int> look) : IEventListener
    {
        public readonly List<int> Heard = [];

        public void OnEvent(EventMessage msg)
        {
            if (msg.Msg == name) Heard.Add(look());
        }
    }

    [Fact]
    public void APackThatIsCollectedIsSoldOut()
    {
        Shop();
        var pack = Product("ShopOffer_1300100");
        EventManager.UI.Send(EventName.Shop.OnPackageShortcut, pack);
        Loop.Run(1);
        var card = Shelf<UIShopNavPanelProgress>().dailyProgressPackage.packageElement;
        card.OnPurchaseClick();
        // A pack that is bought but not fully claimed counts as purchased, not yet as sold out.
        Assert.Equal((true, false), (card.togglePurchased._Toggle, card.setter.toggleSoldOut._Toggle));
        while (User.Shop.ProgressPack.HasPackage("Welcome")) User.Shop.ProgressPack.OnClaim("Welcome");
        // The steps were claimed directly in the data, so the card has to be told to look again.
        EventManager.UI.Send(EventName.Shop.OnRefresh);
        Assert.Equal((false, true), (card.togglePurchased._Toggle, card.setter.toggleSoldOut._Toggle));
    }

    [Fact]
    public void ThePlacesOfTheMarketOpenOneAfterTheOther()
    {
        Shop().selector.OnSelect(UIShopNavSwitch.State.Market);
        var places = Shelf<UIShopNavPanelMarket>().marketFrame.uiElements;
        // Indexes start at 0: place 3 is open and shows a price, place 4 is the next to be
        // unlocked, and place 5 is still locked.
        Assert.Equal((true, false, false, true, true), (places[3].togglePrice._Toggle, places[3].toggleUnlockPurchase._Toggle, places[4].togglePrice._Toggle, places[4].toggleUnlockPurchase._Toggle, places[5].toggleLock._Toggle));

        // A locked place sells nothing.
        var gold = User.Currency.GetValue(CurrencyKey.Currency_Gold);
        places[5].OnPurchaseClick();
        Assert.Equal(gold, User.Currency.GetValue(CurrencyKey.Currency_Gold));
        // This press buys the place, not the goods in it. Five places are then open, and place 5
        // becomes the next on offer.
        places[4].OnPurchaseClick();
        Assert.Equal((5, true), (User.Market.openCount, places[5].toggleUnlockPurchase._Toggle));

        // Whoever presses once too often hasn't bought anything yet.
        places[4].OnPurchaseClick();
        Assert.False(Open<UIArtifactDetailMarketPopup>() != null || User.Market.Slots[4].IsSoldOut);
    }

    [Fact]
    public void AHastyHandPaysForNewGoodsOnce()
    {
        Shop().selector.OnSelect(UIShopNavSwitch.State.Market);
        var timer = Shelf<UIShopNavPanelMarket>().marketTimer;
        var gems = User.Currency.GetValue(CurrencyKey.Currency_Gem);
        timer.OnClickRefresh();
        // After 0.3 seconds the button still ignores a press, so a double click costs one price.
        Loop.Run(0.3f);
        timer.OnClickRefresh();
        Assert.Equal(gems - timer.price.price, User.Currency.GetValue(CurrencyKey.Currency_Gem));
        // Another second frees the button again, and the next press is paid as a second refresh.
        Loop.Run(1);
        timer.OnClickRefresh();
        Assert.Equal(gems - 2 * timer.price.price, User.Currency.GetValue(CurrencyKey.Currency_Gem));
    }

    [Fact]
    public void TabsFollowOffersThatComeAndGo()
    {
        Shop();
        // Expires the offers already there, so that the tabs hold nothing but what this test
        // brings.
        foreach (var old in User.Shop.Select(ShopType.Limited, ShopSubType.None, ShopSortType.None)) User.Shop.Expire(old);
        Open<UIShopPopup>().SceneObject.InChildren<UIShopGroupNavPanel>(inactive: true).selector.OnSelect(UIShopGroupNavSwitch.State.Limited);
        Loop.Run(0.5f);
        var shelf = Shelf<UIShopNavPanelLimited>();

        // The first comes while the empty shelf is open.
        Comes("Shop_1400600_1", 0);
        // With no offer selected before, the shelf has to open the one that arrives.
        Assert.Equal(("Shop_1400600_1", "Shop_1400600_1"), (Tabs(), shelf.shopFrame.Data.Key));

        Comes("Shop_1400700_1", 1);
        Comes("Shop_1400800_1", 2);
        // The later the time given to Comes, the further left the tab: minute 2, then 1, then 0.
        // The offer being looked at stays open although its tab has moved.
        Assert.Equal(("Shop_1400800_1 Shop_1400700_1 Shop_1400600_1", "Shop_1400600_1"), (Tabs(), shelf.shopFrame.Data.Key));

        shelf.bannerScroller.items[1].OnClick();
        Loop.Run(0.5f);
        Assert.Equal("Shop_1400700_1", shelf.shopFrame.Data.Key);

        // Another one goes.
        User.Shop.Expire(User.Shop.GetShopData("Shop_1400800_1"));
        EventManager.UI.Send(EventName.Shop.OnRefresh);
        Loop.Run(0.5f);
        // With the first tab gone, index 1 now means another offer than before, and the click must
        // follow the new order.
        shelf.bannerScroller.items[1].OnClick();
        Loop.Run(0.5f);
        Assert.Equal(("Shop_1400700_1 Shop_1400600_1", "Shop_1400600_1"), (Tabs(), shelf.shopFrame.Data.Key));

        // A quick swipe leads to the next one, however far it went.
        Comes("Shop_1400300_1", 2);
        shelf.bannerScroller.items[0].OnClick();
        Loop.Run(0.5f);
        // The swipe starts from the first tab, the newest offer, and 250 to the left must move on
        // by one tab only.
        Hand.Swipe(shelf.bannerScroller.items[0], new Vector2(-250, 0));
        Loop.Run(1);
        Assert.Equal(shelf.bannerScroller.items[1].Data, shelf.shopFrame.Data);

        // Inactive tabs are left out, since they may still hold the data of an offer that has
        // gone.
        string Tabs() => string.Join(" ", shelf.bannerScroller.items.Where(static tab => tab.SceneObject.Active).Select(static tab => tab.Data.Key));

        // Stocks an offer, announces it and gives the tabs half a second to settle before anything
        // is read.
        static void Comes(string key, int minute)
        {
            User.Shop.Stock(key, FixedDateTime.UtcNow.AddMinutes(minute));
            EventManager.UI.Send(EventName.Shop.OnRefresh);
            Loop.Run(0.5f);
        }
    }
}
