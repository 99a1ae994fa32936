using KOL.Vantor.Table;
using Newtonsoft.Json;

/// <summary>One place of the market and what is for sale there.</summary>
public class MarketSlot(string key) : BaseData<string>(key)
{
    /// <summary>How often it was bought since the goods changed.</summary>
    public int purchasing;

    public RewardData rewardData;

    [JsonIgnore] public int slotNo => Table.MarketSlot.GetData(Key).slotNo;
    [JsonIgnore] public bool IsSoldOut => purchasing > 0;
    [JsonIgnore] public bool IsArtifact => rewardData is ArtifactRewardData;

    public void Clear() => (purchasing, rewardData) = (0, null);

    public void OnPurchase() => purchasing++;

    public ArtifactData GetArtifact() => (rewardData as ArtifactRewardData)?.GetArtifact();

    public string GetName() => rewardData.Name;
}
