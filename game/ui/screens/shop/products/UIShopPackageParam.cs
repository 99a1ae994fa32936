/// <summary>How a product came before the player.</summary>
public enum ShopPackageOpenState
{
    /// <summary>By itself, as an offer.</summary>
    ForceOpen = 0,
    ClickInShop = 1,
}

/// <summary>For the popups that sell one product.</summary>
public class UIShopPackageParam(ShopData shopData, ShopPackageOpenState openState, Action onClose)
{
    public Action m_OnClose = onClose;
    public ShopData ShopData = shopData;
    public ShopPackageOpenState OpenState = openState;
}
