/*
 * Hands the valid rows of the purchase table to the store and names this object as the listener
 * for its answers. Until both static store references are set, product lookups give null, prices
 * are empty and a purchase fails at once. A purchase notes its id, callback and state before it
 * asks the store, so that they are in place whenever the answer comes.
 */
using KOL.Vantor.Table;

namespace BillingService;

/// <summary>Buys in a real app store, one purchase at a time.</summary>
public partial class BillingProduction(IStore store) : IBillingService
{
    public enum BillingState
    {
        None = 0,
        Purchase = 1,
        InitializeRestore = 2,
    }

    const string Google = "GooglePlay", Apple = "AppleAppStore";

    // Shared: there is one store, however many services ask it.
    static IStoreController storeController;
    static IExtensionProvider storeExtensionProvider;

    readonly List<string> restoreIds = [];

    /// <summary>What the purchases belong to that the store delivers.</summary>
    BillingState state = BillingState.Purchase;

    /// <summary>Paid for, and still to be granted.</summary>
    readonly List<Product> latePurchases = [];

    string runningProduct;
    Action<BillingResult, Product> onPurchase;

    public void Initialize() => store.Initialize([.. Table.InAppPurchases.Values.Where(row => !row.IsInvalid()).Select(Define)], this);

    public bool IsInitialized() => storeController is not null && storeExtensionProvider is not null;

    public bool IsRestoreProduct(string productId) => false;

    public Product GetProduct(string productId) => IsInitialized() ? storeController.WithId(productId) : null;

    public string GetProductLocalizedPriceName(string productId) => GetProduct(productId)?.Metadata.LocalizedPriceString ?? "";

    public string GetProductLocalizedPriceName(string productId, float discountRate) =>
        GetProduct(productId) is { } product ? product.Metadata.GetLocalizePriceOnDiscount(discountRate) : "";

    public void OnPurchase(string productId, Action<BillingResult, Product> onPurchase)
    {
        // The pattern refuses null as well, so an unready store or an unknown id ends here, before
        // the fields of a running purchase are overwritten.
        if (GetProduct(productId) is not { AvailableToPurchase: true } product)
        {
            onPurchase?.Invoke(BillingResult.Failed, null);
            return;
        }
        (runningProduct, this.onPurchase) = (productId, onPurchase);
        state = BillingState.Purchase;
        storeController.InitiatePurchase(product);
    }

    public void OnRestore(Action<string> onRestore, Action<bool> onRestoreComplete)
    {
        // True needs a ready store and at least one collected id. onRestore may be null,
        // onRestoreComplete may not.
        var any = IsInitialized() && restoreIds.Count > 0;
        if (any && onRestore is not null) restoreIds.ForEach(onRestore);
        onRestoreComplete(any);
    }

    /// <summary>
    /// Enum.Parse throws on a productType it can't read; the list is built first, so the store is
    /// then never asked.
    /// </summary>
    static ProductDefinition Define(TableInAppPurchasesData row) =>
        new(row.Key, Enum.Parse<ProductType>(row.productType), new Dictionary<string, string> { [Google] = row.google, [Apple] = row.apple });
}
