using KOL.Vantor.Table;
using Newtonsoft.Json;

/// <summary>One place of the market and what is for sale there.</summary>
public class MarketSlot(string key) : BaseData<string>(key)
{
    const int LevelsPerTier = 10;

    /// <summary>How often it was bought since the goods changed.</summary>
    public int purchasing;

    public RewardData rewardData;

    [JsonIgnore] public int slotNo => Table.MarketSlot.GetData(Key).slotNo;
    [JsonIgnore] public bool IsSoldOut => purchasing > 0;
    [JsonIgnore] public bool IsArtifact => rewardData is ArtifactRewardData;
    [JsonIgnore] public Price Price => GetPrice();

    public void Clear() => (purchasing, rewardData) = (0, null);

    /// <summary>New goods, better ones for tamers of higher levels.</summary>
    public void OnRestock()
    {
        Clear();
        TableClient.Client(Table.Market.GetData(User.Account.Level / LevelsPerTier + 1)).MakeProduct(this);
    }

    public void OnPurchase() => purchasing++;

    public Price GetPrice()
    {
        if (GetArtifact() is { } artifact)
        {
            var price = Logic.Artifact.GetSellingPrice(artifact);
            return new Price(price.currencyKey, price.price * Table.Define.MARKET_PRICE_RULE_BASE_RATIO);
        }
        if (rewardData.Key == ItemKey.Item_Egg_Basic) return Logic.Market.GetNormalTicketPrice();
        if (rewardData.Key == ItemKey.Item_Egg_Advanced) return Logic.Market.GetRareTicketPrice();
        LogEx.W(Log.to, "시장에서 존재할 수 없는 상품을 만들었어. " + rewardData.Key);
        return Price.Free;
    }

    /// <summary>What it costs to open this place.</summary>
    public Price GetUnlockPrice() => Logic.Market.GetSlotOpenPrice(Key);

    public ArtifactData GetArtifact() => (rewardData as ArtifactRewardData)?.GetArtifact();

    public string GetName() => rewardData.Name;
}
