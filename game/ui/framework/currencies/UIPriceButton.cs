/// <summary>A price with something over it while the player can't pay.</summary>
public partial class UIPriceButton : Component
{
    [MayBeMissing] public SceneObject goDisable;
    public UIPrice uiPrice;

    public void Refresh(Price price)
    {
        if (goDisable != null) goDisable.Active = !PurchaseManager.CanPurchase(price);
        uiPrice.Refresh(price);
    }
}
