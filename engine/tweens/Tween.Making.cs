namespace Engine;

public abstract partial class Tween
{
    /// <summary>Calls the action with each value on the way.</summary>
    public static Tween<float> Value(float from, float to, float seconds, Action<float> apply) => new(from, to, seconds, apply, float.Lerp);
    public static Tween<Vector2> Value(Vector2 from, Vector2 to, float seconds, Action<Vector2> apply) => new(from, to, seconds, apply, Vector2.Lerp);
    public static Tween<Vector3> Value(Vector3 from, Vector3 to, float seconds, Action<Vector3> apply) => new(from, to, seconds, apply, Vector3.Lerp);
    public static Tween<Color> Value(Color from, Color to, float seconds, Action<Color> apply) => new(from, to, seconds, apply, Color.Lerp);

    /// <summary>Values of any other type; the last function gives the value at a part of the way.</summary>
    public static Tween<T> Value<T>(T from, T to, float seconds, Action<T> apply, Func<T, T, float, T> between) => new(from, to, seconds, apply, between);

    /// <summary>Whole numbers.</summary>
    public static Tween<int> Count(int from, int to, float seconds, Action<int> apply) =>
        new(from, to, seconds, apply, static (a, b, t) => (int)Math.Round(a + ((double)b - a) * t));

    /// <summary>Several tweens one after the other and side by side.</summary>
    public static TweenSequence Sequence() => new();
}
