using KOL.Vantor.Table;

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

public abstract class UIMarketNavPanelBase : UINavPanel, IEventListener
{
    public override CurrencyState[] Currencies => [CurrencyState.On(CurrencyKey.Currency_Gold), CurrencyState.On(CurrencyKey.Currency_Gem)];

    public override void OnEnter()
    {
        base.OnEnter();
        EventManager.UI.Add(this);
    }

    public override void OnExit()
    {
        EventManager.UI.Remove(this);
        base.OnExit();
    }

    public virtual void OnRefreshTimer() { }

    public virtual void OnEvent(EventMessage msg)
    {
        if (msg.Msg == EventName.Market.OnRefresh) OnRefresh();
        else if (msg.Msg == EventName.Market.OnRefreshTimer) OnRefreshTimer();
    }
}

public class UIShopNavPanelMarket : UIMarketNavPanelBase
{
    public UIShopMarketFrame marketFrame;
    public UIMarketTimer marketTimer;

    public override void OnEnter()
    {
        base.OnEnter();
        marketFrame.Initialize(ShopType.Market);
        marketTimer.Refresh();
        User.Market.isNotification = false;
        NotificationBadge.Notify(BadgeType.ShopMarket);
    }

    public override void OnExit()
    {
        base.OnExit();
        marketFrame.Release();
    }

    public override void OnRefresh()
    {
        base.OnRefresh();
        marketFrame.Refresh();
    }

    public override void OnRefreshTimer() => marketTimer.Refresh();

    public override SceneObject Layout() => new(nameof(UIShopNavPanelMarket), Place.Fill)
    {
        this,
        Look.Element(Place.TopStrip(64).Inset(20, 0, 20, 0).Offset(0, -10), out marketTimer),
        Look.Scroll(Place.Fill.Inset(16, 84, 16, 16), (marketFrame = new()).Layout()),
    };
}

public class UIShopMarketFrame : UIEntity, IWidget
{
    const int Cells = 20;

    [MayBeMissing] public UIText textSection;
    public UIMarketElement[] uiElements;

    public TableShopSectionData TableShopSectionData { get; private set; }
    public ShopType ShopType { get; private set; }

    public void Initialize(ShopType shopType)
    {
        base.Initialize();
        ShopType = shopType;
        TableShopSectionData = Table.ShopSection.GetData(shopType);
        Refresh();
    }

    public void Refresh()
    {
        if (textSection != null) textSection.text = Localize.Get(TableShopSectionData.name);
        UIUtility.ActivateElements(uiElements, User.Market.Slots, static (_, element, slot) => element.Initialize(slot));
    }

    public override void Release()
    {
        base.Release();
        foreach (var element in uiElements) element.Release();
    }

    public SceneObject Layout() => new(nameof(UIShopMarketFrame), Place.TopStrip(0))
    {
        this,
        new FitContent { Width = false },
        new GridLayout { CellSize = new Vector2(196, 290), Spacing = new Vector2(14, 14), Align = Align.Top },
        Look.Elements(Cells, out uiElements),
    };
}

/// <summary>Until new goods come, and what it costs not to wait.</summary>
public class UIMarketTimer : Component, IWidget
{
    public UIText txtPrice;
    public UIText txtLeftTime;

    /// <summary>The new goods have to be seen before they can be sent away for more.</summary>
    TimeToLook restocked;

    public Price price => Logic.Market.GetRerollPrice();

    public void Refresh()
    {
        txtPrice.text = price.price.ToString();
        var left = User.Market.GetResetRemainingTime();
        txtLeftTime.text = Localize.Format(LocalizeKey.Localize_Common_RefreshIn, UtilTime.ToString(left > TimeSpan.Zero ? left : TimeSpan.Zero));
    }

    public void OnClickRefresh()
    {
        if (restocked.IsRunning) return;
        PurchaseManager.Buy(price, RSN.Market, "MarketRefresh", () =>
        {
            restocked.Begin();
            Logic.Market.OnClickRestock();
            Refresh();
        });
    }

    public SceneObject Layout()
    {
        var reroll = Look.PriceButton(Place.Right(340, 60), "Currency_Gem", clicked: OnClickRefresh).Named("Reroll");
        reroll.Children[0].As("Number", out txtPrice);
        reroll.Children[0].Add(Look.Number(Place.Left(0, 40), LocalizeKey.Localize_Common_RefreshNow));
        reroll.Children[0].Children[^1].MoveToBack();
        return new(nameof(UIMarketTimer), Place.Fill) { this, Look.Body(Place.Fill.Inset(10, 0, 360, 0), align: Align.Left).As(out txtLeftTime), reroll };
    }
}
