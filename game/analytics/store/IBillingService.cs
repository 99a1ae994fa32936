namespace BillingService;

/// <summary>Sells products of the table InAppPurchases, which are known by the names of their rows.</summary>
public interface IBillingService
{
    void Initialize();
    bool IsInitialized();
    bool IsRestoreProduct(string productId);

    /// <summary>Null for one that isn't sold.</summary>
    Product GetProduct(string productId);

    string GetProductLocalizedPriceName(string productId);

    /// <summary>What it would cost without the discount. 0.5 is half off.</summary>
    string GetProductLocalizedPriceName(string productId, float discountRate);

    void OnPurchase(string productId, Action<BillingResult, Product> onPurchase);

    /// <param name="onRestore">Called for each product that the player owns already.</param>
    void OnRestore(Action<string> onRestore, Action<bool> onRestoreComplete);
}
