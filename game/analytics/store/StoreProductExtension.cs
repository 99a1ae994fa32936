/*
 * Turns products and receipts into text for people to read. The price before a discount is worked
 * out from the store's decimal price, then written in the style of a culture found through the
 * currency code.
 */
using System.Globalization;

namespace BillingService;

/// <summary>Products and receipts as texts.</summary>
public static class StoreProductExtension
{
    /// <summary>
    /// A missing product, definition or id gives the word "null", never a null reference.
    /// </summary>
    public static string SafeDefinitionId(this Product product) => product?.Definition?.Id ?? "null";

    public static string ToSummary(this GooglePlayReceipt receipt) =>
        $"TransactionID: {receipt.TransactionID}\nPurchaseState: {receipt.PurchaseState}\nPurchaseToken: {receipt.PurchaseToken}";

    /// <summary>
    /// The invariant culture keeps dates and numbers the same on every device.
    /// </summary>
    public static string ToSummary(this AppleInAppPurchaseReceipt receipt) => string.Format(
        CultureInfo.InvariantCulture,
        "Quantity: {0}\nProductID : {1}\nTransactionID : {2}\nPurchaseDate : {3}\nOriginalTransactionIdentifier : {4}\nSubscriptionExpirationDate : {5}\nCancellationDate : {6}\nProductType : {7}\nIsFreeTrial : {8}\nIsIntroductoryPricePeriod : {9}",
        receipt.Quantity, receipt.ProductID, receipt.TransactionID, receipt.PurchaseDate, receipt.OriginalTransactionIdentifier,
        receipt.SubscriptionExpirationDate, receipt.CancellationDate, receipt.ProductType, receipt.IsFreeTrial, receipt.IsIntroductoryPricePeriod);

    /// <summary>The price before the discount, in the player's currency.</summary>
    public static string GetLocalizePriceOnDiscount(this ProductMetadata productMetadata, float discountRate)
    {
        // A price of 4.99 at 0.5 becomes 4.99 / 0.5 = 9.98. The rate must stay below 1: at 1 the
        // division throws.
        var price = productMetadata.LocalizedPrice / (1 - (decimal)discountRate);
        // Several countries can share a currency, so the first culture found decides separators
        // and the place of the sign. Without a match the number has at most one decimal and no
        // currency sign.
        return GetCultureInfo(productMetadata.IsoCurrencyCode) is { } culture ? price.ToString("C", culture) : StringUtility.SafeFormat("{0:0.#}", price);
    }

    /// <summary>The first country that pays in that currency, or null.</summary>
    public static CultureInfo GetCultureInfo(string currencyCode) =>
        CultureInfo.GetCultures(CultureTypes.SpecificCultures).FirstOrDefault(culture =>
            culture.Name.Length > 0 && new RegionInfo(culture.Name).ISOCurrencySymbol.Equals(currencyCode, StringComparison.InvariantCultureIgnoreCase));
}
