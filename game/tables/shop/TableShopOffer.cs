/*
 * Finds shop offers by type and gives each row its look, conditions and restock text. The table's
 * OnInit builds the index that GetDatas reads, and the row's OnInit fills the cache that
 * ConditionInfos reads, so both must have run first.
 */
namespace KOL.Vantor.Table;

public partial class TableShopOffer
{
    public override void OnInit(ThreadsafeCacheBuilder cacheBuilder) => CreateIndex(ShopOfferCol.offerType);

    public List<TableShopOfferData> GetDatas(ShopStockType type) => GetIndexingList(type);
}

public partial class TableShopOfferData
{
    public enum Alias
    {
        Conditions = 0,
    }

    /// <summary>
    /// Asks ResourceManager again at each access; the row keeps only the name.
    /// </summary>
    public Sprite Thumbnail => ResourceManager.GetSprite(thumbnail);

    public Color TitleColor => ColorOf(titleColor);

    public Color SubColor => ColorOf(subDescColor);

    public bool HasShortCut => !string.IsNullOrEmpty(shortcutIcon);

    /// <summary>
    /// Zero or less means no delay, and IsPassedOfferDelay is then true at once.
    /// </summary>
    public bool HasOfferDelay => offerDelay > 0;

    /// <summary>
    /// The list type and the alias have to match what OnInit puts into the cache.
    /// </summary>
    public IReadOnlyList<TaskConditionInfo> ConditionInfos => Cache.Get<List<TaskConditionInfo>, Alias>(Alias.Conditions);

    /// <summary>
    /// Collect drops conditions of type None, so a place in the list is not a column number: if
    /// only taskConditionType_2 is set, its condition stands at index 0.
    /// </summary>
    public override void OnInit(ThreadsafeCacheBuilder cacheBuilder) => cacheBuilder.Set(Alias.Conditions, TaskConditionInfo.Collect(
        new(taskConditionType_1, taskConditionOperator_1, taskConditionValue_1),
        new(taskConditionType_2, taskConditionOperator_2, taskConditionValue_2),
        new(taskConditionType_3, taskConditionOperator_3, taskConditionValue_3)));

    public bool HasLabel() => label != ProductLabelType.None;

    /// <summary>How often the player can buy it, and until when.</summary>
    public string GetPurchaseRestockDesc() => rechargeType switch
    {
        ProductRechargeType.None => "",
        ProductRechargeType.Daily => Localize.Format(LocalizeKey.Localize_ShopReset_Daily, purchaseLimit),
        ProductRechargeType.Weekly => Localize.Format(LocalizeKey.Localize_ShopReset_Weekly, purchaseLimit),
        ProductRechargeType.Monthly => Localize.Format(LocalizeKey.Localize_ShopReset_Monthly, purchaseLimit),
        ProductRechargeType.InTime => Localize.Format(LocalizeKey.Localize_ShopReset_InTime, TimeEx.ToBigestUnit(rechargeDelay)),
        _ => throw new ArgumentOutOfRangeException(nameof(rechargeType), rechargeType, $"{Key} can't be sold out that way."),
    };

    // A text that is no colour leaves white.
    static Color ColorOf(string text)
    {
        Color.TryParse(text, out var color);
        return color;
    }
}
