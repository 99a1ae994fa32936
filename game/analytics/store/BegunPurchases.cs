namespace BillingService;

/// <summary>
/// What the player was about to buy, by the product that the store sells for it. Stores deliver late, even after a restart, and
/// know only the product: this tells what to grant.
/// </summary>
public static class BegunPurchases
{
    // Several goods share a product. The latest stands last, and is what the next delivery is for.
    static readonly DictionaryPrefs<string, List<string>> prefs = new("Billing.Begun", []);

    /// <summary>Grants the goods of a shop key for a purchase that nobody waits for any more. Without it such purchases stay with the store.</summary>
    public static Action<string> Grant { get; set; }

    public static bool Contains(string productId) => prefs.Value.ContainsKey(productId);

    public static void Add(string productId, string shopKey)
    {
        var begun = prefs.Value;
        begun[productId] = [.. begun.GetValueOrDefault(productId, []), shopKey];
        prefs.Value = begun;
    }

    /// <summary>The latest one has been granted, or has failed.</summary>
    public static void Remove(string productId)
    {
        var begun = prefs.Value;
        if (!begun.TryGetValue(productId, out var shopKeys)) return;
        shopKeys.RemoveAt(shopKeys.Count - 1);
        if (shopKeys.Count == 0) begun.Remove(productId);
        prefs.Value = begun;
    }

    /// <summary>False when it isn't known what was bought, or nobody can grant it now.</summary>
    public static bool TryGrant(string productId)
    {
        if (Grant is null || !prefs.Value.TryGetValue(productId, out var shopKeys)) return false;
        Grant(shopKeys[^1]);
        Remove(productId);
        return true;
    }
}
