/*
 * Checks the path queries directly, without agents: the shape and length of routes, which places
 * are walkable, and what a scan takes for a wall. Map creates tiles and scans them, in that order,
 * because queries answer from the last scan. Find turns the callback of Paths.Find into a return
 * value by running one frame.
 */
namespace Tests;

public class PathTests : WorldTests
{
    /// <summary>Cells of 1, seen from the top down, with 0, 0 in the middle.</summary>
    static void Map(params string[] rows)
    {
        SceneObject.Create("Map", TileCollider.Of(rows));
        Paths.Scan();
    }

    static Vector3 At(float x, float y) => new(x, y, 0);

    static (bool Failed, Vector3[] Points) Find(Vector3 from, Vector3 to)
    {
        (bool, Vector3[])? answer = null;
        // The answer must not come during the call but in the next frame; if it came later,
        // reading Value would throw. The points are copied while the callback runs.
        Paths.Find(from, to, route => answer = (route.Failed, [.. route.Points]));
        Assert.Null(answer);
        Loop.RunFrame();
        return answer.Value;
    }

    /// <summary>
    /// Adds up the distances between neighbours; fewer than two points give 0.
    /// </summary>
    static float Length(Vector3[] points) => points.Zip(points.Skip(1), Vector3.Distance).Sum();

    [Fact]
    public void WaysAreAsShortAsARopeAroundTheWalls()
    {
        Map("............",
            "............",
            ".....##.....",
            ".....##.....",
            ".....##.....",
            "............");
        var (failed, points) = Find(At(-5, 0), At(5, 0));
        Assert.False(failed);
        Assert.Equal(At(-5, 0), points[0]);
        Assert.Equal(At(5, 0), points[^1]);
        // Over the upper corners at (-1, 1) and (1, 1), with the margin of 0.3 about them.
        Assert.Equal(4, points.Length);
        // With corners at (-1.3, 1.3) and (1.3, 1.3) the legs are 3.92, 2.6 and 3.92, together
        // 10.44. A way grazing the walls would be 10.25 and fail.
        Assert.InRange(Length(points), 10.35f, 10.75f);
        // Nothing stands at this height, so only the two ends are left.
        Assert.Equal([At(-5, 2), At(5, 2)], Find(At(-5, 2), At(5, 2)).Points);
    }

    [Fact]
    public void PlacesOffTheGraphCountAsTheNearestThatCanBeReached()
    {
        Map("#######",
            "#..#..#",
            "#..#..#",
            "#######");
        Assert.True(Paths.IsWalkable(At(-1.5f, 0)));
        // The wall ends at -2.5, just 0.1 away, which is less than the margin.
        Assert.False(Paths.IsWalkable(At(-2.4f, 0)));
        Assert.False(Paths.IsWalkable(At(0, 0)));
        Assert.True(Paths.TryNearest(At(-0.2f, 0.1f), out var nearest));
        // The middle wall begins at -0.5, so this is 0.375 away from it.
        Assert.Equal(-0.875f, nearest.X, 3);

        // Behind the wall: as near as one gets on this side.
        var (failed, points) = Find(At(-2, 0.5f), At(2, 0.5f));
        // A destination that can't be reached is no failure; the route ends at the nearest place
        // on this side.
        Assert.False(failed);
        Assert.Equal(-0.875f, points[^1].X, 3);
    }

    [Fact]
    public void WithoutAnyGroundQueriesFail()
    {
        // First with nothing scanned, then with a map that is all wall.
        Assert.True(Find(At(0, 0), At(1, 0)).Failed);
        Map("##", "##");
        Assert.True(Find(At(0, 0), At(1, 0)).Failed);
        Assert.False(Paths.TryNearest(At(0, 0), out _));
    }

    [Fact]
    public void AScanSeesTheWallsOfThatMoment()
    {
        Map("...", "...", "...");
        var wall = SceneObject.Create("Wall", new BoxCollider { IsSolid = true });
        // Neither a solid collider with a Body nor one that isn't solid counts as a wall in the
        // scan.
        SceneObject.Create("Walker", new BoxCollider { IsSolid = true }, new Body()).Transform.Position = At(1, 1);
        SceneObject.Create("Sensor", new BoxCollider()).Transform.Position = At(-1, -1);
        // The wall stands already, but queries still answer from the scan before it.
        Assert.True(Paths.IsWalkable(At(0, 0)));
        Paths.Scan();
        Assert.False(Paths.IsWalkable(At(0, 0)));
        Assert.True(Paths.IsWalkable(At(1, 1)));
        Assert.True(Paths.IsWalkable(At(-1, -1)));
        wall.Active = false;
        Paths.Scan();
        Assert.True(Paths.IsWalkable(At(0, 0)));
    }
}
