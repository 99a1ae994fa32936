namespace BillingService;

/// <summary>
/// What the player was about to buy, by the product that the store sells for it. Stores deliver late, even after a restart, and
/// know only the product: this tells what to grant.
/// </summary>
public static class BegunPurchases
{
    static readonly DictionaryPrefs<string, List<string>> prefs = new("Billing.Begun", []);

    /// <summary>Gives the player the goods of a shop key. Null as long as there is no save to put them into.</summary>
    public static Action<string> Grant { get; set; }

    public static void Add(string productId, string shopKey)
    {
        var begun = prefs.Value;
        if (!begun.TryGetValue(productId, out var shopKeys)) begun[productId] = shopKeys = [];
        shopKeys.Add(shopKey);
        prefs.Value = begun;
    }

    public static void Remove(string productId, string shopKey)
    {
        var begun = prefs.Value;
        if (begun.TryGetValue(productId, out var shopKeys) && shopKeys.Remove(shopKey)) prefs.Value = begun;
    }

    public static bool Has(string productId) => LastOf(productId) is not null;

    /// <summary>False when it isn't known what was bought, or nobody can grant it now.</summary>
    public static bool TryGrant(string productId)
    {
        if (Grant is null || LastOf(productId) is not { } shopKey) return false;
        Grant(shopKey);
        Remove(productId, shopKey);
        return true;
    }

    static string LastOf(string productId) => prefs.Value.GetValueOrDefault(productId)?.LastOrDefault();
}
