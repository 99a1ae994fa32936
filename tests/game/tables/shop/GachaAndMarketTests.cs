/*
 * Checks the odds and price of a gacha and the product that the market puts into a slot, on table
 * rows filled in by the tests. Pity data is read after OnCreate has built it from the parallel
 * lists, while the price comes straight from its two lists.
 */
using KOL.Vantor.Table;

namespace Tests;

public class GachaAndMarketTests
{
    public GachaAndMarketTests() => UtilRandom.Initialize();

    [Fact]
    public void WaitingMakesAGroupMoreLikely()
    {
        var gacha = new TableGachaData { groups = ["G1", "G2"], probWeights = [70, 30], pityGroups = ["G1", "G2"], pityCounts = [5, 10, 20], pityRateBonus = [1, 30, 9] };
        gacha.OnCreate();
        // G2 rises from 30 to 60 by its bonus of 30, and G1, without an entry, keeps 70. The
        // weights are not scaled back to a total of 100.
        Assert.Equal([70, 60], gacha.GetProbs(new Dictionary<string, int> { ["G2"] = 30 }));
        Assert.Equal(new PityInfo(10, 30), gacha.PityInfos["G2"]);
        // Lists are paired by index, so the third count and bonus, which have no group, are
        // dropped.
        Assert.Equal(2, gacha.PityInfos.Count);
    }

    [Fact]
    public void EggsCostAnEggAndGold()
    {
        var gacha = new TableGachaData { priceKeys = ["Currency_Egg_Basic", "Currency_Gold"], priceAmounts = [1, 300] };
        Assert.Equal([new Price("Currency_Egg_Basic", 10), new Price("Currency_Gold", 3000)], gacha.GetPrice(10));
    }

    [Theory]
    [InlineData(1, 0, "Item_Egg_Basic")]
    [InlineData(0, 1, "Item_Egg_Advanced")]
    [InlineData(0, 0, "Item_DynamicArtifact")]
    public void TheMarketSellsEggsAndStones(float common, float rare, string expected)
    {
        var slot = new MarketSlot("MarketSlot_1");
        // Just one rank, one rarity, one set and one part have any weight, so the artifact is
        // certain although it is drawn: the third rank weight gives rank 3.
        TableClient.Client(new TableMarketData
        {
            normalTicketRate = common,
            rareTicketRate = rare,
            rankProbList = [0, 0, 5],
            rarityList = [0, 0, 0, 0, 0, 1],
            setPools = [ArtifactSetType.SPD],
            partPools = [ArtifactPartType.Oval],
        }).MakeProduct(slot);

        Assert.Equal(expected, slot.rewardData.Key);
        if (slot.IsArtifact) Assert.Equal((3, Rarity.Mythic, ArtifactSetType.SPD), (slot.GetArtifact().Rank, slot.GetArtifact().Rarity, slot.GetArtifact().Sets));
    }
}
