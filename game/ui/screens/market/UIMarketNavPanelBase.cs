/// <summary>A shelf of the market.</summary>
public abstract class UIMarketNavPanelBase() : UIGoodsNavPanel(EventName.Market.OnRefresh, EventName.Market.OnRefreshTimer);
