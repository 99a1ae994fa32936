using Newtonsoft.Json;

/// <summary>How expensive the offers are that the player gets: as much as was spent lately.</summary>
[JsonObject(MemberSerialization.OptIn)]
public class UserPriceSensitivity
{
    [JsonProperty] int m_Tier = 1;

    /// <summary>The tiers of what was bought this week.</summary>
    [JsonProperty] readonly List<int> m_History = [];

    public int Tier => m_Tier;

    /// <summary>Only real money counts.</summary>
    public void OnPurchased(ShopData shopData)
    {
        if (!shopData.TableShopData.IsInAppPurchasesProduct()) return;
        var tier = shopData.TableShopData.IapData.priceSensitivityTier;
        m_Tier = Math.Max(m_Tier, tier);
        m_History.Add(tier);
    }

    /// <summary>A week without a purchase of its height lowers the tier.</summary>
    public void OnStartWeek()
    {
        if (m_History.TrueForAll(tier => tier < m_Tier)) m_Tier = Math.Max(1, m_Tier - 1);
        m_History.Clear();
    }

    public void OnStartMonth() { }
}
