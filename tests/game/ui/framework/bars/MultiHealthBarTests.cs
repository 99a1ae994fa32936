/*
 * Checks a health bar split into three layers, each a third of all health. UpdateHealth takes the
 * ratio of the whole, and the bar tells of layers lost and regained through two events, which are
 * noted as short texts in the order they come.
 */
namespace Tests;

public class MultiHealthBarTests : WorldTests
{
    readonly MultiHealthBar bar = new();
    readonly List<string> heard = [];

    public MultiHealthBarTests()
    {
        new SceneObject("Canvas", Place.Fill) { new Canvas(), bar.Layout() }.Place();
        bar.Initialize(3);
        bar.OnLayerBroken += (broken, remaining) => heard.Add($"-{broken}/{remaining}");
        bar.OnLayerRecovery += remaining => heard.Add($"+{remaining}");
    }

    /// <summary>One change after the other, done at once and over time: what was told, what is left, and how full the last layer is.</summary>
    [Theory]
    [InlineData(new[] { 0.5f }, "-1/2", 2, 0.5f)]
    [InlineData(new[] { 2 / 3f }, "-1/2", 2, 1)]
    [InlineData(new[] { 0f }, "-1/2 -2/1 -3/0", 0, 0)]
    [InlineData(new[] { 0.2f, 0.9f }, "-1/2 -2/1 +2 +3", 3, 0.7f)]
    [InlineData(new[] { 0f, 0.5f }, "-1/2 -2/1 -3/0 +2", 2, 0.5f)]
    [InlineData(new[] { 0f, 1f }, "-1/2 -2/1 -3/0 +2 +3 +3", 3, 1)]
    public void LayersBreakAndComeBack(float[] changes, string told, int remaining, float fill)
    {
        foreach (var instant in new[] { true, false })
        {
            // Both rounds share one bar and one list, so each starts from full health and an empty
            // list.
            bar.Reset();
            heard.Clear();
            // For 0.5 the sum is 0.5 * 3 = 1.5: two layers remain and the last is half full.
            // Exactly 2 / 3 gives 2, which is two layers with a full last one, not three with an
            // empty one.
            foreach (var ratio in changes)
            {
                bar.UpdateHealth(ratio, instant);
                // Two seconds let the movement end. A change that comes earlier could be ignored,
                // as the test below shows.
                if (!instant) Loop.Run(2);
            }
            Assert.Equal(told, string.Join(" ", heard));
            Assert.Equal(remaining, bar.GetRemainingLayersCount());
            Assert.Equal(fill, bar.healthBar.Value, 0.001f);
        }
    }

    [Fact]
    public void OnlyTheEndOfAllHealthInterrupts()
    {
        bar.UpdateHealth(0.5f, instant: false);
        bar.UpdateHealth(0.2f, instant: false);
        // The first change is still under way, so 0.2 is dropped and the target stays 0.5.
        Assert.Equal(0.5f, bar.GetCurrentValue());
        // Zero is the exception and takes over at once, so that a defeat is never missed.
        bar.UpdateHealth(0, instant: false);
        Loop.Run(2);
        Assert.Equal(0, bar.GetRemainingLayersCount());
    }
}
