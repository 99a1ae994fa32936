using Vantor;

namespace Tests;

public class UtilGeometryTests : WorldTests
{
    record Ball(Vector3 Position, float Radius) : IRadialObject;

    [Theory]
    [InlineData(0, 1, 90, true)]
    [InlineData(0, -1, 270, false)]
    [InlineData(-1, 0, 180, false)]
    [InlineData(0, 0, 0, true)]
    public void AnglesAreCountedCounterClockwise(float x, float y, float angle, bool isFront)
    {
        Assert.Equal(angle, Util.Vector3AngleWith360(Vector3.UnitX, new Vector3(x, y, 0)), 3);
        Assert.Equal(isFront, Util.IsFront(Vector3.UnitX, new Vector3(x, y, 0)));
    }

    [Fact]
    public void OneBezierEndsAndTheOtherGoesOn()
    {
        Vector2 a = new(0, 0), b = new(1, 2), c = new(4, 0);
        Assert.Equal(c, Util.Bezier(a, b, c, 2));
        Assert.Equal(4 * c - 4 * b + a, Util.GetBezier(a, b, c, 2));
        Assert.Equal(Util.Bezier(a, b, c, 0.5f), Util.GetBezier(a, b, c, 0.5f));
    }

    [Fact]
    public void RoundObjectsAreMeasuredFromEdgeToEdge()
    {
        var (one, other) = (new Ball(new Vector3(0, 0, 5), 1), new Ball(new Vector3(3, 4, -5), 1));
        Assert.Equal(3, Util.Distance(one, other));
        Assert.True(Util.InDistance(one, other, 3));
    }

    [Fact]
    public void AnObjectTurnsItsUpperSideToThePoint()
    {
        var mark = SceneObject.Create("Arrow").Transform;
        Util.LookAt(mark, new Vector3(9, 0, 0));
        Assert.Equal(-90, mark.Rotation, 3);
        Util.LookAt2D(mark, new Vector3(-9, 0, 0));
        Assert.Equal(-1, mark.LocalScale.X);
        Util.LookAt2D(mark, new Vector3(9, 0, 0));
        Assert.Equal(1, mark.LocalScale.X);
    }

    [Fact]
    public void TurningFollowsTheRightHand()
    {
        Assert.True(Vector3.Distance(Vector3.UnitZ, Util.RotateX(Vector3.UnitY, 90)) < 1e-6f);
        Assert.True(Vector3.Distance(Vector3.UnitX, Util.RotateY(Vector3.UnitZ, 90)) < 1e-6f);
        Assert.True(Vector3.Distance(Vector3.UnitY, Util.RotateZ(Vector3.UnitX, 90)) < 1e-6f);
        Assert.Equal(1, Util.AngleDir(Vector3.UnitZ, Vector3.UnitX, Vector3.UnitY));
    }
}
