/*
 * Checks walking by keys, the camera and pet that follow, the return to a marked position and the
 * dashed line to the next person. The tests hold keys down while the loop runs and then compare
 * positions. One of them enters the field again and again and counts components, to catch anything
 * left behind. The line is tested both as a drawing and as a guide that the keys can follow.
 */
namespace Tests;

public class WalkingTests : FieldWorld
{
    [Fact]
    public void KeysWalkTheTamerAndWallsStopThem()
    {
        var start = Tamer.Position;
        Input.PressKey(Key.D);
        Loop.Run(0.5f);
        Assert.True(Tamer.FSM.IsState<PlayerActorMoveState>());
        // Half a second at full speed gives 0.5 of the move speed; the range leaves room for the
        // start and for a frame too many.
        Assert.InRange(Tamer.Position.X - start.X, 0.45f * Table.Define.TAMER_DEFAULT_MOVE_SPEED, 0.52f * Table.Define.TAMER_DEFAULT_MOVE_SPEED);
        // Long enough to run into whatever ends the way to the right; the player must still be on
        // walkable ground while pushing against it.
        Loop.Run(20);
        Assert.True(Paths.IsWalkable(Tamer.Position));
        Input.ReleaseKey(Key.D);
        Loop.Run(0.1f);
        Assert.True(Tamer.FSM.IsState<PlayerActorIdleState>());
    }

    [Fact]
    public void CameraAndPetFollow()
    {
        Input.PressKey(Key.W);
        Loop.Run(2);
        Input.ReleaseKey(Key.W);
        Loop.Run(2);
        Assert.True(Vector3.Distance(CameraManager.Instance.Transform.Position, Tamer.Position) < 0.1f);
        Assert.True(World.Find<PetActor>().IsNear(Tamer));
    }

    [Fact]
    public void AfterABattleTheTamerStandsWhereItBegan()
    {
        Tamer.SetPosition(new Vector3(3, -2, 0));
        GameManager.Instance.GetState<FieldState>().MarkPlayerPosition();
        // Marking the position and entering again stands in for the battle: the field must start
        // from the mark and not from its start point.
        Enter();
        Assert.Equal(new Vector3(3, -2, 0), Tamer.Position);
    }

    /// <summary>Whoever plays for hours must not have more of anything than at the start.</summary>
    [Fact]
    public void NothingPilesUpFromFieldToField()
    {
        // A few rounds come first, so that things made once and then kept are already in the count
        // to compare with.
        for (var i = 0; i < 3; i++) Round();
        var before = Count();
        for (var i = 0; i < 20; i++) Round();
        Assert.Equal(before, Count());

        static void Round()
        {
            Enter();
            Loop.Run(0.6f);
        }

        // Inactive components count too, since hidden leftovers would pile up just the same. One
        // sorted line per type makes a failure show which type has grown.
        static string Count() => string.Join("\n", World.FindAll<Component>(inactive: true).GroupBy(static component => component.GetType().Name)
            .OrderBy(static group => group.Key).Select(static group => $"{group.Key}: {group.Count()}"));
    }

    [Fact]
    public void TheLineLeadsToWhoeverIsNextAndEndsWithThem()
    {
        Loop.Run(0.6f);
        var line = PathDisplayManager.Instance.lineRenderer;
        Assert.True(Vector3.Distance(Actor<NpcFieldActor>("FieldObject_010101").Position, line.Points[^1]) < 0.5f);
        // A progress beyond everybody on this field leaves no target, so the line must be emptied
        // and not just stay where it was.
        User.Field.FieldProgress = 99;
        Loop.Run(0.6f);
        Assert.Empty(line.Points);
    }

    [Fact]
    public void WhoeverFollowsTheLineWithTheKeysArrives()
    {
        var target = Actor<NpcFieldActor>("FieldObject_010101");
        for (var turns = 0; turns < 100 && Vector3.Distance(Tamer.Position, target.Position) > 1.5f; turns++)
        {
            Loop.Run(0.2f);
            // Aims at the last dash within 1.5 units, the one furthest along the line, so that the
            // player moves forward and does not turn back to dashes already passed.
            var way = (PathDisplayManager.Instance.lineRenderer.Points.FindLast(static dash => Vector3.Distance(dash, Tamer.Position) < 1.5f) - Tamer.Position).Normalized();
            Hold(Key.D, way.X);
            Hold(Key.A, -way.X);
            Hold(Key.W, way.Y);
            Hold(Key.S, -way.Y);
        }
        Assert.InRange(Vector3.Distance(Tamer.Position, target.Position), 0, 1.5f);

        static void Hold(Key key, float share)
        {
            // A diagonal has a share of about 0.71 on both axes and holds two keys; 20 degrees off
            // an axis leaves 0.34 on the other, so one key is enough.
            if (share > 0.4f) Input.PressKey(key);
            else Input.ReleaseKey(key);
        }
    }

    [Theory]
    [InlineData(1, "0 0.18 0.3 0.48 0.6 0.78 0.9 1")]
    [InlineData(100.5f, "")]
    public void TheWayIsDashed(float length, string expected)
    {
        var guide = PathDisplayManager.Instance;
        guide.DrawDottedPath([Vector3.Zero, new Vector3(length, 0, 0)]);
        // Each pair is the start and end of a dash: 0.18 drawn, 0.12 left free, repeated every
        // 0.3. The last would end at 1.08 and is cut at 1. A way of 100.5 is too long and gets no
        // dashes.
        Assert.Equal(expected, string.Join(" ", guide.lineRenderer.Points.Select(static point => MathF.Round(point.X, 3))));
    }
}
