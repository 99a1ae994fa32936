/*
 * Checks that KUIProgressBar sets the slider on its own object to the value's share of the range,
 * kept within 0 and 1.
 */
using qo;

namespace Tests;

public class KUIProgressBarTests : WorldTests
{
    [Theory]
    [InlineData(0, 200, 50, 0.25f)]
    [InlineData(0, 200, 300, 1)]
    [InlineData(0, 200, -50, 0)]
    [InlineData(5, 5, 5, 1)]
    [InlineData(5, 5, 4, 0)]
    public void TheBarIsFilledBetweenItsEnds(float min, float max, float value, float filled)
    {
        var (bar, slider) = (new KUIProgressBar { uiLabel = new Label() }, new Slider());
        SceneObject.Create("Bar", slider, bar);
        // 50 of 0 to 200 gives 0.25. An empty range has no share to compute: a value at its end
        // counts as full, one below as empty.
        bar.SetValues(min, max, value);
        Assert.Equal(filled, slider.Value);
    }
}
