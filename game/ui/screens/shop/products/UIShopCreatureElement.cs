/// <summary>A creature that can be bought once.</summary>
public partial class UIShopCreatureElement : UIShopSingleElement
{
    public SceneObject goSoldOut;

    public override void Initialize(ShopData shopData)
    {
        base.Initialize(shopData);
        goSoldOut.Active = shopData.purchaseCount > 0;
    }
}
