/*
 * Puts creatures into a state with SetState and checks, after running the loop where time matters,
 * where they stand and that they return to idle.
 */
namespace Tests;

public class CreatureStateTests : BattleTests
{
    [Fact]
    public void APushEndsTwoUnitsFartherAwayOnGround()
    {
        // The scanned area reaches from -5 to 5, so the landing point at 2 lies inside it.
        Paths.Settings = new PathSettings { Area = Rect.Between(new Vector2(-5, -5), new Vector2(5, 5)) };
        Paths.Scan();
        var (pusher, target) = (Place(Team.Player1, -1), Place(Team.Player2));
        target.SetState(target.FSM.KNOCKBACK_STATE, StateParameter.Create(pusher.Position));
        // After 0.1 the target is still on its way; by 0.3 it has arrived and idles.
        Loop.Run(0.1f);
        Assert.InRange(target.Position.X, 0.5f, 1.5f);
        Loop.Run(0.2f);
        Assert.Equal(2, target.Position.X, 2);
        Assert.True(target.FSM.IsState(target.FSM.IDLE_STATE));
    }

    [Fact]
    public void ABossWithoutAnEntranceIsThereAtOnce()
    {
        var boss = Place(Team.Player2);
        boss.SetState(boss.FSM.APPEARANCE_STATE, null);
        Assert.True(boss.FSM.IsState(boss.FSM.IDLE_STATE));
    }
}
