/*
 * Holds what a Google Play or Apple receipt says, for ToSummary to write out.
 */
namespace BillingService;

public sealed record GooglePlayReceipt(string TransactionID, GooglePurchaseState PurchaseState, string PurchaseToken);

public enum GooglePurchaseState
{
    Purchased = 0,
    Cancelled = 1,
    Refunded = 2,
    /// <summary>
    /// The values skip 3, so a cast from 3 gives a state without a name.
    /// </summary>
    Deferred = 4,
}

/// <summary>
/// ProductType is a plain number here, not the enum that ProductDefinition uses.
/// </summary>
public sealed record AppleInAppPurchaseReceipt(
    int Quantity, string ProductID, string TransactionID, DateTime PurchaseDate, string OriginalTransactionIdentifier,
    DateTime SubscriptionExpirationDate, DateTime CancellationDate, int ProductType, int IsFreeTrial, int IsIntroductoryPricePeriod);
