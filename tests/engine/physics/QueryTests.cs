/*
 * Checks the queries that ask which colliders cover a point, overlap a shape or lie along a ray.
 * Queries write into a buffer of the caller and return how many they wrote, so only that many
 * entries count. Add places a collider on an object of its own with the given transform and layer.
 * No frame is run, so the answers have to follow from the state of that moment.
 */
namespace Tests;

public class QueryTests : WorldTests
{
    /// <summary>
    /// Entries past the returned count may be left from an earlier query.
    /// </summary>
    readonly Collider[] found = new Collider[16];

    static T Add<T>(float x, float y, T collider, float rotation = 0, float scaleX = 1, int layer = 0) where T : Collider
    {
        var o = new SceneObject { collider };
        o.Layer = layer;
        o.Transform.LocalPosition = new Vector3(x, y, 0);
        o.Transform.LocalRotation = rotation;
        o.Transform.LocalScale = new Vector3(scaleX, 1, 1);
        o.Place();
        return collider;
    }

    /// <summary>A box 2 wide and 1 high with its middle 1 to the right of its object, seen from a point.</summary>
    [Theory]
    [InlineData(0, 1, 1.9f, 0.4f, true)]
    [InlineData(0, 1, -0.1f, 0, false)]
    [InlineData(0, -1, -1.9f, 0.4f, true)]
    [InlineData(0, -1, 0.1f, 0, false)]
    [InlineData(90, 1, 0.4f, 1.9f, true)]
    [InlineData(90, 1, 1.9f, 0, false)]
    [InlineData(45, 1, 1.3f, 1.3f, true)]
    [InlineData(45, 1, 1.3f, 0.2f, false)]
    [InlineData(0, 3, 5.9f, 0.4f, true)]
    public void BoxesFollowTheirObject(float rotation, float scaleX, float x, float y, bool covered)
    {
        // In the object's own space the box covers x from 0 to 2 and y from -0.5 to 0.5. Turned by
        // 45, the point (1.3, 1.3) becomes (1.84, 0) and is inside, while (1.3, 0.2) becomes
        // (1.06, -0.78) and is outside. A scale of -1 mirrors the box to the left.
        Add(0, 0, new BoxCollider { Size = new Vector2(2, 1), Offset = new Vector2(1, 0) }, rotation, scaleX);
        Assert.Equal(covered ? 1 : 0, Physics.At(new Vector2(x, y), found));
    }

    [Theory]
    [InlineData(0, 1.45f, false)]
    [InlineData(0, 1.35f, true)]
    [InlineData(45, 1.68f, false)]
    [InlineData(45, 1.55f, true)]
    public void CollidersFindCollidersByTheirTrueShape(float rotation, float distance, bool meet)
    {
        var box = Add(0, 0, new BoxCollider { Size = Vector2.One }, rotation);
        var other = Add(distance, 0, new BoxCollider { Size = new Vector2(1.8f, 1) });
        // Half widths of 0.5 and 0.9 meet below 1.4. Turned by 45, the box reaches out by half its
        // diagonal, 0.71, so they meet below 1.61. The box does not find itself.
        Assert.Equal(meet ? 1 : 0, Physics.Overlap(box, found));
        other.Enabled = false;
        // A circle of radius 0.9 reaches as far towards the box as the other did, so the same
        // distances hold.
        Add(distance, 0, new CircleCollider { Radius = 0.9f });
        Assert.Equal(meet ? 1 : 0, Physics.Overlap(box, found));
    }

    [Fact]
    public void CirclesAreFoundInTheOrderOfJoiningByLayer()
    {
        var all = Enumerable.Range(0, 20).Select(i => Add(20 - i, 0, new CircleCollider(), layer: i % 2)).ToArray();
        // Switching it off and on makes it join again, behind number 19.
        all[17].Enabled = false;
        all[17].Enabled = true;

        // With their radius of 0.5, circles up to 4.5 away are reached: x from 1 to 9, numbers 11
        // to 19. The mask has one bit for each layer, and 1 << 1 leaves the five odd ones.
        Assert.Equal(5, Physics.Overlap(new Vector2(5, 0), 4, found, layers: 1 << 1));
        Assert.Equal([all[11], all[13], all[15], all[19], all[17]], found[..5]);
        // Nine are in reach on both layers, but the count stops at the length of the buffer.
        Assert.Equal(2, Physics.Overlap(new Vector2(5, 0), 4, found.AsSpan(0, 2)));
    }

    [Fact]
    public void QueriesSeeWhatMovedALineBefore()
    {
        var parent = SceneObject.Create("Parent");
        var child = new SceneObject { new CircleCollider() };
        parent.Add(child);
        Assert.Equal(1, Physics.At(Vector2.Zero, found));
        // Moving the parent has to reach the child's collider before the next query, with no frame
        // between.
        parent.Transform.LocalPosition = new Vector3(5, 0, 0);
        Assert.Equal(0, Physics.At(Vector2.Zero, found));
        Assert.Equal(1, Physics.At(new Vector2(5, 0), found));
        // From x = 5 a radius of 6 reaches back over the origin.
        child.Get<CircleCollider>().Radius = 6;
        Assert.Equal(1, Physics.At(Vector2.Zero, found));
    }

    [Fact]
    public void RaysMeetTheNearestFirst()
    {
        var far = Add(5, 0, new CircleCollider());
        var turned = Add(3, 0, new BoxCollider { Size = new Vector2(1, 1) }, rotation: 45);
        Add(8, 0, new CircleCollider());
        Add(2, 3, new CircleCollider());
        var hits = new RayHit[8];

        // The circle at 8 begins at 7.5, beyond the ray's length of 7, and the one at (2, 3) is
        // off its line.
        Assert.Equal(2, Physics.Ray(Vector2.Zero, Vector2.UnitX, 7, hits));
        Assert.Same(turned, hits[0].Collider);
        // The box turned by 45 points a corner at the ray, half a diagonal before its middle.
        Assert.Equal(3 - MathF.Sqrt(0.5f), hits[0].Distance, 4);
        Assert.Same(far, hits[1].Collider);
        Assert.Equal(4.5f, hits[1].Distance, 4);
        Assert.True(Physics.Ray(Vector2.Zero, Vector2.UnitX, 7, out var first));
        Assert.Equal(hits[0], first);
        // A ray that starts inside a collider hits it at distance 0.
        Assert.True(Physics.Ray(new Vector2(5, 0.1f), Vector2.UnitY, 1, out var inside));
        Assert.Equal(0, inside.Distance);
        Assert.False(Physics.Ray(Vector2.Zero, -Vector2.UnitX, 7, out _));
    }

    [Theory]
    [InlineData(-3, -0.5f, 1, 0, 2)]
    [InlineData(-3, 0.5f, 1, 0, 3)]
    [InlineData(-3, 1.5f, 1, 0, -1)]
    [InlineData(0.5f, 0.5f, 1, 0, 0)]
    [InlineData(3, 2.5f, -1, -1, 2.828f)]
    [InlineData(-0.5f, 5, 0, -1, 5)]
    [InlineData(-0.5f, 50, 0, -1, -1)]
    public void RaysStopAtSolidTiles(float x, float y, float alongX, float alongY, float distance)
    {
        // Solid are x from 0 to 1 above the middle line and x from -1 to 1 below it, each 1 high.
        Add(0, 0, TileCollider.Of(
            "......",
            "......",
            "...#..",
            "..##..",
            "......",
            "......"));
        var hits = Physics.Ray(new Vector2(x, y), new Vector2(alongX, alongY), 10, out var hit);
        // A distance of -1 stands for no hit, as for the start at y = 50, which is farther than 10
        // from the tiles. From (3, 2.5) the slanted ray meets the face x = 1 after 2 units each
        // way, so the distance is 2.828 although the direction given is not of length 1.
        Assert.Equal(distance >= 0, hits);
        if (hits) Assert.Equal(distance, hit.Distance, 2);
    }
}
