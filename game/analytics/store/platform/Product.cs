namespace BillingService;

/// <summary>What the game asks a store to sell.</summary>
/// <param name="Id">The game's own name for it.</param>
/// <param name="StoreIds">What each store calls it, by the store's name.</param>
public sealed record ProductDefinition(string Id, ProductType Type, IReadOnlyDictionary<string, string> StoreIds);

/// <param name="LocalizedPriceString">As the store writes it for the player.</param>
/// <param name="IsoCurrencyCode">Three letters, such as "EUR".</param>
public sealed record ProductMetadata(string LocalizedPriceString, decimal LocalizedPrice, string IsoCurrencyCode);

/// <summary>A product as the store has it.</summary>
public sealed record Product(ProductDefinition Definition, ProductMetadata Metadata, bool AvailableToPurchase = true);
