/*
 * Checks rewards from their arithmetic to their saved form. RewardData.Create chooses the class by
 * the item's key, Unpack turns a group into one of its members, and the JSON tests write rewards
 * and read them back. A damaged entry in a save must turn into an empty reward without spoiling
 * the entries after it.
 */
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Tests;

public class RewardTests
{
    /// <summary>
    /// Results are cut towards zero: 2.5 becomes 2 and -2.5 becomes -2. A finite product that is
    /// too large stops at int.MaxValue, but an infinite factor ends at int.MinValue.
    /// </summary>
    [Theory]
    [InlineData(5, 0.5f, 2)]
    [InlineData(-5, 0.5f, -2)]
    [InlineData(3, 1.5f, 4)]
    [InlineData(int.MaxValue, 2, int.MaxValue)]
    [InlineData(1, float.PositiveInfinity, int.MinValue)]
    [InlineData(0, float.NaN, 0)]
    public void PartsOfAnAmountAreWhole(int amount, float factor, int expected) =>
        Assert.Equal(expected, RewardData.Create("Item_Gold", amount).Multiply(factor).Amount);

    /// <summary>
    /// Dividing by 0 gives 0, and int.MinValue by -1 stays as it is; plain C# division would throw
    /// in both cases.
    /// </summary>
    [Theory]
    [InlineData(-5, 2, -2)]
    [InlineData(7, 0, 0)]
    [InlineData(int.MinValue, -1, int.MinValue)]
    public void AmountsAreShared(int amount, int by, int expected) =>
        Assert.Equal(expected, RewardData.Create("Item_Gold", amount).Divide(by).Amount);

    [Fact]
    public void AGroupBecomesOneOfItsMembersOnce()
    {
        UtilRandom.Initialize();
        // A fixed seed makes the choice of the member repeatable.
        UtilRandom.Seed = 3;
        var reward = RewardData.Create("Item_DrinkChest", 3);
        reward.Unpack();
        var first = reward.Key;
        // Further calls must change nothing, because the reward notes in IsUnpacked that it has
        // been opened.
        for (var i = 0; i < 20; i++) reward.Unpack();

        Assert.StartsWith("Item_ExpDrink_00", first);
        Assert.Equal((first, 3), (reward.Key, reward.Amount));
        Assert.IsType<GroupRewardData>(reward);
        Assert.True(reward.Clone().IsUnpacked);
    }

    [Fact]
    public void ListsArePairedAsFarAsBothGo()
    {
        var rewards = RewardUtil.CreateRewards(["Item_Gold", "", "Item_Gem"], [10, 20]);
        // The empty key drops its amount 20 as well, and Item_Gem has no amount left to pair with,
        // so one reward remains.
        Assert.Equal(("Item_Gold", 10), (Assert.Single(rewards).Key, rewards[0].Amount));
        Assert.Empty(RewardUtil.CreateRewards(null, [1]));
    }

    /// <summary>
    /// The whole text is compared, so the order of the members and the short type name are part of
    /// the saved form.
    /// </summary>
    [Fact]
    public void ASavedRewardSaysWhatItIs() =>
        Assert.Equal("""{"$type":"StaticRewardData","Key":"Item_Gold","Amount":100,"IsUnpacked":false}""", JsonConvert.SerializeObject(RewardData.Create("Item_Gold", 100)));

    /// <summary>What stands in a save, and what comes out of it: kind, key, amount, opened or not.</summary>
    [Theory]
    [InlineData("""{"Key":"Item_Gold","Amount":7,"IsUnpacked":true}""", "StaticRewardData Item_Gold 7 True")]
    [InlineData("""{"$type":"StaticRewardData","Key":"Item_DrinkChest","Amount":1}""", "GroupRewardData Item_DrinkChest 1 False")]
    [InlineData("""{"$type":"System.IO.FileInfo, System.Runtime","Key":"Item_Gem","Amount":1}""", "StaticRewardData Item_Gem 1 False")]
    [InlineData("""{"Key":"Item_Gone","Amount":7}""", "StaticRewardData  0 False")]
    [InlineData("""{"Key":"Item_Gold","Amount":"many"}""", "StaticRewardData  0 False")]
    [InlineData("""[1,{"Key":"Item_Gold"}]""", "StaticRewardData  0 False")]
    [InlineData("null", "")]
    public void WhateverIsSavedTheRestStillLoads(string saved, string expected)
    {
        // As saves are read, and even when somebody lets type names choose types.
        var settings = new JsonSerializerSettings { TypeNameHandling = TypeNameHandling.Auto };
        // The good entry behind the tested one shows that the reader consumed the bad value
        // completely, even a nested array, and went on at the right place.
        var read = JsonConvert.DeserializeObject<List<RewardData>>($$"""[{{saved}},{"Key":"Item_Gem","Amount":2}]""", settings);

        // The key decides the class, not the saved type name: Item_DrinkChest becomes a group
        // although it was saved as static, and a foreign type name has no effect. An unknown key
        // or an unreadable amount gives an empty static reward with amount 0, while a saved null
        // stays null.
        Assert.Equal(expected, read[0] is { } reward ? $"{reward.GetType().Name} {reward.Key} {reward.Amount} {reward.IsUnpacked}" : "");
        Assert.Equal(("Item_Gem", 2), (read[1].Key, read[1].Amount));
    }

    [Fact]
    public void AnArtifactIsSavedWithItsReward()
    {
        var reward = new ArtifactRewardData("Item_DynamicArtifact", 1);
        reward.SetArtifact(new ArtifactData("ArtifactParts_Oval", "ArtifactCategory_00001"));
        var saved = JsonConvert.SerializeObject(reward);
        // Read as the base class, so the artifact class has to be found again from what was saved.
        var read = JsonConvert.DeserializeObject<RewardData>(saved);

        Assert.Equal(reward.GetArtifact().Guid, Assert.IsType<ArtifactRewardData>(read).GetArtifact().Guid);
        Assert.Equal(["$type", "Key", "Amount", "IsUnpacked", "ArtifactData"], JObject.Parse(saved).Properties().Select(member => member.Name));
        // Clone shares the artifact object instead of copying it, so a change to it shows in both
        // rewards.
        Assert.Same(reward.GetArtifact(), ((ArtifactRewardData)reward.Clone()).GetArtifact());
    }
}
