namespace KOL.Vantor.Table;

public partial class TableShop
{
    public enum ShopTypeAlias
    {
        ByType = 0,
        ByOfferGroup = 1,
    }

    public override void OnInit(ThreadsafeCacheBuilder cacheBuilder)
    {
        CreateIndexWithAlias(ShopTypeAlias.ByType, ShopCol.type);
        CreateIndexWithAlias(ShopTypeAlias.ByOfferGroup, ShopCol.offerKey);
    }

    public List<TableShopData> GetDatas(ShopType shopType) => GetIndexingListWithAlias(ShopTypeAlias.ByType, shopType);

    /// <summary>The variants of one offer, of which a player sees one.</summary>
    public List<TableShopData> GetOfferGroup(string offerKey) => GetIndexingListWithAlias(ShopTypeAlias.ByOfferGroup, offerKey);
}

public partial class TableShopData
{
    public enum Alias
    {
        Rewards = 0,
    }

    /// <summary>Shared by all: whoever grants or opens them works on copies.</summary>
    public IReadOnlyList<RewardData> Rewards => Cache.Get<List<RewardData>, Alias>(Alias.Rewards);

    public RewardData FirstRewardData => RewardData.Create(rewardKeys[0], rewardAmounts[0]);

    public Price Price => new(priceKey, priceAmount);

    public TableInAppPurchasesData IapData => Table.InAppPurchases.GetData(iap);

    public override void OnInit(ThreadsafeCacheBuilder cacheBuilder) => cacheBuilder.Set(Alias.Rewards, RewardUtil.CreateRewards(rewardKeys, rewardAmounts, Key));

    /// <summary>The name by which reports know the product.</summary>
    public string SKU() => IapData?.google ?? "FREE";

    /// <summary>What costs money has no price in the game, but is no present.</summary>
    public bool IsFree() => !IsInAppPurchasesProduct() && Price.IsFree();

    /// <summary>Whether it is paid with real money.</summary>
    public bool IsInAppPurchasesProduct() => !string.IsNullOrEmpty(iap);
}
