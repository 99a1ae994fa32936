/*
 * Checks the list of units in a battle: its order, its searches and when it moves creatures on.
 * Placed creatures are in it at once, in the order of placing, and StartUnits then sorts them by
 * side. The searches are tried again after units have moved or died.
 */
namespace Tests;

public class UnitManagerTests : BattleTests
{
    [Fact]
    public void ThePlayersSideGoesFirstOnceTheBattleBegins()
    {
        Creature[] placed = [Place(Team.Player2), Place(Team.Player1), Place(Team.Player2), Place(Team.Player1)];
        Assert.Equal(placed, Units.Creatures);
        Units.StartUnits();
        // Within a side the order of placing is kept: 1 and 3 come first, then 0 and 2.
        Assert.Equal([placed[1], placed[3], placed[0], placed[2]], Units.Creatures);
        Assert.Equal([placed[0], placed[2]], Units.FindUnits(Team.Player2));
    }

    [Fact]
    public void TheNearestIsFoundWhereItIsNow()
    {
        var seeker = Place(Team.Player1);
        var (a, b) = (Place(Team.Player2, 2), Place(Team.Player2, 5));
        // Closer than both opponents, but on the seeker's own side, so the search must pass it
        // over.
        Place(Team.Player1, 1);
        Assert.Same(a, Units.FindInSight(seeker));
        // Both have moved: only a search that knows it finds the right one.
        a.Warp(new Vector3(-9, 0, 0));
        // Now b is 3 away and a is 9, the other way round than before.
        b.Warp(new Vector3(-3, 0, 0));
        Loop.RunFrame();
        Assert.Same(b, Units.FindInSight(seeker));
        // No frame runs after the death, so the search itself has to leave out the dead.
        b.ImmediatelyDead();
        Assert.Same(a, Units.FindInSight(seeker));
        // Unlike FindInSight, this search doesn't leave out the seeker, who is nearest to itself.
        Assert.Same(seeker, Units.FindNearUnit(seeker));
    }

    [Fact]
    public void OnlyABattleMovesCreaturesOn()
    {
        var creature = Place(Team.Player1);
        Fight(false);
        Loop.Run(1);
        Assert.Equal(0, creature.SkillSystem.Energy);
        Fight(true);
        Loop.Run(1);
        Assert.Equal(10, creature.SkillSystem.Energy, 1);
        // The battle is still on, but without updates the energy stays at the 10 of the second
        // before.
        Units.SetUpdate(false);
        Loop.Run(1);
        Assert.Equal(10, creature.SkillSystem.Energy, 1);
    }
}
