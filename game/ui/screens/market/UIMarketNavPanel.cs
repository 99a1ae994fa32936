/// <summary>The market beside the shop.</summary>
public class UIMarketNavPanel : UINavPanel
{
    public UIMarketGroupNavSwitch selector;

    public override void OnInitialize(IEventParam eventParam)
    {
        base.OnInitialize(eventParam);
        selector.OnInitialize(eventParam);
        LOG.FTUES.Send(LOG.FIRST.OPEN_MARKET);
    }

    public override void OnRefresh()
    {
        base.OnRefresh();
        selector.OnRefresh();
    }

    public override void OnRelease()
    {
        base.OnRelease();
        selector.OnRelease();
    }

    public override void OnEnter()
    {
        base.OnEnter();
        selector.OnEnter();
    }

    public override void OnExit()
    {
        base.OnExit();
        selector.OnExit();
    }

    public override bool HasNotification() => User.Market.isNotification;

    public override SceneObject Layout() => new(nameof(UIMarketNavPanel), Place.Fill)
    {
        this,
        Look.Tabs(Place.Fill.Inset(14, 16, 14, 14), selector = new(), (LocalizeKey.Localize_ShopSection_5, new UIShopNavPanelMarket())),
    };
}

public class UIMarketGroupNavSwitch : UINavSwitch<UIMarketGroupNavSwitch.State>
{
    public enum State
    {
        Market = 0,
    }

    public override void OnSelect(int selection)
    {
        base.OnSelect(selection);
        ShopTab.Tell(TOUCH_EVENT_TYPE.MarketNav, MarketTabDetail(selection));
    }

    public static string MarketTabDetail(int selection) => ShopTab.NameOf<State>(selection);
}
