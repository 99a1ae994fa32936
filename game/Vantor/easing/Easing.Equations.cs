/*
 * Supplies the easing shapes as functions of a start, an end and a progress t. Each named shape
 * passes its Engine.Ease counterpart to Shaped, which scales the shape's value to the distance and
 * lands exactly on the end once t is close to 1. EaseFunctions lists the same methods for Function
 * to pick by number, so a new shape needs the same position in EaseType and in that table.
 */
namespace Vantor;

public static partial class Easing
{
    /// <summary>So near to the end counts as the end.</summary>
    const float Arrived = 1 - 0.000001f;

    /// <summary>In the order of <see cref="EaseType"/>.</summary>
    static readonly Func<float, float, float, float>[] EaseFunctions =
    [
        Linear,
        InQuad, OutQuad, InOutQuad,
        InQuart, OutQuart, InOutQuart,
        InQuint, OutQuint, InOutQuint,
        InCubic, OutCubic, InOutCubic,
        InExpo, OutExpo, InOutExpo,
        InCirc, OutCirc, InOutCirc,
        InSinue, OutSine, InOutSine,
        InElastic, OutElastic, InOutElastic,
        InBounce, OutBounce, InOutBounce,
        InBack, OutBack, InOutBack,
    ];

    public static float Linear(float from, float to, float t) => Shaped(Engine.Ease.Linear, from, to, t);

    /// <summary>
    /// By the usual convention, an In shape bends the start of the motion, an Out shape its end and
    /// an InOut shape both. The table keeps them in this order within each family.
    /// </summary>
    public static float InQuad(float from, float to, float t) => Shaped(Engine.Ease.InQuad, from, to, t);
    public static float OutQuad(float from, float to, float t) => Shaped(Engine.Ease.OutQuad, from, to, t);
    public static float InOutQuad(float from, float to, float t) => Shaped(Engine.Ease.InOutQuad, from, to, t);

    /// <summary>
    /// Quart and Quint come before Cubic in both EaseType and the table, so InQuart is number 4 and
    /// InCubic number 10. Sorting just one of the two by power would pair numbers with the wrong
    /// shapes.
    /// </summary>
    public static float InQuart(float from, float to, float t) => Shaped(Engine.Ease.InQuart, from, to, t);
    public static float OutQuart(float from, float to, float t) => Shaped(Engine.Ease.OutQuart, from, to, t);
    public static float InOutQuart(float from, float to, float t) => Shaped(Engine.Ease.InOutQuart, from, to, t);

    public static float InQuint(float from, float to, float t) => Shaped(Engine.Ease.InQuint, from, to, t);
    public static float OutQuint(float from, float to, float t) => Shaped(Engine.Ease.OutQuint, from, to, t);
    public static float InOutQuint(float from, float to, float t) => Shaped(Engine.Ease.InOutQuint, from, to, t);

    public static float InCubic(float from, float to, float t) => Shaped(Engine.Ease.InCubic, from, to, t);
    public static float OutCubic(float from, float to, float t) => Shaped(Engine.Ease.OutCubic, from, to, t);
    public static float InOutCubic(float from, float to, float t) => Shaped(Engine.Ease.InOutCubic, from, to, t);

    public static float InExpo(float from, float to, float t) => Shaped(Engine.Ease.InExpo, from, to, t);
    public static float OutExpo(float from, float to, float t) => Shaped(Engine.Ease.OutExpo, from, to, t);
    public static float InOutExpo(float from, float to, float t) => Shaped(Engine.Ease.InOutExpo, from, to, t);

    public static float InCirc(float from, float to, float t) => Shaped(Engine.Ease.InCirc, from, to, t);
    public static float OutCirc(float from, float to, float t) => Shaped(Engine.Ease.OutCirc, from, to, t);
    public static float InOutCirc(float from, float to, float t) => Shaped(Engine.Ease.InOutCirc, from, to, t);

    /// <summary>
    /// Stands in the table at the position of EaseType.InSine, number 19; the match is by position
    /// and not by name.
    /// </summary>
    public static float InSinue(float from, float to, float t) => Shaped(Engine.Ease.InSine, from, to, t);
    public static float OutSine(float from, float to, float t) => Shaped(Engine.Ease.OutSine, from, to, t);
    public static float InOutSine(float from, float to, float t) => Shaped(Engine.Ease.InOutSine, from, to, t);

    /// <summary>
    /// Elastic shapes usually swing past the ends, so a result can lie outside the span between
    /// from and to.
    /// </summary>
    public static float InElastic(float from, float to, float t) => Shaped(Engine.Ease.InElastic, from, to, t);
    public static float OutElastic(float from, float to, float t) => Shaped(Engine.Ease.OutElastic, from, to, t);
    public static float InOutElastic(float from, float to, float t) => Shaped(Engine.Ease.InOutElastic, from, to, t);

    /// <summary>
    /// Bounce shapes can touch an end value in mid-motion, so reaching to doesn't show that the
    /// motion is over; only t does.
    /// </summary>
    public static float InBounce(float from, float to, float t) => Shaped(Engine.Ease.InBounce, from, to, t);
    public static float OutBounce(float from, float to, float t) => Shaped(Engine.Ease.OutBounce, from, to, t);
    public static float InOutBounce(float from, float to, float t) => Shaped(Engine.Ease.InOutBounce, from, to, t);

    /// <summary>
    /// Back shapes usually overshoot too: the In form first moves away from the target, the Out
    /// form passes it and returns.
    /// </summary>
    public static float InBack(float from, float to, float t) => Shaped(Engine.Ease.InBack, from, to, t);
    public static float OutBack(float from, float to, float t) => Shaped(Engine.Ease.OutBack, from, to, t);
    public static float InOutBack(float from, float to, float t) => Shaped(Engine.Ease.InOutBack, from, to, t);

    /// <summary>
    /// The first argument has no effect. From 10 to 4 the result is -6, so falling motions work
    /// like rising ones.
    /// </summary>
    public static float Difference(float f, float a, float b) => b - a;

    /// <summary>
    /// With from 10, to 20 and a shape value of 0.5, the result is 10 + 10 * 0.5 = 15. Returning to
    /// itself near the end avoids rounding leftovers; a t below 0 isn't clamped and goes to the
    /// shape.
    /// </summary>
    static float Shaped(Ease shape, float from, float to, float t) => t >= Arrived ? to : from + Difference(0, from, to) * shape.At(t);
}
