/// <summary>The shelves of the shop.</summary>
public class UIShopGroupNavPanel : UINavPanel, IEventListener
{
    public UIShopGroupNavSwitch selector;

    public override void OnInitialize(IEventParam eventParam)
    {
        // Has its counterpart in OnRelease; without that the manager would keep sending events to
        // a released panel.
        EventManager.UI.Add(this);
        base.OnInitialize(eventParam);
        selector.OnInitialize(eventParam);
        selector.UpdateNotification();
    }

    public override void OnRefresh()
    {
        base.OnRefresh();
        selector.OnRefresh();
        selector.UpdateNotification();
    }

    public override void OnRelease()
    {
        EventManager.UI.Remove(this);
        base.OnRelease();
        selector.OnRelease();
    }

    public void OnEvent(EventMessage msg)
    {
        // A shortcut whose parameter is not a product is ignored.
        if (msg.Msg == EventName.Shop.OnPackageShortcut && msg.InParams is EventParam<ShopData> product) selector.OnShortcut(product.item1);
        else if (msg.Msg == EventName.Shop.OnRefresh) selector.UpdateNotification();
    }

    /// <summary>
    /// The order of the tabs is their index. It must match both State and
    /// ConvertShopTypeToSelectIndex, or a shortcut opens the wrong shelf.
    /// </summary>
    public override SceneObject Layout() => new(nameof(UIShopGroupNavPanel), Place.Fill)
    {
        this,
        Look.Tabs(Place.Fill.Inset(14, 16, 14, 14), selector = new(),
            (LocalizeKey.Localize_ShopSection_2, new UIShopNavPanelPackage()),
            (LocalizeKey.Localize_ShopSection_3, new UIShopNavPanelBank()),
            (LocalizeKey.Localize_ShopSection_4, new UIShopNavPanelGem()),
            (LocalizeKey.Localize_ShopSection_6, new UIShopNavPanelProgress()),
            (LocalizeKey.Localize_ShopSection_1, new UIShopNavPanelLimited())),
    };
}

/// <summary>
/// Switches between the shelves by index, reports each selection through ShopTab, and leads a
/// shortcut to the shelf that sells the product.
/// </summary>
public class UIShopGroupNavSwitch : UINavSwitch<UIShopGroupNavSwitch.State>
{
    public enum State
    {
        Package = 0,
        Bank = 1,
        Gem = 2,
        Progress = 3,
        Limited = 4,
    }

    public override void OnSelect(int selection)
    {
        base.OnSelect(selection);
        ShopTab.Tell(TOUCH_EVENT_TYPE.ShopNav, ShopTabDetail(selection));
    }

    public static string ShopTabDetail(int selection) => ShopTab.NameOf<State>(selection);

    public void OnShortcut(ShopData shopData)
    {
        // Without a product the shelf stays as it is.
        if (shopData is null) return;
        // The shelf is selected first, because the next line takes the panel from Selection. A
        // panel that is no UIShopNavPanelBase is opened but not told about the product.
        OnSelect(ConvertShopTypeToSelectIndex(shopData.TableShopData.type));
        (uiNavBinders[Selection].panel as UIShopNavPanelBase)?.OnShortcut(shopData);
    }

    /// <summary>
    /// A product of type Progress leads to 3, for example. A type without a shelf throws, so a new
    /// shelf needs its entry here, in State and in the tabs.
    /// </summary>
    public static int ConvertShopTypeToSelectIndex(ShopType shopType) => shopType switch
    {
        ShopType.Package => 0,
        ShopType.Bank => 1,
        ShopType.Gem => 2,
        ShopType.Progress => 3,
        ShopType.Limited => 4,
        _ => throw new ArgumentOutOfRangeException(nameof(shopType), shopType, "It has no shelf of its own."),
    };
}
