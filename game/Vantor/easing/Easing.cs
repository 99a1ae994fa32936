/*
 * Moves floats and vectors from a start to an end by a progress t, and points along a quadratic
 * curve. Ease and Bezier first turn t into a shaped share of the way, by a named shape, a Curve or
 * an EasingType that selects either. They then hand that share to Between, which pins the result
 * to the ends when t leaves 0 to 1, or to OnBezier, which doesn't.
 */
namespace Vantor;

/// <summary>Takes numbers and points from a start to an end by a shaped progress.</summary>
public static partial class Easing
{
    /// <summary>
    /// An undefined number, such as 31, is refused by name before it can index the table.
    /// </summary>
    public static Func<float, float, float, float> Function(EaseType type) =>
        Enum.IsDefined(type) ? EaseFunctions[(int)type] : throw new ArgumentOutOfRangeException(nameof(type), type, "No easing has this number.");

    public static float Ease(EaseType type, float from, float to, float t) => Between(from, to, t, Progress(type, t));
    public static float Ease(Curve curve, float from, float to, float t) => Between(from, to, t, curve.At(t));
    public static float Ease(EasingType type, float from, float to, float t) => Between(from, to, t, Progress(type, t));

    public static Vector3 Ease(EaseType type, Vector3 from, Vector3 to, float t) => Between(from, to, t, Progress(type, t));
    public static Vector3 Ease(Curve curve, Vector3 from, Vector3 to, float t) => Between(from, to, t, curve.At(t));
    public static Vector3 Ease(EasingType type, Vector3 from, Vector3 to, float t) => Between(from, to, t, Progress(type, t));

    /// <summary>On the curve from a to c that b pulls towards itself.</summary>
    public static Vector3 Bezier(EaseType type, Vector3 a, Vector3 b, Vector3 c, float t) => OnBezier(a, b, c, Progress(type, t));
    public static Vector3 Bezier(Curve curve, Vector3 a, Vector3 b, Vector3 c, float t) => OnBezier(a, b, c, curve.At(t));
    public static Vector3 Bezier(EasingType type, Vector3 a, Vector3 b, Vector3 c, float t) => OnBezier(a, b, c, Progress(type, t));

    /// <summary>
    /// Running the shape from 0 to 1 makes its result the bare share of the way.
    /// </summary>
    static float Progress(EaseType type, float t) => Function(type)(0, 1, t);

    /// <summary>
    /// None moves evenly; an unknown kind gives 0, which holds Between at the start until t reaches
    /// 1.
    /// </summary>
    static float Progress(EasingType type, float t) => type.easeKind switch
    {
        EasingType.EasingKind.None => Progress(EaseType.Linear, t),
        EasingType.EasingKind.Ease => Progress(type.ease, t),
        EasingType.EasingKind.Curve => type.curve.At(t),
        _ => 0,
    };

    /// <summary>
    /// From 10 to 20 with t 0.5 and done 0.25 gives 12.5; at t 1 it is exactly 20, whatever done
    /// says.
    /// </summary>
    static float Between(float from, float to, float t, float done) => t <= 0 ? from : t >= 1 ? to : from + (to - from) * done;

    static Vector3 Between(Vector3 from, Vector3 to, float t, float done) => t <= 0 ? from : t >= 1 ? to : from + (to - from) * done;

    /// <summary>Some shapes lead beyond both ends.</summary>
    static Vector3 OnBezier(Vector3 a, Vector3 b, Vector3 c, float done)
    {
        // The three weights add up to 1: a done of 0.5 takes a quarter of a, half of b and a
        // quarter of c.
        var left = 1 - done;
        return left * left * a + 2 * left * done * b + done * done * c;
    }
}
