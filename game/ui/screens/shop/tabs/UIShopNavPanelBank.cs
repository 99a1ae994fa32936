/// <summary>
/// Shows skill books and gems from the bank in two sections, whose frames Layout creates and
/// Sections passes to the base class.
/// </summary>
public class UIShopNavPanelBank : UIShopNavPanelSections
{
    public UIShopFrame skillBookFrame;
    public UIShopFrame gemFrame;

    protected override (UIShopFrame, ShopType, ShopSubType)[] Sections => [(skillBookFrame, ShopType.Bank, ShopSubType.SkillBook), (gemFrame, ShopType.Bank, ShopSubType.Gem)];

    public override SceneObject Layout() => Shelf(UIShopFrame.Of<UIShopElement>(210, out skillBookFrame), UIShopFrame.Of<UIShopElement>(210, out gemFrame));
}
