namespace BillingService;

/// <summary>An app store. It answers through the listener, on the main thread.</summary>
public interface IStore
{
    void Initialize(IReadOnlyList<ProductDefinition> products, IStoreListener listener);
}

/// <summary>What a store offers once it is ready.</summary>
public interface IStoreController
{
    /// <summary>Null for one that it doesn't have.</summary>
    Product WithId(string id);

    void InitiatePurchase(Product product);

    /// <summary>The player has got what a pending purchase was for.</summary>
    void ConfirmPendingPurchase(Product product);
}

public interface IExtensionProvider
{
    /// <summary>Null where purchases need no restoring.</summary>
    IAppleExtensions Apple { get; }
}

public interface IAppleExtensions
{
    /// <summary>Delivers again what the player owns, then tells how that went.</summary>
    void RestoreTransactions(Action<bool> onFinished);
}

public interface IStoreListener
{
    void OnPurchaseFailed(Product product, PurchaseFailureDescription failureDescription);
    void OnInitializeFailed(InitializationFailureReason error);
    void OnInitializeFailed(InitializationFailureReason error, string message);
    PurchaseProcessingResult ProcessPurchase(PurchaseEventArgs args);
    void OnPurchaseFailed(Product product, PurchaseFailureReason failureReason);
    void OnInitialized(IStoreController controller, IExtensionProvider extensions);
}

public sealed record PurchaseEventArgs(Product PurchasedProduct);

public sealed record PurchaseFailureDescription(PurchaseFailureReason Reason, string Message = "");

public enum PurchaseProcessingResult
{
    /// <summary>The store forgets the purchase.</summary>
    Complete = 0,
    /// <summary>The store delivers it again, also after a restart, until it is confirmed.</summary>
    Pending = 1,
}

public enum InitializationFailureReason
{
    PurchasingUnavailable = 0,
    NoProductsAvailable = 1,
    AppNotKnown = 2,
}

public enum PurchaseFailureReason
{
    PurchasingUnavailable = 0,
    ExistingPurchasePending = 1,
    ProductUnavailable = 2,
    SignatureInvalid = 3,
    UserCancelled = 4,
    PaymentDeclined = 5,
    DuplicateTransaction = 6,
    Unknown = 7,
}
