/// <summary>Everything that can be bought: the shop and the market.</summary>
public class UIShopPopup : BaseUIPopup
{
    public UIShopNavSwitch selector;

    public override void Initialize()
    {
        base.Initialize();
        // This popup has no parameter, so nothing here asks for a certain tab.
        selector.OnInitialize(null);
        LOG.FTUES.Send(LOG.FIRST.OPEN_SHOP);
    }

    public override void Release()
    {
        base.Release();
        selector.OnRelease();
    }

    public override void Refresh()
    {
        base.Refresh();
        selector.OnRefresh();
    }

    /// <summary>The tabs stand on the header, so that the shelves have more room.</summary>
    protected override SceneObject[] Layout() =>
    [
        Look.Shade(),
        Look.Screen(LocalizeKey.Localize_ContentName_Shop, OnClosePopup,
            Look.Tabs(Place.Fill.Inset(14, 24, 14, 14), selector = new(),
                (LocalizeKey.Localize_ShopCategory_1, new UIShopGroupNavPanel()),
                (LocalizeKey.Localize_ShopCategory_2, new UIMarketNavPanel()))),
    ];
}

public class UIShopNavSwitch : UINavSwitch<UIShopNavSwitch.State>
{
    /// <summary>
    /// The numbers are the positions of the tabs in UIShopPopup.Layout, and the names go into the
    /// records, so renaming one changes what is recorded.
    /// </summary>
    public enum State
    {
        Shop = 0,
        Market = 1,
    }

    /// <summary>
    /// Every selection passes through here, OnSelectShop included, and is recorded after the base
    /// class has switched the page.
    /// </summary>
    public override void OnSelect(int selection)
    {
        base.OnSelect(selection);
        ShopTab.Tell(TOUCH_EVENT_TYPE.ShopNav, ShopTabDetail(selection));
    }

    /// <summary>
    /// 0 gives Shop and 1 gives Market; a number without a tab, such as 5, gives UnknownTabName and
    /// a warning in the log.
    /// </summary>
    public static string ShopTabDetail(int selection) => ShopTab.NameOf<State>(selection);

    public void OnSelectShop() => OnSelect(0);
}
