namespace Engine;

/// <summary>What of a bone is moved; the size parts are what is added to 1.</summary>
enum BoneMotion : byte { Turn, X, Y, Wide, Tall }

/// <summary>One number of a bone in the course of a clip. It runs smoothly through its keys and never beyond them.</summary>
sealed class SkeletonCurve
{
    readonly float[] times, values, slopes;

    public SkeletonCurve(int bone, BoneMotion motion, List<(float Time, float Value)> keys)
    {
        Bone = bone;
        Motion = motion;
        times = [.. keys.Select(key => key.Time)];
        values = [.. keys.Select(key => key.Value)];
        slopes = new float[times.Length];
        for (var i = 1; i < slopes.Length - 1; i++) slopes[i] = SlopeAt(i);
    }

    public int Bone { get; }
    public BoneMotion Motion { get; }
    public float Farthest => values.Max(MathF.Abs);

    public float At(float time)
    {
        var i = 1;
        while (i < times.Length && times[i] <= time) i++;
        if (i == times.Length) return values[^1];
        if (time <= times[i - 1]) return values[i - 1];

        var span = times[i] - times[i - 1];
        var t = (time - times[i - 1]) / span;
        var rest = 1 - t;
        return rest * rest * ((1 + 2 * t) * values[i - 1] + t * span * slopes[i - 1])
            + t * t * ((1 + 2 * rest) * values[i] - rest * span * slopes[i]);
    }

    // Level where the motion turns back, else between the steepness of both sides: so it never overshoots.
    float SlopeAt(int i)
    {
        float before = times[i] - times[i - 1], after = times[i + 1] - times[i];
        var rise = (values[i] - values[i - 1]) / before;
        var next = (values[i + 1] - values[i]) / after;
        if (rise * next <= 0) return 0;
        float a = 2 * after + before, b = after + 2 * before;
        return (a + b) / (a / rise + b / next);
    }
}
