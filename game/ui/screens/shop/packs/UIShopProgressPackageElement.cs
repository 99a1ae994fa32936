/// <summary>A pack that pays step by step. A press on its price buys it at once.</summary>
public partial class UIShopProgressPackageElement : UIShopElement
{
    /// <summary>
    /// The same text that the product popup gets from OpenState.ToString() for a press in the shop,
    /// so purchases from both places are recorded under one reason.
    /// </summary>
    const string Reason = nameof(ShopPackageOpenState.ClickInShop);

    [MayBeMissing] public ActiveToggler togglePurchased;
    public UIShopPackageRewardGroup rewardGroup;
    [MayBeMissing] public ActiveToggler toggleLimit;
    /// <summary>Leads to the list of steps.</summary>
    public SceneObject objGuide;
    public RectTransform rectWords;

    /// <summary>
    /// Serves the first setup and each later refresh of the pack, so everything it shows is worked
    /// out anew from the data.
    /// </summary>
    public override void Initialize(ShopData shopData)
    {
        base.Initialize(shopData);
        rewardGroup.Initialize(shopData.Key);
        objGuide.Active = !string.IsNullOrEmpty(TableShopData.progressPackGroupKey);
        // Without a guide button the words start 28 from the left instead of 104.
        rectWords.Place = WordsPlace(objGuide.Active);
        // Ownership goes by the group key, not the shop key, so products that share a group count
        // as owned together.
        var isOwned = User.Shop.ProgressPack.HasPackage(TableShopData.progressPackGroupKey);
        if (togglePurchased != null) togglePurchased.SetToggle(isOwned);
        // Both signs look alike, and one is enough.
        setter.toggleSoldOut.SetToggle(shopData.IsSoldOut && !isOwned);
        if (toggleLimit != null) toggleLimit.SetToggle(shopData.HasTimeOut);
    }

    public override void Release()
    {
        base.Release();
        rewardGroup.Release();
    }

    public override void OnPurchaseClick()
    {
        // Kept in a local because the result can come later, when Data may already hold another
        // product.
        var shopData = Data;
        LOG.PURCHASE.Send_PurcahseTry(shopData.Key, Reason);
        PurchaseManager.Instance.Purchase(shopData, result =>
        {
            // Anything but Success gives no goods and is recorded as a failure.
            if (result == PurchaseResult.Success)
            {
                Logic.Shop.Purchase(shopData);
                LOG.PURCHASE.Send_PurchaseSuccess(shopData.Key, Reason);
            }
            else LOG.PURCHASE.Send_PurchaseFail(shopData.Key, Reason);
        });
    }

    public void OnClickGuidePopup() =>
        UIPopupManager.Instance.TryOpenPopup("UIShopProgressPackageGuidePopup", new UIShopProgressPackageGuidePopupParam(Data.Key));
}
