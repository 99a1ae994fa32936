/*
 * Checks the counter that rolls a displayed number from one value to another. Roll records each
 * value the tween sets while the loop runs for the full duration, and the test looks at how many
 * there are, their order and the last one.
 */
using Vantor;

namespace Tests;

public class BigNumTweenTests : WorldTests
{
    // What the counter showed, at 60 frames a second.
    static List<BigNum> Roll(BigNum from, BigNum to, float duration, string id)
    {
        BigNum shown = from;
        var values = new List<BigNum>();
        // The setter stores the value as well as recording it, so the getter sees the number last
        // shown.
        BigNumTween.To(() => shown, value => values.Add(shown = value), to, duration, id);
        Loop.Run(duration);
        return values;
    }

    /// <summary>
    /// Without an id the counter updates on each of the 60 frames; with one it updates 15 times a
    /// second. Even 0.05 seconds gets one update.
    /// </summary>
    [Theory]
    [InlineData(0, 1000000, 1, null, 60)]
    [InlineData(0, 1000000, 1, "gold", 15)]
    [InlineData(1e30, 7, 2, "gold", 30)]
    [InlineData(5, 50, 0.05f, "gold", 1)]
    public void CounterReachesItsEnd(double from, double to, float duration, string id, int updates)
    {
        Assert.Equal(updates, Roll(from, to, duration, id).Count);
        // The second run of the same id starts anew.
        List<BigNum> values = Roll(from, to, duration, id);
        Assert.Equal(updates, values.Count);
        Assert.Equal(new BigNum(to), values[^1]);
        // Sorting changes nothing, so the counter never runs backwards on its way.
        Assert.Equal(from < to ? values.Order() : values.OrderDescending(), values);
    }
}
