/*
 * Pins the values of a Curve at, between and outside its keys, and that its keys survive being
 * written to JSON and read back.
 */
using Newtonsoft.Json;

namespace Tests;

public class CurveTests
{
    /// <summary>
    /// 0.25 is halfway between (0, 0) and (0.5, 2), hence 1. Times before the first key, and NaN,
    /// give its value.
    /// </summary>
    [Theory]
    [InlineData(-1, 0)]
    [InlineData(0.25f, 1)]
    [InlineData(0.5f, 2)]
    [InlineData(0.75f, 1.5f)]
    [InlineData(2, 1)]
    [InlineData(float.NaN, 0)]
    public void ACurveIsSmoothBetweenItsKeysAndLevelOutside(float time, float value) =>
        Assert.Equal(value, new Curve((0, 0), (0.5f, 2), (1, 1)).At(time), 5);

    [Fact]
    public void TangentsMakeItStraight() => Assert.Equal(0.3f, Curve.Straight.At(0.3f), 5);

    [Fact]
    public void SettingsCanHoldACurve()
    {
        var read = JsonConvert.DeserializeObject<Curve>(JsonConvert.SerializeObject(new Curve(new CurveKey(0, 1, 2, 3), (2, 5))));
        Assert.Equal([new CurveKey(0, 1, 2, 3), (2, 5)], read.Keys);
    }
}
