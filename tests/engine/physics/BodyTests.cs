/*
 * Checks how a Body carries out MoveTo: when a move takes effect, and how solid colliders stop it,
 * let it slide or push it out. MoveTo only notes a target, so a frame with running time must
 * follow before Position changes. The tests with walls ask for a move and run a frame in turns,
 * measuring from where the body really got to.
 */
namespace Tests;

public class BodyTests : WorldTests
{
    static Body Add(float x, float y, Collider collider)
    {
        var body = new Body();
        var o = new SceneObject("Body") { body, collider };
        // The depth of 5 shows that moves in the plane leave Z alone.
        o.Transform.LocalPosition = new Vector3(x, y, 5);
        o.Place();
        return body;
    }

    static void Walls(params string[] rows) => SceneObject.Create("Walls", TileCollider.Of(rows));

    [Fact]
    public void MovesWaitForTheNextPhysicsStep()
    {
        var body = Add(0, 0, new CircleCollider());
        body.MoveTo(new Vector2(1, 0));
        // The later target replaces the earlier one; the two don't add up.
        body.MoveTo(new Vector2(2, 0));
        Assert.Equal(Vector2.Zero, body.Position);
        // At scale 0 there is no physics step. The move is kept, and is carried out once time runs
        // again.
        Time.Scale = 0;
        Loop.RunFrame();
        Assert.Equal(Vector2.Zero, body.Position);
        Time.Scale = 1;
        Loop.RunFrame();
        Assert.Equal(new Vector3(2, 0, 5), body.Transform.Position);

        body.MoveTo(Vector2.Zero);
        // Switching the object off drops the waiting move, so the body stays at 2.
        body.SceneObject.Active = false;
        body.SceneObject.Active = true;
        Loop.RunFrame();
        Assert.Equal(new Vector2(2, 0), body.Position);
    }

    /// <summary>Pressed askew against a wall of tiles, a body keeps its speed along it and is not caught by the seams.</summary>
    [Theory, InlineData(true), InlineData(false)]
    public void BodiesSlideAlongWalls(bool round)
    {
        Walls("..........", "..........", "##########");
        var body = Add(-4, 0.5f, round ? new CircleCollider { Radius = 0.4f, IsSolid = true } : new BoxCollider { Size = new Vector2(0.8f, 0.8f), IsSolid = true });
        for (var i = 0; i < 60; i++)
        {
            body.MoveTo(body.Position + new Vector2(0.1f, -0.1f));
            Loop.RunFrame();
        }
        // 60 steps of 0.1 lead from -4 to 2. The wall's top is at -0.5, and half the body's height
        // above it is -0.1.
        Assert.Equal(2, body.Position.X, 0.02f);
        Assert.Equal(-0.1f, body.Position.Y, 0.001f);
    }

    [Theory, InlineData(0.05f), InlineData(0.7f), InlineData(50f)]
    public void NothingGetsThroughThinWallsOrCorners(float speed)
    {
        SceneObject.Create("Thin", new BoxCollider { Size = new Vector2(0.02f, 90000), IsSolid = true, Offset = new Vector2(2, 0) });
        SceneObject.Create("Askew", new BoxCollider { Size = new Vector2(90000, 0.02f), IsSolid = true }).Transform.LocalRotation = 60;
        // A fixed seed repeats the same moves in each run.
        var random = new RandomSource(3);
        var body = Add(1, -1, new CircleCollider { Radius = 0.25f, IsSolid = true });
        for (var i = 0; i < 300; i++)
        {
            body.MoveTo(body.Position + new Vector2(speed, random.Range(-speed, speed)));
            Loop.RunFrame();
            var at = body.Position;
            // The wall's near face is at 1.99, so the centre can get to 1.74. The other wall is
            // the line y = x * tan 60° through the origin, and the body starts below it.
            Assert.True(at.X < 1.76f && at.Y < at.X * MathF.Tan(60 * Angles.ToRadians), $"Got to {at}.");
        }
    }

    [Fact]
    public void WhoIsPutIntoAWallComesOutOfIt()
    {
        Walls("......", ".####.", ".####.", ".####.", "......");
        var body = Add(0.1f, 0, new CircleCollider { Radius = 0.3f, IsSolid = true });
        for (var i = 0; i < 60; i++)
        {
            body.MoveTo(body.Position + new Vector2(0.05f, 0));
            Loop.RunFrame();
        }
        // The block spans x from -2 to 2, so a circle of radius 0.3 is clear of it from 2.3 on.
        Assert.True(body.Position.X >= 2.3f, $"Got to {body.Position}.");
    }
}
