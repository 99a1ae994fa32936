/*
 * Checks that the sample player has the same things at each start, that they survive saving and
 * loading, and that a large number of them finds room.
 */
using Gallery;

namespace Tests;

public class SamplePlayerTests : WorldTests
{
    /// <summary>Pictures and figures can be compared, and no faulty save comes of it.</summary>
    [Fact]
    public void IsTheSameEachTimeAndCanBeSaved()
    {
        SamplePlayer.Begin();
        var first = Belongings();
        User.Save();
        // Reads the save back, so the comparison below is with what was written and not with what
        // was still in memory.
        DataManager.Instance.Initialize("sample.dat");
        Assert.Equal(first, Belongings());
        SamplePlayer.Begin();
        Assert.Equal(first, Belongings());
        Assert.Equal((20, 40), (User.Creature.GetOwnCreatureCount(), User.Artifact.GetDatas(ArtifactPartType.All).Count));
    }

    [Fact]
    public void HasRoomForAFullSave()
    {
        SamplePlayer.Begin(creatures: 225, stones: 600);
        Assert.Equal(225, CreatureUtility.GetSlotCount());
    }

    /// <summary>
    /// One line for each creature and stone, in their order. Guids are left out, so only the kind
    /// and state of things count.
    /// </summary>
    static List<string> Belongings() =>
    [
        .. User.Creature.CreatureDatas.Values.Select(creature => $"{creature.Key} {creature.RankUp.Level} {creature.Level.Level} {creature.Ascend.Level} {creature.equipArtifacts.Count}"),
        .. User.Artifact.GetDatas(ArtifactPartType.All).Select(stone => $"{stone.PartKey} {stone.CategoryKey} {stone.Rarity} {stone.MainOption.OptionKey}"),
    ];
}
