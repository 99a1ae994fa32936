/*
 * Turns gains, spends, gacha draws and purchases into log calls, and refreshes the player
 * properties that go with them. A LogItemData carries one change of an item; its type, type key
 * and balance are not stored but looked up when the log line is made. A paid product passes
 * through OnShopPurchase and then OnPurchaseSuccess, which share firstPaidProduct to tell whether
 * it was the player's first payment.
 */
using System.Globalization;
using KOL.Vantor.Table;

// What the player gets, spends and buys.
public partial class LogEventListener
{
    /// <summary>An item that came or went.</summary>
    public struct LogItemData
    {
        public string key;
        public RSN rsn;
        public float change;
        /// <summary>Where a gain came from.</summary>
        public string from;
        /// <summary>What a spend bought.</summary>
        public string result;
        public string to;

        public readonly string Type => Table.Item.GetData(key).type.ToString();
        public readonly string TypeKey => Table.Item.GetData(key).typeKey;
        /// <summary>
        /// Read from the wallet when asked, not when the change was noted. It is 0 for whatever is
        /// no currency, however many the player holds.
        /// </summary>
        public readonly int balance => Table.Item.GetData(key).type == ItemType.Currency ? User.Currency.GetValue(TypeKey) : 0;

        /// <summary>
        /// Leaves result null, as NewUse leaves from null: a change is either a gain or a spend.
        /// </summary>
        public static LogItemData NewGet(string target, RSN rsn, float change, string from) => new() { key = target, rsn = rsn, change = change, from = from };

        public static LogItemData NewUse(string target, RSN rsn, float change, string result) => new() { key = target, rsn = rsn, change = change, result = result };
    }

    // A payment is counted before its success is told. Of one that comes late it never is.
    string firstPaidProduct;

    static void OnGetItem(LogItemData item) =>
        LOG.GET_ITEM("GET", item.Type, item.key, item.TypeKey, null, item.from, TextOf(item.change), LOG.STRING(item.balance), item.rsn.ToString());

    static void OnUseItem(LogItemData item) =>
        LOG.USE_ITEM("USE", item.Type, item.key, item.TypeKey, item.key, item.result, TextOf(item.change), LOG.STRING(item.balance), item.rsn.ToString());

    static void OnGacha(string gachaKey, List<GachaResultData> results)
    {
        if (gachaKey == GachaKey.Gacha_Basic_1) LOG.FTUES.Send(LOG.FIRST.GACHA_BASIC);
        else if (gachaKey == GachaKey.Gacha_Advanced_1) LOG.FTUES.Send(LOG.FIRST.GACHA_ANCIENT);
        else if (gachaKey == GachaKey.Gacha_Premium_1) LOG.FTUES.Send(LOG.FIRST.GACHA_SACRED);
        // One event for each result, so ten creatures from one draw give ten. Draws with other
        // keys than the three above send no first step, but get here all the same.
        foreach (var result in results) LOG.Send_CREATURE_GET("Gacha", result.Data);
        USER_PROPERTY.CREATURE_COUNT();
    }

    void OnShopPurchase(string shopKey)
    {
        var (statistics, product) = (User.Account.Statistics, Table.Shop.GetData(shopKey));
        // Raised before the log call below, so the number sent includes this purchase.
        statistics.purchases++;
        USER_PROPERTY.CREATURE_COUNT();
        if (product.IsInAppPurchasesProduct())
        {
            // With 0 payments and the key "a", "a" is remembered, and its success still counts as
            // the first once payments has risen to 1. A later paid purchase replaces it, with null
            // if a payment has been counted by then.
            firstPaidProduct = statistics.payments == 0 ? shopKey : null;
            USER_PROPERTY.PAYMENT_COUNT();
            USER_PROPERTY.SPENDING_TIER();
            LOG.FTUES.Send(LOG.FIRST.INAPP_PURCHASE);
        }
        LOG.SHOP_PURCHASE(statistics.purchases, shopKey, product.type.ToString(), product.IsInAppPurchasesProduct());
    }

    void OnPurchaseSuccess(string shopKey, string reason)
    {
        var isFirst = User.Account.Statistics.payments == 0 || firstPaidProduct == shopKey;
        // Forgotten after one use, so a second success of the same product isn't first again
        // through this field.
        firstPaidProduct = null;
        // 0 seconds when the player has no shop data for the key.
        var left = User.Shop.GetShopData(shopKey)?.TimeOutRemainTime.TotalSeconds ?? 0;
        LOG.PURCHASE_SUCCESS("SUCCESS", "", SkuOf(shopKey), shopKey, reason, TextOf((float)left), isFirst);
    }

    // A float as such: 0.1, and not the long number that a double makes of it.
    static string TextOf(float amount) => amount.ToString(CultureInfo.InvariantCulture);
}
