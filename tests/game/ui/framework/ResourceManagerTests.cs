/*
 * Checks that ResourceManager finds a drawing for the values that the game shows, and how it
 * answers values that have none. The tables are loaded anew before each test, as the constructor
 * runs for each. An added enum value is covered by itself, because the lists come from the enums.
 */
namespace Tests;

public class ResourceManagerTests : WorldTests
{
    // On another thread, because here the awaited loads would wait for frames.
    public ResourceManagerTests() => Task.Run(GameTables.Load).Wait();

    /// <summary>Each value that the game shows has its drawing.</summary>
    [Fact]
    public void EveryValueHasItsArt()
    {
        // RoleType.None is left out since it has no drawing, and the evolution stars go from 0 to
        // 4. Any value added to the enums without art makes a null here.
        Sprite[] art =
        [
            .. Enum.GetValues<TribeType>().Select(ResourceManager.GetSprite),
            .. Enum.GetValues<RoleType>().Where(role => role != RoleType.None).Select(ResourceManager.GetSprite),
            .. Enum.GetValues<Rarity>().SelectMany(rarity => new[] { ResourceManager.GetFormationSprite(rarity), ResourceManager.GetRarityFrameSprite(rarity), ResourceManager.GetItemBackgroundSprite(rarity) }),
            .. Enum.GetValues<NetRarity>().SelectMany(net => new[] { ResourceManager.GetNetIconSprite(net), ResourceManager.GetNetImageSprite(net) }),
            .. Enumerable.Range(0, 5).Select(ResourceManager.GetEvoStarSprite),
            ResourceManager.GetRankStarSprite(),
            ResourceManager.GetAscendStarSprite(),
        ];
        Assert.All(art, Assert.NotNull);
        // Two values that share one drawing would make the distinct count smaller, so a sprite
        // assigned twice by mistake fails as well.
        Assert.Equal(art.Length, art.Distinct().Count());
        Assert.NotNull(ResourceManager.TamerDefault);
    }

    /// <summary>
    /// There are two kinds of answer, and callers must know which they get: the first three lookups
    /// return null, which has to be checked, while the last three throw.
    /// </summary>
    [Fact]
    public void WhatLiesBeyondIsMissingOrAnError()
    {
        Assert.Null(ResourceManager.GetSprite(RoleType.None));
        Assert.Null(ResourceManager.GetFormationSprite((Rarity)6));
        Assert.Null(ResourceManager.GetNetName((NetRarity)4));
        Assert.Throws<ArgumentOutOfRangeException>(() => ResourceManager.GetSprite((TribeType)19));
        // The first index after the five stars from 0 to 4.
        Assert.Throws<ArgumentOutOfRangeException>(() => ResourceManager.GetEvoStar(5));
        Assert.Throws<ArgumentOutOfRangeException>(() => ResourceManager.GetTypeName(SkillType.None));
    }

    /// <summary>
    /// A product without a label gives an empty text and not null.
    /// </summary>
    [Theory]
    [InlineData(ProductLabelType.None, "")]
    [InlineData(ProductLabelType.Limited, "Limited")]
    [InlineData(ProductLabelType.BestOffer, "Best value")]
    public void LabelsAreTexts(ProductLabelType label, string text) => Assert.Equal(text, ResourceManager.GetLabelText(label));
}
