/*
 * Checks that scales are stacked by layer, Engine acting on Time.Scale and Unit on App.TimeScale,
 * and that each End takes back the latest change of its own layer. The stacks are static, so the
 * constructor clears them.
 */
namespace Tests;

public sealed class TimeScaleTests : WorldTests
{
    public TimeScaleTests() => TimeScale.Clear();

    [Fact]
    public void EachEndPutsBackWhatWasBefore()
    {
        App.TimeScale = 2;
        TimeScale.Begin(0.5f, TimeScaleLayer.Engine);
        TimeScale.Stop(TimeScaleLayer.Engine);
        using (new TimeScale(3, TimeScaleLayer.Unit)) Assert.Equal((0, 3), (Time.Scale, App.TimeScale));
        Assert.Equal((0, 2), (Time.Scale, App.TimeScale));
        TimeScale.End(TimeScaleLayer.Engine);
        Assert.Equal(0.5f, Time.Scale);
        TimeScale.End(TimeScaleLayer.Engine);
        // One End more than was begun: the three give 0.5, 1 and again 1.
        TimeScale.End(TimeScaleLayer.Engine);
        Assert.Equal(1, Time.Scale);
    }

    [Fact]
    public void AfterClearNothingIsPutBack()
    {
        TimeScale.Begin(0.5f, TimeScaleLayer.Engine);
        TimeScale.Begin(0.5f, TimeScaleLayer.Unit);
        TimeScale.Clear();
        TimeScale.End(TimeScaleLayer.Engine);
        TimeScale.End(TimeScaleLayer.Unit);
        Assert.Equal((1, 1), (Time.Scale, App.TimeScale));
    }
}
