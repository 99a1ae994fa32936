namespace KOL.Vantor.Table.Checks;

/// <summary>A box holds one stone and a drink fills up once, whatever amount stands beside it: two of them are two rewards.</summary>
sealed class BoxesComeOneByOne : ContentRule
{
    protected override void Check()
    {
        foreach (var row in Table.Shop.Values) Check(row, "rewardKeys", row.Rewards);
        foreach (var row in Table.ShopProgressPack.Values) Check(row, "rewardKeys", row.Rewards);
        foreach (var row in Table.FieldStage.Values) Check(row, "rewardItems", row.GetRewardDatas(true, 1));
        foreach (var row in Table.TamerLevelProgressReward.Values) Check(row, "itemKey", [row.RewardData]);
        foreach (var row in Table.Quest.Values) Check(row, "rewardItemKey_1", row.RewardDatas);
    }

    void Check(KolTableItem row, string column, IReadOnlyList<RewardData> rewards)
    {
        foreach (var reward in rewards)
            Require(reward.Amount <= 1 || (reward.Type != ItemType.ArtifactBox && reward.Key != ItemKey.Item_EnergyDrink), row, column, $"{reward.Key} stands there once for each that is given, with the amount 1");
    }
}
