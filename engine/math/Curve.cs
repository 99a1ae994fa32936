namespace Engine;

/// <summary>A point of a curve and how steeply the curve comes in and goes out there; flat unless set.</summary>
public readonly record struct CurveKey(float Time, float Value, float In = 0, float Out = 0)
{
    public static implicit operator CurveKey((float Time, float Value) key) => new(key.Time, key.Value);
}

/// <summary>A smooth line through its keys: <c>new Curve((0, 0), (0.5f, 2), (1, 1))</c>. Before the first and after the last it is level.</summary>
public sealed class Curve
{
    readonly CurveKey[] keys;

    public Curve(params CurveKey[] keys)
    {
        for (var i = 1; i < keys.Length; i++)
            if (keys[i].Time < keys[i - 1].Time) throw new ArgumentException($"Key {i} of a curve is at {keys[i].Time} and the one before it at {keys[i - 1].Time}: order them by time.", nameof(keys));
        this.keys = keys;
    }

    /// <summary>Straight from (0, 0) to (1, 1).</summary>
    public static Curve Straight { get; } = new(new CurveKey(0, 0, 1, 1), new CurveKey(1, 1, 1, 1));

    /// <summary>From (0, 0) to (1, 1), slow at both ends.</summary>
    public static Curve EaseInOut { get; } = new((0, 0), (1, 1));

    public IReadOnlyList<CurveKey> Keys => keys;

    public float At(float time)
    {
        if (keys.Length == 0) return 0;
        if (!(time > keys[0].Time)) return keys[0].Value;
        for (var i = 1; i < keys.Length; i++)
            if (time < keys[i].Time) return Between(keys[i - 1], keys[i], time);
        return keys[^1].Value;
    }

    static float Between(in CurveKey a, in CurveKey b, float time)
    {
        var span = b.Time - a.Time;
        var t = (time - a.Time) / span;
        var (t2, t3) = (t * t, t * t * t);
        return (2 * t3 - 3 * t2 + 1) * a.Value
            + (t3 - 2 * t2 + t) * span * a.Out
            + (3 * t2 - 2 * t3) * b.Value
            + (t3 - t2) * span * b.In;
    }
}
