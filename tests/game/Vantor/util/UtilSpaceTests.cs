using Vantor;

namespace Tests;

public class UtilSpaceTests : WorldTests
{
    static Transform At(float x, float y = 0, params Component[] components)
    {
        var made = SceneObject.Create("Object", components).Transform;
        made.Position = new Vector3(x, y, 0);
        return made;
    }

    [Fact]
    public void TheNearestAndTheFarthestAreFound()
    {
        var here = At(0);
        Transform[] others = [At(3), At(-1, 5), At(-2, 1)];
        Assert.Same(others[2], Util.GetNear(here, others));
        Assert.Same(others[1], Util.GetFar(here, others));
        Assert.Same(others[1], Util.GetNearX(here, others));
        Assert.Same(others[0], Util.GetNearY(here, others));
        Assert.Null(Util.GetFar(here, [At(0)]));
    }

    [Fact]
    public void AColliderBeyondTheEdgeIsOutOfView()
    {
        SceneObject.Create("Camera", new Camera());
        var ball = At(6.8f, 0, new CircleCollider { Radius = 0.5f }).SceneObject;
        Assert.False(Util.IsOutofView(ball, Vector3.Zero, Vector3.One));
        Assert.True(Util.IsOutofView2D(ball, Vector3.UnitX, Vector3.One));
        Assert.True(Util.IsOutofView(ball, Vector3.Zero, new Vector3(0.5f, 1, 1)));
    }

    [Fact]
    public void PlacesAroundAnObjectKeepClearOfWhatStandsThere()
    {
        var hero = At(0);
        Assert.Equal([new Vector2(1, 360)], Util.GetPossibleMobSpawnDegree(hero, 2, Physics.AllLayers));
        At(1.6f, 1, new BoxCollider { Size = Vector2.One });
        var arcs = Util.GetPossibleMobSpawnDegree(hero, 2, Physics.AllLayers);
        Assert.Equal([new Vector2(1, 34), new Vector2(147, 360)], arcs);
        for (var i = 0; i < 50; i++)
        {
            var place = Util.GetRandomSpawnPosition(hero, 200, Physics.AllLayers);
            Assert.Equal(2, place.Length(), 3);
            Assert.True(place.X <= 1.1f);
        }
        At(0, 1, new CircleCollider());
        Assert.Equal(Vector3.Zero, Util.GetRandomSpawnPosition(hero, 200, Physics.AllLayers));
    }

    [Fact]
    public void ARadiusGrowsWithItsObject()
    {
        var round = new CircleCollider { Radius = 0.5f };
        At(0, 0, round).LocalScale = new Vector3(3, 3, 1);
        Assert.Equal(1.5f, round.Radius());
        Assert.Equal(0, ((Collider)null).Radius());
    }
}
