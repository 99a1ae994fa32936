/// <summary>Does one thing when its price can be paid and another when not. Whoever handles the first also takes the price.</summary>
public class PurchaseButton : ButtonEx
{
    public delegate void PurchaseFailureHandler();
    public delegate void PurchaseSuccessHandler();

    public PurchaseFailureHandler OnPurchaseFailed;
    public PurchaseSuccessHandler OnPurchaseSucceed;
    [MayBeMissing] public UIPrice uiPrice;

    public PurchaseButton() => Clicked = OnClick;

    public Price Price { get; private set; }

    /// <summary>In place of all handlers that it had.</summary>
    public void Initialize(Price price, PurchaseSuccessHandler onPurchaseSucceed, PurchaseFailureHandler onPurchaseFailed)
    {
        Price = price;
        OnPurchaseSucceed = onPurchaseSucceed;
        OnPurchaseFailed = onPurchaseFailed;
        if (uiPrice != null) uiPrice.Refresh(price);
    }

    public void OnClick()
    {
        if (PurchaseManager.CanPurchase(Price)) OnPurchaseSucceed?.Invoke();
        else OnPurchaseFailed?.Invoke();
    }
}
