using KOL.Vantor.Table;

/// <summary>A package with what is in it, and how often it was bought.</summary>
public partial class UIShopLimitedPackageElement : UIShopElement
{
    public UIItemElement[] uiRewards;
    public Label txtLimited;

    public override void Initialize(ShopData shopData)
    {
        base.Initialize(shopData);
        UIUtility.ActivateElements(uiRewards, TableShopData.Rewards, (_, element, reward) => element.Initialize(reward));
        txtLimited.Text = $"{Localize.Get(LocalizeKey.Localize_Common_PurchaseLimited)} : {shopData.purchaseCount}/{shopData.TableShopOfferData.purchaseLimit}";
    }
}
