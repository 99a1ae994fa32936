/// <summary>
/// Shows resources and experience boosters from the gem shop in two sections, whose frames Layout
/// creates and Sections passes to the base class.
/// </summary>
public class UIShopNavPanelGem : UIShopNavPanelSections
{
    public UIShopFrame resourceShopFrame;
    public UIShopFrame expBoosterShopFrame;

    protected override (UIShopFrame, ShopType, ShopSubType)[] Sections => [(resourceShopFrame, ShopType.Gem, ShopSubType.Resource), (expBoosterShopFrame, ShopType.Gem, ShopSubType.ExpBooster)];

    public override SceneObject Layout() => Shelf(UIShopFrame.Of<UIShopElement>(210, out resourceShopFrame), UIShopFrame.Of<UIShopElement>(210, out expBoosterShopFrame));
}
