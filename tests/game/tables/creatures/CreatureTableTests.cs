/*
 * Checks the creature tables: evolution forms, rank growth, wild creatures by area, rarity draws,
 * passives and ascension materials. Some tests read the loaded tables and so guard the content
 * itself, such as the order of strength between ranks. Others build small rows by hand to show a
 * single rule. Draws come from UtilRandom, which the constructor seeds anew for each test.
 */
using KOL.Vantor.Table;

namespace Tests;

/// <summary>The rules on the rows of creatures, with those of the game.</summary>
public class CreatureTableTests
{
    public CreatureTableTests()
    {
        UtilRandom.Initialize();
        // A fixed seed repeats the same draws on each run, so the tests that count random results
        // do not fail by chance.
        UtilRandom.Seed = 7;
    }

    /// <summary>
    /// Steps count from 1 and forms from 0, so step 3 is the form at index 2. Step 7 stays at that
    /// last form, while 0 and below give null.
    /// </summary>
    [Theory]
    [InlineData(1, 0)]
    [InlineData(3, 2)]
    [InlineData(7, 2)]
    [InlineData(0, null)]
    [InlineData(-1, null)]
    public void AFormStaysTheLastOne(int step, int? form)
    {
        var forms = Table.CreatureEvo.GetDatas(CreatureKey.Creature_10002);

        Assert.Equal(3, forms.Count);
        Assert.Same(form is { } at ? forms[at] : null, Table.CreatureEvo.GetDataByEvoStep(CreatureKey.Creature_10002, step));
        Assert.Equal([false, false, true], forms.Select(row => row.IsMaxEvo));
    }

    [Fact]
    public void GrowthRaisesThreeStatsAlike()
    {
        var rank = new TableCreatureRankData { growthCoef_A = 10, growthCoef_B = 5, growthCoef_C = 1 };
        var growth = new StatModifier(4, StatModType.RankLevel, "RankLevel");

        var modifiers = rank.GetStatModifiers(10);

        Assert.Equal(3, modifiers.Count);
        foreach (var stat in new[] { StatType.AttackDamage, StatType.HealthPoint, StatType.Defense }) Assert.Equal([growth], modifiers[stat]);
    }

    [Fact]
    public void AHigherRankIsNeverWeaker()
    {
        // Pairs each rank with the next row, so it relies on the rows standing in rising order.
        // The higher rank at level 1 must at least match the lower one at its highest level,
        // because reaching a rank starts the levels over.
        foreach (var (low, high) in Table.CreatureRank.Values.Zip(Table.CreatureRank.Values.Skip(1)))
            Assert.True(high.GetMultiplierInternal(1) >= low.GetMultiplierInternal(low.maxLevel), $"A creature would lose strength by reaching rank {high.rank}.");
    }

    [Fact]
    public void WildCreaturesSuitTheirArea()
    {
        for (var area = 1; area <= 2; area++)
            for (var i = 0; i < 300; i++)
            {
                // The creature is random, so 300 draws for each area look for one that may not be
                // caught, or whose tribe or rarity belongs to a later area.
                var creature = Table.Creature.GetCapturableCreatureData(new TableAreaData { areaNumber = area });
                Assert.False(creature.noCapture, creature.Key);
                Assert.True(creature.TableTribeData.minArea <= area && creature.TableRarityData.minArea <= area, creature.Key);
            }
    }

    /// <summary>
    /// No rarity has a minimum area as low as -1, so the draw finds none and falls back to Common.
    /// </summary>
    [Fact]
    public void WhereNoRarityLivesTheCommonOnesDo() =>
        Assert.Equal(Rarity.Common, Table.Creature.GetCapturableCreatureData(new TableAreaData { areaNumber = -1 }).rarity);

    [Fact]
    public void RaritiesAreDrawnByWeight()
    {
        // In area 5 the Mythic row is shut out by its minimum of 6 despite its weight, and the
        // Rare row by its weight of 0. Epic then has 3 of 4 parts, about 3000 of 4000 draws. In
        // area 0 no row is allowed, and the draw reports failure.
        var table = new TableRarity([Row("Rarity_Common", 1), Row("Rarity_Rare", 0), Row("Rarity_Epic", 3), Row("Rarity_Mythic", 50, minArea: 6)]);

        var drawn = Enumerable.Range(0, 4000).Select(_ => table.RandomRarity(5).Data.Key).CountBy(key => key).ToDictionary();

        Assert.Equal(2, drawn.Count);
        Assert.InRange(drawn["Rarity_Epic"], 2850, 3150);
        Assert.False(table.RandomRarity(0).IsSuccess);

        static TableRarityData Row(string key, float weight, int minArea = 5) => new() { Key = key, wildCreatureRate = weight, minArea = minArea };
    }

    [Fact]
    public void PassivesHaveTheirPlaces()
    {
        // The first passive is the third skill. A passive past the end of the list, or a negative
        // number, gives an empty text, but an unknown name throws, and upper and lower case
        // matter.
        var creature = new TableCreatureData { skills = ["Skill_A", "Skill_B", "Skill_C"] };

        Assert.Equal("Skill_C", creature.GetPassive("Passive1"));
        Assert.Equal("", creature.GetPassive("Passive2"));
        Assert.Equal("", creature.GetPassive(-3));
        Assert.Throws<NotImplementedException>(() => creature.GetPassive("passive1"));
        Assert.Equal([1, 1, 1], creature.DefaultSkillLevels);
    }

    [Fact]
    public void AscensionsTakeTheRolesOwnMaterialFirst()
    {
        Assert.Equal("Currency_Crystal_Hi_001", Table.CreatureAscend.ConvertMaterialKeysToCurrencyKey(0, RoleType.Defence, AscendMaterialType.High));
        Assert.Equal("Currency_Crystal_Lo_004", Table.CreatureAscend.ConvertMaterialKeysToCurrencyKey(1, RoleType.None, AscendMaterialType.Low));
        // The first ascension needs a role to choose its material, so None throws there, while the
        // next one accepts it.
        Assert.Equal("roleType", Assert.Throws<ArgumentOutOfRangeException>(() => Table.CreatureAscend.ConvertMaterialKeysToCurrencyKey(0, RoleType.None, AscendMaterialType.Low)).ParamName);
        Assert.Equal("rarity", Assert.Throws<ArgumentOutOfRangeException>(() => Table.CreatureAscend.GetData(0).GetSkill((Rarity)6)).ParamName);
    }
}
