/*
 * Plays with the creatures of a field: they are replaced with time, leave when caught, come back
 * or not, and keep near their place. The tests run the loop for 0.6 seconds before they look for
 * anybody. Loop.Run lets the game act, while Wait moves the clock by which the field judges what
 * is due, so the two are used in turn.
 */
namespace Tests;

public class WildCreatureTests : FieldWorld
{
    const string Spot = "FieldObject_000004", Hidden = "FieldObject_000011";

    [Fact]
    public void CreaturesComeAndOthersTakeTheirPlace()
    {
        Loop.Run(0.6f);
        var first = Actor<CreatureFieldActor>(Spot);
        Assert.Equal(User.Field.GetFieldObjectData(Spot).CreatureKey, first.TableCreatureData.Key);
        var came = first.FieldObjectData.CreatedAt;
        // One second more than the refresh time, so that the change is surely due when the loop
        // runs again.
        Wait(TimeSpan.FromSeconds(Table.Define.FIELD_WILD_CREATURE_REFRESH_TIME + 1));
        Loop.Run(0.6f);
        Assert.True(Actor<CreatureFieldActor>(Spot).FieldObjectData.CreatedAt > came);
    }

    [Theory]
    [InlineData(Spot, true)]
    [InlineData(Hidden, false)]
    public void WhereOneWasCaughtAnotherMayCome(string key, bool comesBack)
    {
        Loop.Run(0.6f);
        Approach<CreatureFieldActor>(key);
        Press("Capture");
        Assert.True(UIPopupManager.Instance.IsOpen<UICapturePopup>());
        Assert.Null(Map.GetActorByKey(key));
        // Still gone after a second of play, so a creature seen further below has come because of
        // the wait.
        Loop.Run(1);
        Assert.Null(Map.GetActorByKey(key));
        Wait(TimeSpan.FromSeconds(Table.Define.FIELD_WILD_CREATURE_RESPAWN_TIME + 1));
        Loop.Run(1);
        Assert.Equal(comesBack, Map.GetActorByKey(key) is not null);
    }

    /// <summary>A button that runs away can't be pressed.</summary>
    [Fact]
    public void NextToTheTamerTheyHardlyMove()
    {
        Loop.Run(0.6f);
        var creature = Approach<CreatureFieldActor>(Spot);
        // The largest distance between two looks that are a second apart: steps of 0.1, 0.4 and
        // 0.2 give 0.4, which passes.
        var (left, fastest) = (creature.Position, 0f);
        for (var second = 0; second < 6; second++)
        {
            Loop.Run(1);
            fastest = MathF.Max(fastest, Vector3.Distance(left, creature.Position));
            left = creature.Position;
        }
        Assert.InRange(fastest, 0, 0.5f);
    }

    [Fact]
    public void TheyStayAroundTheirPlace()
    {
        Loop.Run(0.6f);
        for (var seconds = 0; seconds < 60; seconds++)
        {
            Loop.Run(1);
            foreach (var creature in World.FindAll<CreatureFieldActor>())
                // A little more than they want to go: the way may lead around something.
                Assert.InRange(Vector3.Distance(creature.Position, creature.StartPosition), 0, 7);
        }
    }
}
