namespace BillingService;

// What the store tells.
public partial class BillingProduction : IStoreListener
{
    public void OnInitialized(IStoreController controller, IExtensionProvider extensions)
    {
        storeController = controller;
        storeExtensionProvider = extensions;
        if (extensions?.Apple is not { } apple) return;
        restoreIds.Clear();
        state = BillingState.InitializeRestore;
        apple.RestoreTransactions(_ => state = BillingState.None);
    }

    public void OnInitializeFailed(InitializationFailureReason error) => OnInitializeFailed(error, "NO_MESSAGE");

    public void OnInitializeFailed(InitializationFailureReason error, string message) => EngineLog.Error($"OnInitializeFailed: {message} ({error})");

    /// <summary>The store forgets a purchase only when the player has got the goods.</summary>
    public PurchaseProcessingResult ProcessPurchase(PurchaseEventArgs args)
    {
        var product = args.PurchasedProduct;
        var id = product.Definition.Id;
        switch (state)
        {
            // What was begun and never granted is no old possession.
            case BillingState.InitializeRestore when !BegunPurchases.Contains(id):
                restoreIds.Add(id);
                return PurchaseProcessingResult.Complete;
            case BillingState.Purchase when TakeCallback(id) is { } granted:
                granted(BillingResult.Purchased, product);
                BegunPurchases.Remove(id);
                return PurchaseProcessingResult.Complete;
            default:
                return BegunPurchases.TryGrant(id) ? PurchaseProcessingResult.Complete : PurchaseProcessingResult.Pending;
        }
    }

    public void OnPurchaseFailed(Product product, PurchaseFailureDescription failureDescription) =>
        OnPurchaseFailed(product, failureDescription?.Reason ?? PurchaseFailureReason.Unknown);

    public void OnPurchaseFailed(Product product, PurchaseFailureReason failureReason)
    {
        // The store has taken the money already.
        var paid = failureReason == PurchaseFailureReason.DuplicateTransaction;
        var id = product?.Definition.Id ?? purchasedId;
        TakeCallback(id)?.Invoke(paid ? BillingResult.Purchased : BillingResult.Failed, paid ? product : null);
        if (id is not null) BegunPurchases.Remove(id);
    }

    /// <summary>Once, and for its own product alone, or a purchase that comes late would be granted to whoever bought last.</summary>
    Action<BillingResult, Product> TakeCallback(string productId)
    {
        if (productId != purchasedId) return null;
        var callback = onPurchase;
        (purchasedId, onPurchase) = (null, null);
        return callback;
    }
}
