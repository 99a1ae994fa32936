/*
 * Walks the tamer with and against the wind of one field and compares how far each walk gets from
 * the same place.
 */
namespace Tests;

public class WindTests : FieldWorld
{
    static readonly Vector3 amidWind = new(5.5f, -11.5f, 0);

    public WindTests() => Enter("Field_Stairs");

    [Fact]
    public void OneGetsOnFasterWithItThanAgainstIt()
    {
        Assert.True(Walk(Key.D) > 2 * Walk(Key.A));
        // Standing still would satisfy the comparison above, so the walk against the wind has to
        // get somewhere too.
        Assert.True(Walk(Key.A) > 0.3f);
    }

    float Walk(Key key)
    {
        Tamer.SetPosition(amidWind);
        Input.PressKey(key);
        Loop.Run(0.5f);
        Input.ReleaseKey(key);
        // The release is taken in by this frame, before the next walk begins.
        Loop.RunFrame();
        return Math.Abs(Tamer.Position.X - amidWind.X);
    }
}
