/// <summary>
/// Shows packages in a single section of wide cards, and asks for a notification while a free one
/// can be claimed.
/// </summary>
public class UIShopNavPanelPackage : UIShopNavPanelSections
{
    public UIShopFrame shopFrame;

    protected override (UIShopFrame, ShopType, ShopSubType)[] Sections => [(shopFrame, ShopType.Package, ShopSubType.None)];

    public override bool HasNotification() => Logic.Shop.HasFreeClaimableProdcut(ShopType.Package);

    public override SceneObject Layout() => Shelf(UIShopFrame.Of<UIShopLimitedPackageElement>(UIShopLimitedPackageElement.WideCard, out shopFrame));
}
