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
        List<string> Open()
        {
            var filter = new UICreatureFilterData();
            filter.SetSortingType((int)order);
            return new ScrollSortingBaseData(null).GetData(filter).ConvertAll(creature => creature.GetKey());
        }
        Assert.Equal(Open(), Open());
    }
}
