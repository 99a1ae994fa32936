/*
 * Checks drawing from a gacha: the pity counter that makes a long-awaited group all but certain,
 * the mark for new creatures, and the text for developers. Logic.Gacha.Execute draws, while the
 * counters live in User.Gacha. A draw returns results and doesn't add creatures to the collection.
 */
namespace Tests;

public class GachaTests : PlayerTests
{
    const string Basic = "Gacha_Basic_1";

    static PityGroupData Pity => User.Gacha.GetData(Basic).GetPityGroupData("ItemGroup_Gacha_4");

    [Fact]
    public void WhoWaitsLongEnoughGetsTheGroup()
    {
        var gacha = User.Gacha.GetData(Basic);
        Pity.Pity = 50;
        Assert.Equal([620, 290, 80, 10], gacha.GetProbs());
        Pity.Pity = 52;
        // At 52 the last weight grows by 2,000,000. The other groups keep 990 of 2,001,000, so
        // missing it has a chance of about 1 in 2000.
        Assert.Equal([620, 290, 80, 2000010], gacha.GetProbs());

        List<int> resets = [];
        // Kept in a variable so that Remove gets the same delegate that was added.
        Action<GachaData, PityGroupData> onReset = (_, group) => resets.Add(group.Pity);
        Logic.Gacha.OnPityReseted.Add(onReset);
        Logic.Gacha.Execute(Basic, 1);
        Logic.Gacha.OnPityReseted.Remove(onReset);
        // The handler sees 53, because the draw is counted before the group is reset; afterwards
        // Pity is 0.
        Assert.Equal([53], resets);
        Assert.Equal((1, 1, 0), (Pity.TotalCount, Pity.ResetCount, Pity.Pity));
    }

    [Fact]
    public void CreaturesThatThePlayerNeverHadAreNew()
    {
        User.Creature.Add("Creature_10032");
        var drawn = Logic.Gacha.Execute(Basic, 30);
        // Creatures drawn twice among the 30 are new both times, since IsNew goes by what the
        // player has owned and not by this draw.
        Assert.All(drawn, result => Assert.Equal(result.Data.Key != "Creature_10032", result.IsNew));
        Assert.Contains(drawn, result => !result.IsNew);
        Assert.Equal((30, 30, 0, 1), (User.Gacha.totalGachaBasic, User.Gacha.GetData(Basic).Pity, User.Gacha.totalGachaPremium, User.Creature.GetOwnCreatureCount()));
    }

    /// <summary>
    /// Nothing has been drawn, and 0/0 in floating point prints as NaN instead of throwing.
    /// </summary>
    [Fact]
    public void DevelopersReadTheChances() =>
        Assert.Equal("ItemGroup_Gacha_1: 6.2%\nItemGroup_Gacha_2: 2.9%\nItemGroup_Gacha_3: 0.8%\nItemGroup_Gacha_4: 0.1%\n--------\nItemGroup_Gacha_4: 0 (0/0) [NaN]", User.Gacha.GetData(Basic).ToString());
}
