/*
 * Checks that sorting the creature list twice gives the same order, and that the skill effects
 * offered by the filter occur among the creatures of the book.
 */
using KOL.Vantor.Table;

namespace Tests;

public class CreatureListTests : PlayerTests
{
    /// <summary>The player finds them again where they were.</summary>
    [Theory]
    [InlineData(CreatureSortingType.Rank)]
    [InlineData(CreatureSortingType.Tribe)]
    public void EquallyGoodCreaturesKeepTheirPlacesWhenTheListOpensAnew(CreatureSortingType order)
    {
        User.Creature.Add("Creature_10006", 20);
        User.Creature.Add("Creature_10002", 20);
        // Builds filter and list data afresh, so the second order can't lean on anything kept from
        // the first.
        List<string> Open()
        {
            var filter = new UICreatureFilterData();
            filter.SetSortingType((int)order);
            return new ScrollSortingBaseData(null).GetData(filter).ConvertAll(creature => creature.GetKey());
        }
        Assert.Equal(Open(), Open());
    }

    /// <summary>What only bosses do has no place there.</summary>
    [Fact]
    public void EachEffectOfTheFilterFindsSomebody()
    {
        var known = Table.Creature.GetIndexDatas().SelectMany(static row => TableClient.Client(row).skillEffectVfxKeys).ToHashSet();
        // What remains after Except is an effect the filter offers but no creature in the index
        // has.
        Assert.Empty(Enum.GetValues<UICreatureFilterType>().SelectMany(TableClient.Client(Table.SkillEffectVfx).GetSkillEffectGroup).Except(known));
    }
}
