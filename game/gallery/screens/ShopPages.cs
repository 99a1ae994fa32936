/*
 * Shows the shop and the popups in which a single offer is sold. The shop page stocks the player's
 * shop and market in Prepare. The detail, flash and lobby pages get their param from Selling with
 * a fixed shop key, and the package guide takes the key alone.
 */
namespace Gallery;

public class ShopPage : PopupPage<UIShopPopup>
{
    protected override void Prepare() => Stock();

    /// <summary>All offers that there are, and goods on the market.</summary>
    internal static void Stock()
    {
        // Each offer of the table is tried, and the market is filled separately after that.
        foreach (var offer in Table.ShopOffer.Values) Logic.Shop.TryStockProcess(offer);
        User.Market.Restock();
    }

    /// <summary>
    /// Makes its own ShopData that becomes active now, so these pages don't need Stock to have run.
    /// </summary>
    internal static object Selling(string shopKey) => new UIShopPackageParam(new ShopData(shopKey) { activateAt = FixedDateTime.UtcNow }, ShopPackageOpenState.ClickInShop, null);
}

public class ShopDetailSinglePage : PopupPage<UIShopDetailSinglePopup>
{
    protected override object Param => ShopPage.Selling("Shop_1100600_1");
}

public class ShopDetailMultiplePage : PopupPage<UIShopDetailMultiplePopup>
{
    protected override object Param => ShopPage.Selling("Shop_1400200_1");
}

public class ShopFlashPage : PopupPage<UIShopFlashPopup>
{
    protected override object Param => ShopPage.Selling("Shop_1400200_1");
}

public class ShopLobbyOfferPage : PopupPage<UIShopLobbyOfferPopup>
{
    protected override object Param => ShopPage.Selling("Shop_1300100_1");
}

public class ShopProgressPackageGuidePage : PopupPage<UIShopProgressPackageGuidePopup>
{
    protected override object Param => new UIShopProgressPackageGuidePopupParam("Shop_1300100_1");
}
