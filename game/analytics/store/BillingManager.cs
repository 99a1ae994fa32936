namespace BillingService;

/// <summary>Where the game buys. On a desktop there is no store, so a simulated one sells, and no money ever changes hands.</summary>
public class BillingManager : Vantor.Singleton<BillingManager>
{
    readonly IBillingService m_BillingService;

    public BillingManager() : this(new BillingSandbox()) { }

    internal BillingManager(IBillingService service) => m_BillingService = service;

    /// <summary>Nothing that is bought here is paid for; screens say so.</summary>
    public bool IsSimulated => m_BillingService is BillingSandbox;

    public void Initialize() => m_BillingService.Initialize();
    public void InitializeAsync() => Initialize();
    public bool IsInitialized() => m_BillingService.IsInitialized();
    public bool IsRestoreProduct(string productId) => m_BillingService.IsRestoreProduct(productId);
    public Product GetProduct(string productId) => m_BillingService.GetProduct(productId);
    public string GetProductLocalizedPriceName(string productId) => m_BillingService.GetProductLocalizedPriceName(productId);
    public string GetProductLocalizedPriceName(string productId, float discountRate) => m_BillingService.GetProductLocalizedPriceName(productId, discountRate);
    public void OnRestore(Action<string> onRestore, Action<bool> onRestoreComplete) => m_BillingService.OnRestore(onRestore, onRestoreComplete);

    public void OnPurchase(string productId, Action<BillingResult, Product> onPurchase) => m_BillingService.OnPurchase(productId, onPurchase);

    /// <param name="shopKey">What the player gets for it, since several goods share a product. It is remembered until they have been granted.</param>
    public void OnPurchase(string productId, string shopKey, Action<BillingResult, Product> onPurchase)
    {
        BegunPurchases.Add(productId, shopKey);
        OnPurchase(productId, (result, product) =>
        {
            onPurchase?.Invoke(result, product);
            BegunPurchases.Remove(productId, shopKey);
        });
    }

    /// <summary>From now on what was paid for and comes late is given to the player, whose save must be open.</summary>
    /// <param name="grant">Takes a shop key.</param>
    public void GrantLatePurchases(Action<string> grant)
    {
        BegunPurchases.Grant = grant;
        (m_BillingService as BillingProduction)?.GrantLatePurchases();
    }
}
