/*
 * Holds the bought packs by group key and leads them through their steps. Purchase adds a pack,
 * HasReceivableReward compares its progress with the table rows, and OnClaim advances it.
 * ShopData.ShouldExpire asks HasPackage, so an entry here keeps its product in the shop.
 */
using Newtonsoft.Json;

/// <summary>Packs that the player has bought and collects step by step.</summary>
[JsonObject(MemberSerialization.OptIn)]
public class UserShopProgressPack
{
    [JsonProperty] readonly Dictionary<string, ShopProgressPack> m_ProgressPackDatas = [];

    public bool HasPackage(string groupKey) => GetData(groupKey) is not null;

    public bool IsProgressing(string groupKey) => HasPackage(groupKey);

    /// <summary>Null for a pack that the player doesn't have, or no longer.</summary>
    public ShopProgressPack GetData(string groupKey) => groupKey is null ? null : m_ProgressPackDatas.GetValueOrDefault(groupKey);

    public void Purchase(ShopData shopData)
    {
        var groupKey = shopData.TableShopData.progressPackGroupKey;
        // A second purchase keeps the progress already made and only logs an error.
        if (!m_ProgressPackDatas.TryAdd(groupKey, new ShopProgressPack()))
            LogEx.E(Log.to, "진도 패키지를 이미 구매 했는데 또 구매한다.!!!! Key :" + groupKey);
    }

    public bool HasReceivableReward(string groupKey)
    {
        if (GetData(groupKey) is not { } pack) return false;
        foreach (var row in Table.ShopProgressPack.GetDatas(groupKey))
            if (!pack.IsReceived(row.step) && pack.IsReached(groupKey, row.step)) return true;
        return false;
    }

    /// <summary>The last step ends the pack.</summary>
    public void OnClaim(string groupKey)
    {
        // Throws when the pack isn't held.
        var pack = m_ProgressPackDatas[groupKey];
        pack.OnClaim();
        // With five rows, the claim that brings step to 5 removes the pack, and the group could
        // then be bought anew from step 0.
        if (IsClaimAll(groupKey, pack.step)) m_ProgressPackDatas.Remove(groupKey);
    }

    public bool IsClaimAll(string groupKey, int curStep) => curStep >= Table.ShopProgressPack.GetDatas(groupKey).Count;
}
