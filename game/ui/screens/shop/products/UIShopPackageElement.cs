/// <summary>A package that is only looked at here.</summary>
public class UIShopPackageElement : UIShopElement
{
    public override void OnPurchaseClick() { }
}
