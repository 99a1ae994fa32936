/*
 * Begins a bout with line-ups that are mostly unusable and checks that one creature of each side
 * gets onto the field.
 */
namespace Tests;

/// <summary>Line-ups of other players may hold creatures that this game doesn't know.</summary>
public class StrangersTests : WorldTests
{
    static UnitInfo Creature(string key = "Creature_10002", int rank = 1, int ascend = 0) =>
        new() { guid = "guid", key = key, rank = rank, level = 1, ascend = ascend, skillLevels = [1] };

    [Fact]
    public void WhoeverCannotFightIsLeftOut()
    {
        UtilRandom.Initialize();
        BareMap.Open();
        using var log = new HeardLog(isProvoked: true);
        // Only the first can fight; the others fail by key, by ascend and by rank.
        SlotInfo[] left = [new(0, Creature()), new(1, Creature("Creature_Hacked")), new(2, Creature(ascend: 50)), new(3, Creature(rank: 0))];
        // Here the creatures are fine, but 7 and -1 are no slots.
        SlotInfo[] right = [new(0, Creature()), new(7, Creature()), new(-1, Creature())];
        var bout = Bout.Begin(left, right);
        Assert.Equal([Team.Player1, Team.Player2], UnitManager.Instance.Creatures.Select(creature => creature.Team));
        // The creature came with a single entry in skillLevels, so it has a single skill.
        Assert.Single(UnitManager.Instance.Creatures[0].SkillSystem.Skills.Values.SelectMany(skills => skills));
        bout.End();
    }
}
