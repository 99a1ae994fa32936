/*
 * Checks how the shared RewardManager hands out rewards. A chain starts with ClearRewards, gathers
 * entries with AddReward, may open chests with Unpack, and ends with Receive, which passes each
 * entry to the part of the player that keeps its kind and leaves the manager empty. Two ways of
 * merging entries are compared as well.
 */
namespace Tests;

public class RewardManagerTests : PlayerTests
{
    /// <summary>
    /// The manager is a single instance, so it is cleared first; otherwise entries left by an
    /// earlier chain would be received too.
    /// </summary>
    static RewardManager Chain(params (string Key, int Amount)[] rewards) =>
        RewardManager.Instance.ClearRewards().AddReward([.. rewards.Select(reward => RewardData.Create(reward.Key, reward.Amount))]);

    /// <summary>
    /// Writes entries as Gold*15. Each key must begin with Item_, since that many characters are
    /// cut off unchecked.
    /// </summary>
    static string Contents(IEnumerable<RewardData> rewards) => string.Join(" ", rewards.Select(reward => $"{reward.Key["Item_".Length..]}*{reward.Amount}"));

    [Fact]
    public void EachRewardGoesWhereItBelongs()
    {
        var boost = Table.Item.Values.First(item => item.type == ItemType.Boost);
        Chain(("Item_Gold", 70), ("Item_Creature_10006", 2), ("Item_ArtifactBox_Z_2", 2), (boost.Key, 2), ("Item_Gold", 0)).Receive(RSN.Cheat, "");

        Assert.Equal(70, User.Currency.Gold.Aggregate);
        Assert.Equal(2, User.Creature.GetOwnCreatureCount());
        Assert.Single(User.Artifact.GetDatas(ArtifactPartType.All));
        // The amount of a boost lengthens it: two of them run as one boost of twice the duration.
        Assert.Equal(Table.BoostItem.GetData(boost.typeKey).duration * 2, User.Boost.GetActiveBoosts()[0].GetRemainingTime().TotalSeconds);
        Assert.False(RewardManager.Instance.HasReward());
    }

    [Fact]
    public void ADrinkFillsTheEnergyOnce()
    {
        var before = User.Currency.GetValue("Currency_Energy");
        Chain(("Item_EnergyDrink", 3)).Receive(RSN.Cheat, "");
        // Three drinks add MaxEnergy once, not three times. The difference is compared because the
        // player may already have energy.
        Assert.Equal(User.Account.MaxEnergy, User.Currency.GetValue("Currency_Energy") - before);
    }

    [Fact]
    public void WhatHasNoRoomWaitsInTheMail()
    {
        ObjectManager.Layout().Place();
        ObjectManager.Instance.Initialize();
        // Fills each slot, so the creature in the chain finds no room. It goes to the mail
        // instead, and the index does not list it while it waits there.
        User.Creature.Add("Creature_10032", CreatureUtility.GetSlotCount());
        Chain(("Item_Creature_10006", 1)).Receive(RSN.Cheat, "");
        var mail = Assert.Single(User.Mail.GetMailDatas());
        Assert.Equal(("Mail_00001", "Creature_10006"), (mail.Key, mail.rewardData.TypeKey));
        Assert.False(User.CreatureIndex.Contains("Creature_10006"));
    }

    [Fact]
    public void RewardsOfOneItemAreAddedUp()
    {
        List<RewardData> rewards = [.. new[] { ("Item_Gold", 10), ("Item_ArtifactBox_Z_2", 1), ("Item_Gold", 5), ("Item_Gem", 1), ("Item_ArtifactBox_Z_2", 1) }.Select(reward => RewardData.Create(reward.Item1, reward.Item2))];
        // The manager's merge keeps boxes as single entries and puts them first, while 10 + 5 gold
        // become 15. The first entry still holding 10 proves that the sum went into a new object.
        // UtilReward.Merge joins the boxes too and keeps the order of first appearance.
        Assert.Equal("ArtifactBox_Z_2*1 ArtifactBox_Z_2*1 Gold*15 Gem*1", Contents(RewardManager.Instance.Merge(rewards)));
        Assert.Equal(10, rewards[0].Amount);
        Assert.Equal("Gold*15 ArtifactBox_Z_2*2 Gem*1", Contents(UtilReward.Merge(rewards)));
    }

    [Fact]
    public void OpeningChangesNothingOfTheCallers()
    {
        var chest = RewardData.Create("Item_DrinkChest", 2);
        RewardManager.Instance.ClearRewards().AddReward(chest).Unpack().Receive(RSN.Cheat, "");
        Assert.Equal(("Item_DrinkChest", false), (chest.Key, chest.IsUnpacked));
        // Two chests give two drinks in all. The sum runs over each currency the group can yield,
        // so it does not matter which ones were drawn.
        Assert.Equal(2, Table.ItemGroup.GetData(chest.TypeKey).rewards.Sum(drink => User.Currency.GetCurrencyData(Table.Item.GetData(drink).typeKey).Aggregate));
    }
}
