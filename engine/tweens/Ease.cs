namespace Engine;

/// <summary>How a motion spends its time: In starts gently, Out ends gently, InOut does both.</summary>
public enum Ease
{
    Linear,
    InSine, OutSine, InOutSine,
    InQuad, OutQuad, InOutQuad,
    InCubic, OutCubic, InOutCubic,
    InQuart, OutQuart, InOutQuart,
    InQuint, OutQuint, InOutQuint,
    InExpo, OutExpo, InOutExpo,
    InCirc, OutCirc, InOutCirc,
    InBack, OutBack, InOutBack,
    InElastic, OutElastic, InOutElastic,
    InBounce, OutBounce, InOutBounce,
}

public static class EaseShapes
{
    /// <summary>The part of the way that is done after a part of the time. Back and Elastic leave the range from 0 to 1 on their way.</summary>
    public static float At(this Ease ease, float t)
    {
        if (!(t > 0)) return 0;
        if (t >= 1) return 1;
        if (ease == Ease.Linear) return t;
        var family = (Ease)(((int)ease - 1) / 3 * 3 + 1);
        return (ease - family) switch
        {
            0 => In(family, t, Overshoot),
            1 => 1 - In(family, 1 - t, Overshoot),
            _ when t < 0.5f => In(family, 2 * t, Overshoot * 1.525f) / 2,
            _ => 1 - In(family, 2 - 2 * t, Overshoot * 1.525f) / 2,
        };
    }

    const float Overshoot = 1.70158f;

    // The gentle start of each family; everything else is this one mirrored.
    static float In(Ease family, float t, float overshoot) => family switch
    {
        Ease.InSine => 1 - MathF.Cos(t * MathF.PI / 2),
        Ease.InQuad => t * t,
        Ease.InCubic => t * t * t,
        Ease.InQuart => t * t * t * t,
        Ease.InQuint => t * t * t * t * t,
        Ease.InExpo => MathF.Pow(2, 10 * (t - 1)),
        Ease.InCirc => 1 - MathF.Sqrt(1 - t * t),
        Ease.InBack => t * t * ((overshoot + 1) * t - overshoot),
        Ease.InElastic => -MathF.Pow(2, 10 * (t - 1)) * MathF.Sin((t - 1.1f) * MathF.Tau / 0.4f),
        _ => 1 - Bounce(1 - t),
    };

    static float Bounce(float t)
    {
        if (t < 1 / 2.75f) return Hop(t, 0, 0);
        if (t < 2 / 2.75f) return Hop(t, 1.5f, 0.75f);
        if (t < 2.5f / 2.75f) return Hop(t, 2.25f, 0.9375f);
        return Hop(t, 2.625f, 0.984375f);
    }

    static float Hop(float t, float middle, float height)
    {
        t -= middle / 2.75f;
        return 7.5625f * t * t + height;
    }
}
