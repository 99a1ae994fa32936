/*
 * Checks the rules on artifact rows: what a box draws, what an upgrade costs, which values options
 * get, and how stats are written. Most tests build a small row by hand, so the expected result can
 * be read from its lists; only the set bonus looks into the loaded tables.
 */
using KOL.Vantor.Table;

namespace Tests;

public class ArtifactTableTests
{
    /// <summary>
    /// Boxes and further options draw at random, so the generator has to be ready before each test.
    /// </summary>
    public ArtifactTableTests() => UtilRandom.Initialize();

    [Fact]
    public void BoxesDrawWithinTheirPools()
    {
        // Each list of rates has one entry above zero, which makes the draw certain: the second
        // place means rank 2, the sixth means Mythic. An empty set pool gives NONE.
        var box = new TableArtifactBoxData
        {
            dropRates = [0, 1, 0],
            rarityRates = [0, 0, 0, 0, 0, 1],
            partPools = ["ArtifactParts_Moon"],
            setPools = [],
            tribePools = [TribeType.Ghost],
        };

        var artifact = box.CreateArtifact();

        Assert.Equal((2, Rarity.Mythic), (artifact.Rank, artifact.Rarity));
        Assert.Equal((ArtifactPartType.Moon, ArtifactSetType.NONE, TribeType.Ghost), (artifact.PartType, artifact.Sets, artifact.Tribe));
    }

    /// <summary>
    /// Level 3 reads the third entry, 30 from costAcc for a star and 3 from cost for a heart.
    /// </summary>
    [Theory]
    [InlineData(ArtifactPartType.Star, 30)]
    [InlineData(ArtifactPartType.Heart, 3)]
    public void CrestStonesCostMore(ArtifactPartType part, int cost) =>
        Assert.Equal(cost, new TableArtifactLevelData { cost = [1, 2, 3], costAcc = [10, 20, 30] }.GetUpgradeCost(3, part));

    /// <summary>
    /// Level 2 reads the second entry, from atk_P for a percentage and from atk for a flat value. A
    /// stat without a list here gives 0.
    /// </summary>
    [Theory]
    [InlineData(StatType.AttackDamage, StatModType.ArtifactPer, 0.4f)]
    [InlineData(StatType.AttackDamage, StatModType.ArtifactFlat, 4)]
    [InlineData(StatType.MoveSpeed, StatModType.ArtifactFlat, 0)]
    public void MainOptionsReadTheListOfTheirStat(StatType target, StatModType type, float value) =>
        Assert.Equal(value, new TableArtifactLevelData { atk = [3, 4], atk_P = [0.3f, 0.4f] }.GetValue(2, new TableOptionData { target = target, modeType = type }));

    /// <summary>
    /// B is already taken, which leaves three of the four. Asking for five therefore gives three,
    /// without repeats to fill up.
    /// </summary>
    [Theory]
    [InlineData(2, 2)]
    [InlineData(5, 3)]
    public void FurtherOptionsAreNewOnes(int asked, int expected)
    {
        var part = new TableArtifactPartsData { subOptions = ["A", "B", "C", "D"] };

        var drawn = part.GetRandSubOptionTyps(["B"], asked);

        Assert.Equal(expected, drawn.Distinct().Count());
        Assert.DoesNotContain("B", drawn);
    }

    [Fact]
    public void OnlySetsHaveABonus()
    {
        Assert.NotEqual("", Table.ArtifactCategory.GetData(ArtifactSetType.ATK, TribeType.None).GetSetEffectDesc());
        Assert.Equal("", Table.ArtifactCategory.GetData(ArtifactSetType.NONE, TribeType.Fire).GetSetEffectDesc());
    }

    /// <summary>
    /// Percentages are multiplied by 100, so 0.1234 becomes 12%. Float cuts after three decimals,
    /// as 1.9999 would round to 2, whereas Flat rounds 11.6 up to 12.
    /// </summary>
    [Theory]
    [InlineData(0.1234f, StatFormat.Percent, "12%")]
    [InlineData(1.9999f, StatFormat.Float, "1.999")]
    [InlineData(11.6f, StatFormat.Flat, "12")]
    public void ValuesAreWrittenInTheFormatOfTheirStat(float value, StatFormat format, string text) => Assert.Equal(text, StatUtility.Format(value, format, 0));
}
