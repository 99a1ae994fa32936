using BillingService;
using KOL.Vantor.Table;

public class TableShopClient : TableClient<TableShop>;

public class TableShopDataClient : TableDataClient<TableShopData>
{
    List<RewardData> _mainRewards;
    List<RewardData> _subRewards;

    /// <summary>In the player's own currency, as the store writes it.</summary>
    public string IapPrice => BillingManager.Instance.GetProductLocalizedPriceName(Data.iap);

    /// <summary>Those that the shop shows large.</summary>
    public List<RewardData> MainRewards => _mainRewards ??= Data.Rewards.Take(Data.mainRewardCount).ToList();

    public List<RewardData> SubRewards => _subRewards ??= Data.Rewards.Skip(Data.mainRewardCount).ToList();
}
