using Newtonsoft.Json;

/// <summary>When and how often each offer came to the shop, whether it is still there or not.</summary>
[JsonObject(MemberSerialization.OptIn)]
public class UserShopStock
{
    [JsonProperty] readonly Dictionary<string, ShopStockData> m_StockDatas = [];

    public void OnStock(string offerKey, DateTime stockAt)
    {
        if (!m_StockDatas.TryGetValue(offerKey, out var stock)) m_StockDatas.Add(offerKey, stock = new ShopStockData());
        stock.lastStockAt = stockAt;
        stock.stockCount++;
    }

    /// <summary>The smallest date for an offer that never came.</summary>
    public DateTime GetLastStockTime(string offerKey) => m_StockDatas.GetValueOrDefault(offerKey)?.lastStockAt ?? DateTime.MinValue;

    public int GetStockCount(string offerKey) => m_StockDatas.GetValueOrDefault(offerKey)?.stockCount ?? 0;

    /// <summary>Some offers stay away for a while.</summary>
    public bool IsStockable(string offerKey)
    {
        var delay = Table.ShopOffer.GetData(offerKey).stockDelay;
        return delay < 1 || FixedDateTime.UtcNow >= GetLastStockTime(offerKey).AddSeconds(delay);
    }
}

public class ShopStockData
{
    public DateTime lastStockAt;
    public int stockCount;
}
