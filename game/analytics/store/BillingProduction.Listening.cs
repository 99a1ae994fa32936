/*
 * Receives the store's messages and decides who gets the goods and when the store may forget a
 * purchase. A delivery goes first to the callback of the running purchase, then to the list of
 * restored ids, then to BegunPurchases. What nobody can grant yet waits in latePurchases, and the
 * store keeps it pending until GrantLatePurchases succeeds.
 */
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
        // Set before RestoreTransactions, so that deliveries during the restoring are recognised
        // by ProcessPurchase. The state ends when the store reports back, whatever the result.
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
        if (TakeCallback(product) is { } granted)
        {
            granted(BillingResult.Purchased, product);
            return PurchaseProcessingResult.Complete;
        }
        // While restoring, a product that was never begun on this device is only noted as
        // restored. One that was begun is an unfinished purchase and goes on to be granted below.
        if (state == BillingState.InitializeRestore && !BegunPurchases.Has(id))
        {
            restoreIds.Add(id);
            return PurchaseProcessingResult.Complete;
        }
        if (BegunPurchases.TryGrant(id)) return PurchaseProcessingResult.Complete;
        // Pending makes the store keep the purchase, and the product is kept here so that it can
        // be confirmed later.
        latePurchases.Add(product);
        return PurchaseProcessingResult.Pending;
    }

    /// <summary>Those that the store delivered before anybody could grant them.</summary>
    public void GrantLatePurchases()
    {
        // Goes through a copy, because Confirm removes entries from latePurchases during the loop.
        foreach (var product in latePurchases.ToArray())
            if (BegunPurchases.TryGrant(product.Definition.Id)) Confirm(product);
    }

    public void OnPurchaseFailed(Product product, PurchaseFailureDescription failureDescription) =>
        OnPurchaseFailed(product, failureDescription?.Reason ?? PurchaseFailureReason.Unknown);

    public void OnPurchaseFailed(Product product, PurchaseFailureReason failureReason)
    {
        // Without a waiting callback, or for a product other than the running one, the failure is
        // dropped.
        if (TakeCallback(product) is not { } callback) return;
        if (failureReason != PurchaseFailureReason.DuplicateTransaction)
        {
            callback(BillingResult.Failed, null);
            return;
        }
        // The store has taken the money before and still holds the purchase.
        callback(BillingResult.Purchased, product);
        // Confirmed only after the callback, so if that throws, the store still holds the
        // purchase.
        if (product is not null) Confirm(product);
    }

    void Confirm(Product product)
    {
        latePurchases.RemoveAll(late => late.Definition.Id == product.Definition.Id);
        storeController.ConfirmPendingPurchase(product);
    }

    /// <summary>That of the running purchase, once: another product that comes late must not pass for it.</summary>
    Action<BillingResult, Product> TakeCallback(Product product)
    {
        // A message without a product is taken to be about the running purchase; one with another
        // id leaves the callback in place.
        if (product is not null && product.Definition.Id != runningProduct) return null;
        var callback = onPurchase;
        // Cleared before the caller runs the callback, so a second message finds null and can't
        // grant the same purchase twice through it.
        onPurchase = null;
        return callback;
    }
}
