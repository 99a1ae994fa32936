/*
 * Owns the saved state of the shop: the products on offer, the stock history, the packs in
 * progress and the price tier. Start must run after loading, since it builds the key lookup that
 * GetShopData and Stock rely on. Products enter through Stock and leave through Expire, while
 * Select and Query hand out filtered lists. OnPurchased only counts a purchase; the goods are
 * given by Logic.Shop.
 */
using Newtonsoft.Json;

/// <summary>What the shop has for the player, and what the player bought there.</summary>
[JsonObject(MemberSerialization.OptIn)]
public class UserShop : BaseUser, IDay, IWeek, IMonth
{
    [JsonProperty] internal readonly List<ShopData> m_Products = [];
    [JsonProperty] readonly UserShopProgressPack m_ProgressPack = new();
    [JsonProperty] readonly UserPriceSensitivity m_PST = new();
    [JsonProperty] readonly UserShopStock m_Stock = new();

    /// <summary>
    /// Not saved, but built from m_Products. Whatever adds or removes a product must change both,
    /// or lookups and lists disagree.
    /// </summary>
    readonly Dictionary<string, ShopData> m_ProductDic = [];

    /// <summary>In the order in which they came.</summary>
    public IReadOnlyList<ShopData> Products => m_Products;
    public UserShopProgressPack ProgressPack => m_ProgressPack;
    public UserPriceSensitivity PST => m_PST;
    public UserShopStock StockData => m_Stock;

    public override void Start()
    {
        m_ProductDic.Clear();
        foreach (var product in m_Products)
        {
            m_ProductDic.Add(product.Key, product);
            product.OnSessionStart();
        }
    }

    public void StartDay() { }
    public void StartWeek() => m_PST.OnStartWeek();
    public void StartMonth() => m_PST.OnStartMonth();

    /// <summary>Null when the shop doesn't have it.</summary>
    public ShopData GetShopData(string key) => key is null ? null : m_ProductDic.GetValueOrDefault(key);

    public ShopData GetProductByOfferKey(string offerKey) => m_Products.Find(product => product.TableShopData.offerKey == offerKey);

    public List<ShopData> GetShopDatasByOfferKey(string offerKey) => m_Products.FindAll(product => product.TableShopData.offerKey == offerKey);

    public void Stock(string shopKey, DateTime stockAt)
    {
        // Stocking a key twice would reset nothing and only logs, so the counts and activateAt of
        // the present product survive.
        if (m_ProductDic.ContainsKey(shopKey))
        {
            LogEx.E(Log.to, "상점 데이터가 있으면 Stock 을 또 하지 않아야합니다. 의도와 다른 동작입니다. 확인할것 " + shopKey);
            return;
        }
        var product = new ShopData(shopKey);
        product.OnStock(stockAt);
        m_Products.Add(product);
        m_ProductDic.Add(shopKey, product);
        // History is kept by offer key, not product key, and Expire leaves it alone, so a stock
        // delay still holds after the product is gone.
        m_Stock.OnStock(product.TableShopData.offerKey, stockAt);
    }

    public void Expire(ShopData shopData)
    {
        m_Products.Remove(shopData);
        m_ProductDic.Remove(shopData.Key);
    }

    public List<ShopData> Query(Predicate<ShopData> filter, ShopSortType sortType)
    {
        var found = m_Products.FindAll(filter);
        // FindAll made a new list, so sorting leaves m_Products in its order. Products with equal
        // times may come out in either order.
        if (sortType == ShopSortType.NewestFirst) found.Sort((a, b) => b.activateAt.CompareTo(a.activateAt));
        else if (sortType == ShopSortType.OldestFirst) found.Sort((a, b) => a.activateAt.CompareTo(b.activateAt));
        return found;
    }

    public List<ShopData> Select(ShopType shopType, ShopSubType shopSubType, ShopSortType sortType) =>
        Query(new ShopFilter.TypeFilter(shopType, shopSubType).Match, sortType);

    public void OnPurchased(ShopData shopData)
    {
        shopData.OnPurchased();
        m_PST.OnPurchased(shopData);
    }
}
