/*
 * Checks easing by number, by name and through EasingType, which can hold both a shape and a
 * curve. Expected values come from the formulas or from the engine's own Ease of the same name.
 */
using Vantor;

namespace Tests;

public class EasingTests
{
    /// <summary>
    /// InQuad at 0.5 gives 0.25 of the way, so 2.5 of 10. InBack first dips below the start, and
    /// times outside 0 to 1 are held at the ends, as -1 and 2 show.
    /// </summary>
    [Theory]
    [InlineData(EaseType.InQuad, 0.5f, 2.5f)]
    [InlineData(EaseType.OutQuad, 0.5f, 7.5f)]
    [InlineData(EaseType.InBack, 0.3f, -0.802f)]
    [InlineData(EaseType.InElastic, 0.9999995f, 10)]
    [InlineData(EaseType.OutBounce, -1, 0)]
    [InlineData(EaseType.InSine, 2, 10)]
    public void AShapeLeadsFromStartToEnd(EaseType type, float t, float value)
    {
        Assert.Equal(value, Easing.Ease(type, 0, 10, t), 0.002f);
        Assert.Equal(value, Easing.Ease((EasingType)type, Vector3.Zero, new Vector3(10), t).Y, 0.002f);
    }

    [Fact]
    public void EachNumberIsTheShapeOfItsName()
    {
        foreach (var type in Enum.GetValues<EaseType>())
            Assert.Equal(Enum.Parse<Ease>(type.ToString()).At(0.3f), Easing.Function(type)(0, 1, 0.3f), 0.00001f);
        // A number without a shape is refused instead of falling back to some default.
        Assert.ThrowsAny<ArgumentException>(() => Easing.Function((EaseType)31));
    }

    [Fact]
    public void TheChosenKindDecides()
    {
        var own = new EasingType { ease = EaseType.InQuad, curve = new Curve((0, 0.5f), (1, 0.5f)) };
        // InQuad would turn 0.5 into 0.25 and give a height of 0.375, so 0.5 shows that the shape
        // is not used until easeKind asks for it.
        Assert.Equal(0.5f, Easing.Bezier(own, default, new Vector3(0, 1, 0), new Vector3(2, 0, 0), 0.5f).Y);
        Assert.Equal(5, Easing.Ease(own, 0, 10, 0.5f));
        own.easeKind = EasingType.EasingKind.Ease;
        Assert.Equal(2.5f, Easing.Ease(own, 0, 10, 0.5f));
        own.easeKind = EasingType.EasingKind.Curve;
        // The curve is flat at 0.5, so even at 0.2 the result is 5, where a straight line would
        // give 2.
        Assert.Equal(5, Easing.Ease(own, 0, 10, 0.2f));
    }
}
