/*
 * Imitates a store with the prices of the table: a purchase waits one second of unscaled time and
 * then reports Purchased. There is no Product here, so both GetProduct and the callback give null.
 * Initialize only sets a flag, which purchases don't look at.
 */
using System.Globalization;

namespace BillingService;

/// <summary>A simulated store: everything can be bought and nothing is paid.</summary>
public class BillingSandbox : IBillingService
{
    const float SecondsToSell = 1;

    bool m_IsInitialized;

    public void Initialize() => m_IsInitialized = true;
    public bool IsInitialized() => m_IsInitialized;
    public bool IsRestoreProduct(string productId) => false;
    public Product GetProduct(string productId) => null;

    public string GetProductLocalizedPriceName(string productId) => "$" + PriceOf(productId);

    /// <summary>
    /// Dividing undoes the discount: "5" at 0.5 is 5 / 0.5, shown as "$10". A missing or unreadable
    /// price gives "N/A". The rate must not be 1, since decimal division by zero throws.
    /// </summary>
    public string GetProductLocalizedPriceName(string productId, float discountRate) =>
        decimal.TryParse(PriceOf(productId), CultureInfo.InvariantCulture, out var price)
            ? "$" + (price / (1 - (decimal)discountRate)).ToString("0.##", CultureInfo.InvariantCulture)
            : "N/A";

    public void OnPurchase(string productId, Action<BillingResult, Product> onPurchase)
    {
        if (onPurchase is not null) Sell(onPurchase).Forget();
    }

    public void OnRestore(Action<string> onRestore, Action<bool> onRestoreComplete) => onRestoreComplete(false);

    static async Task Sell(Action<BillingResult, Product> onPurchase)
    {
        await Tasks.UnscaledSeconds(SecondsToSell);
        onPurchase(BillingResult.Purchased, null);
    }

    static string PriceOf(string productId) => Table.InAppPurchases.GetData(productId)?.productPrice;
}
