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
        Look.Element(Place.TopStrip(64).Inset(20, 0).Offset(0, -10), out marketTimer),
        Look.Scroll(Place.Fill.Inset(16, 84, 16, 16), (marketFrame = new()).Layout()),
    };
}
