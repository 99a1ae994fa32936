/// <summary>A shelf of the shop.</summary>
public abstract class UIShopNavPanelBase() : UIGoodsNavPanel(EventName.Shop.OnRefresh, EventName.Shop.OnRefreshTimer)
{
    /// <summary>Somebody wants to see this product.</summary>
    public virtual void OnShortcut(ShopData shopData) { }
}
