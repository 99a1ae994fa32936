/*
 * Checks whom the aim marker stands on. The test changes the targets of the tamer one after
 * another and runs a frame each time, since the marker follows only then. The opponents stand at 1
 * and 2, so the position of the marker tells which of them it has chosen.
 */
namespace Tests;

public class AimSystemTests : BattleTests
{
    [Fact]
    public void TheMarkerFollowsTheNearestOpponentBeforeTheChasedOne()
    {
        var tamer = UnitTemplates.Tamer(null).Place().Get<Tamer>();
        var (near, chased) = (Place(Team.Player2, 1), Place(Team.Player2, 2));
        // The marker starts out hidden, so the search has to include inactive objects.
        var marker = AimSystem.Layout().Place().InChildren<Animator>(inactive: true);
        Loop.RunFrame();
        Assert.False(marker.SceneObject.Active);

        tamer.Initialize("Npc_10001", Player.User, Team.Player1);
        tamer.ChasingTarget = chased;
        Loop.RunFrame();
        Assert.Equal((true, true, 2f), (marker.SceneObject.Active, marker.Flag("Selected"), marker.Transform.Position.X));

        tamer.NearestOpponent = near;
        Loop.RunFrame();
        Assert.Equal((true, false, 1f), (marker.SceneObject.Active, marker.Flag("Selected"), marker.Transform.Position.X));

        // The chased one is still alive and set, but the marker doesn't pass on to it: a dead
        // nearest opponent hides it.
        near.ImmediatelyDead();
        Loop.RunFrame();
        Assert.False(marker.SceneObject.Active);
    }
}
