/// <summary>Here for as long as it is open.</summary>
public class UIShopFlashPopup : UIShopOfferPopup
{
    protected override bool AsksBeforeClosing => true;

    public override void Initialize()
    {
        base.Initialize();
        USER_PROPERTY.IMPRESSION_COUNT();
    }

    protected override SceneObject[] Layout() => Offer();
}
