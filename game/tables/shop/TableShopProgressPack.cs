namespace KOL.Vantor.Table;

/// <summary>The steps of a pack stand below each other, step 1 first.</summary>
public partial class TableShopProgressPack
{
    public override void OnInit(ThreadsafeCacheBuilder cacheBuilder) => CreateIndex(ShopProgressPackCol.groupKey);

    public IReadOnlyList<TableShopProgressPackData> GetDatas(string groupKey) => GetIndexingList(groupKey);
}

public partial class TableShopProgressPackData
{
    public enum Alias
    {
        Rewards = 0,
    }

    /// <summary>Shared by all: whoever grants or opens them works on copies.</summary>
    public IReadOnlyList<RewardData> Rewards => Cache.Get<List<RewardData>, Alias>(Alias.Rewards);

    public override void OnInit(ThreadsafeCacheBuilder cacheBuilder) => cacheBuilder.Set(Alias.Rewards, RewardUtil.CreateRewards(rewardKeys, rewardAmounts, Key));
}
