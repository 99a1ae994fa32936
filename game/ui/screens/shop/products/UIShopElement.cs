using KOL.Vantor.Table;

/// <summary>A product on a shelf of the shop. Pressed, it opens its details.</summary>
public partial class UIShopElement : UIDataElement<ShopData>
{
    /// <summary>Marks what can be taken for nothing.</summary>
    [MayBeMissing] public SceneObject goFreeNoti;
    public UIPrice uiPrice;
    [MayBeMissing] public UISetterShopElement setter;

    public TableShopData TableShopData => Data.TableShopData;

    public override void Initialize(ShopData shopData)
    {
        base.Initialize(shopData);
        uiPrice.Refresh(TableShopData);
        if (goFreeNoti != null) goFreeNoti.Active = shopData.IsFree && shopData.CanPurchase();
        if (setter != null) setter.Set(shopData);
    }

    public virtual void OnPurchaseClick()
    {
        var popup = TableShopData.Rewards.Count == 1 ? "UIShopDetailSinglePopup" : "UIShopDetailMultiplePopup";
        UIPopupManager.Instance.TryOpenPopup(popup, new UIShopPackageParam(Data, ShopPackageOpenState.ClickInShop, null));
    }

    /// <summary>The countdowns alone.</summary>
    public void RefreshTimer()
    {
        if (Data is not null && setter != null) setter.RefreshTime(Data);
    }
}
