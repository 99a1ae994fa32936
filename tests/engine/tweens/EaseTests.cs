/*
 * Checks the easing curves, each for its general shape and some at points worked out beforehand.
 */
namespace Tests;

public class EaseTests
{
    /// <summary>
    /// Taken from the enum, so a new shape is tested without being added here.
    /// </summary>
    public static IEnumerable<TheoryDataRow<Ease>> All => Enum.GetValues<Ease>().Select(ease => new TheoryDataRow<Ease>(ease));

    [Theory, MemberData(nameof(All))]
    public void EveryShapeGoesFromStartToEndWithoutJumps(Ease ease)
    {
        // Times outside 0 to 1 hold the start or the end.
        Assert.Equal((0, 1), (ease.At(-1), ease.At(2)));
        var before = 0f;
        for (var i = 1; i <= 1000; i++)
        {
            var now = ease.At(i / 1000f);
            // Steps may go backwards, as some shapes swing, but a thousandth of the time moves at
            // most 0.05.
            Assert.InRange(now - before, -0.05f, 0.05f);
            before = now;
        }
    }

    /// <summary>
    /// For example, OutCubic at 0.5 is 1 - 0.5 * 0.5 * 0.5 = 0.875.
    /// </summary>
    [Theory]
    [InlineData(Ease.InQuad, 0.5f, 0.25f)]
    [InlineData(Ease.OutCubic, 0.5f, 0.875f)]
    [InlineData(Ease.InOutQuint, 0.25f, 0.015625f)]
    [InlineData(Ease.OutSine, 0.5f, 0.70710677f)]
    [InlineData(Ease.InBack, 0.3f, -0.080200f)]
    [InlineData(Ease.InOutBack, 0.25f, -0.0996818f)]
    [InlineData(Ease.OutElastic, 0.1f, 1)]
    [InlineData(Ease.OutBounce, 0.5f, 0.765625f)]
    [InlineData(Ease.InOutExpo, 0.75f, 0.984375f)]
    public void KnownPoints(Ease ease, float time, float way) => Assert.Equal(way, ease.At(time), 5);
}
